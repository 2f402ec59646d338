import type { PickedFile } from '@/platform/files/PickedFile';
import { measurePicture } from './measurePicture.web';
import { canShrink, renamed, savedAs, scaleInto, type PictureLimits } from './smallerPicture';

/** Returns a picture as it is if it is too large to be drawn, and refuses one that the browser can't show: it may be empty, gone, or of a format that few others could see. */
export async function shrinkPicture(file: PickedFile, limits: PictureLimits): Promise<PickedFile> {
  if (!file.content || !canShrink(file)) return file;
  try {
    const picture = await createImageBitmap(file.content);
    const scale = scaleInto(limits, picture);
    const canvas = Object.assign(document.createElement('canvas'), {
      width: Math.round(picture.width * scale),
      height: Math.round(picture.height * scale),
    });
    const context = canvas.getContext('2d');
    if (!context) return file;
    context.imageSmoothingQuality = 'high';
    context.drawImage(picture, 0, 0, canvas.width, canvas.height);
    picture.close();
    const wanted = savedAs(file);
    const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, wanted, limits.quality));
    // Safari can't write WebP, and makes a PNG that may be many times larger.
    if (!content || (content.type !== wanted && content.size > file.content.size)) return file;
    return { uri: file.uri, type: content.type, name: renamed(file, content.type), content };
  } catch {
    await measurePicture(file.uri);
    return file;
  }
}
