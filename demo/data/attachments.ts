import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import { storedFiles } from '../server/storedFiles';

// The files themselves lie in demo/files.

export const image = (name: string): AttachmentRecord => ({
  url: `${storedFiles}/feeds/${name}.webp`,
  thumb: `${storedFiles}/feeds/thumb/${name}.webp`,
  fileName: `${name}.webp`,
  mimetype: 'image/webp',
});

/** As older records have it: the address is a bare file name. */
export const olderImage = (name: string): AttachmentRecord => ({ ...image(name), url: `${name}.webp` });

/** Two documents may bear one name, so each lies in a folder of its own. */
export const pdf = (folder: string, fileName: string): AttachmentRecord => ({
  url: `${storedFiles}/documents/${folder}/${encodeURIComponent(fileName)}`,
  thumb: `${storedFiles}/documents/${folder}/thumb.webp`,
  fileName,
  mimetype: 'application/pdf',
});

export const video = (name: string): AttachmentRecord => ({
  url: `${storedFiles}/videos/${name}.mp4`,
  thumb: `${storedFiles}/videos/${name}.webp`,
  fileName: `${name}.mp4`,
  mimetype: 'video/mp4',
});
