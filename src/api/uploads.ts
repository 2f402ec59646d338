import { fileForm, type Files } from '@/platform/files/fileForm';
import type { PickedFile } from '@/platform/files/PickedFile';
import { decodePart, path } from './address';
import type { AttachmentRecord } from './AttachmentRecord';
import { client, type RequestOptions } from './client';

interface UploadOptions extends Pick<RequestOptions, 'signal' | 'sparesServer'> {
  targetId?: string;
  /** The answer's `url` is then a key for `getS3Link`. */
  isPrivate?: boolean;
}

export type UploadResult = AttachmentRecord & { url: string };

/** Has no time limit: a film takes as long as it takes. */
async function upload(kind: string, files: Files, { targetId, isPrivate = false, ...rest }: UploadOptions): Promise<UploadResult> {
  const place = path`/v4/upload/aws/${kind}` + (targetId ? path`/${targetId}` : '');
  const answer = await client.post<AttachmentRecord | null>(place, fileForm(files), { ...rest, query: { private: isPrivate }, timeout: 0 });
  if (!answer?.url) throw {};
  const name = files[kind]?.name;
  const isEncoded = decodePart(answer.fileName ?? '') === name; // phones encode the name, and some servers store it so
  return { ...answer, ...(isEncoded && { fileName: name }), url: answer.url };
}

export const uploadImage = (image: PickedFile, options: UploadOptions = {}) => upload('image', { image }, { ...options, sparesServer: true });
export const uploadVideo = (video: PickedFile, options: UploadOptions = {}) => upload('video', { video }, options);
/** `thumb` is a picture of the first page. */
export const uploadDocument = (document: PickedFile, { thumb, ...options }: UploadOptions & { thumb?: PickedFile } = {}) =>
  upload('document', { document, thumb }, { ...options, sparesServer: true });
