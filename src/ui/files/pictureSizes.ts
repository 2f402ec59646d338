import { measurePicture } from '@/platform/pictures/measurePicture';
import { learnOnce } from '@/ui/frame/learnOnce';

/** Learning a picture's size fetches the picture too. */
export const { get: pictureSize, learn: learnPictureSize, useFact: usePictureSize } = learnOnce(measurePicture);
