import type { PickedFile } from '@/platform/files/PickedFile';
import { canShrink, renamed, savedAs, scaleInto, type PictureLimits } from './smallerPicture';

/** A picture that can't be read is returned as it is. Browsers refuse it. */
export async function shrinkPicture(file: PickedFile, limits: PictureLimits): Promise<PickedFile> {
  if (!canShrink(file)) return file;
  try {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const type = savedAs(file);
    const format = { 'image/png': SaveFormat.PNG, 'image/webp': SaveFormat.WEBP, 'image/jpeg': SaveFormat.JPEG }[type];
    const work = ImageManipulator.manipulate(file.uri);
    const whole = await work.renderAsync();
    const scale = scaleInto(limits, whole);
    const picture = scale < 1 ? await work.resize({ width: Math.round(whole.width * scale) }).renderAsync() : whole;
    const { uri } = await picture.saveAsync({ format, compress: limits.quality });
    return { uri, type, name: renamed(file, type) };
  } catch {
    return file;
  }
}
