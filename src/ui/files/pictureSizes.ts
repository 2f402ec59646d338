import { measurePicture } from '@/platform/pictures/measurePicture';
import { learnOnce } from '@/ui/frame/learnOnce';

/** To learn a picture's size, the picture is loaded. */
export const { get: pictureSize, learn: learnPictureSize, useFact: usePictureSize } = learnOnce(measurePicture);
