import type { GalleryOptions } from './pickFiles';
import type { PickedFile } from './PickedFile';

const pickedFile = (content: File): PickedFile => ({
  uri: URL.createObjectURL(content),
  name: content.name,
  type: content.type || 'application/octet-stream',
  size: content.size,
  content,
});

/** Opens the picker within the tap: later, the browser would refuse. */
const choose = (wish: Partial<Pick<HTMLInputElement, 'accept' | 'capture' | 'multiple'>>) =>
  new Promise<PickedFile[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', hidden: true, ...wish });
    const finish = () => {
      input.remove();
      resolve(Array.from(input.files ?? [], pickedFile));
    };
    input.onchange = finish;
    input.oncancel = finish;
    document.body.append(input); // some browsers forget a field that isn't on the page
    input.click();
  });

/** A page stays open behind its picker. */
export const pickedBefore = async (): Promise<PickedFile[]> => [];

export const takePhoto = () => choose({ accept: 'image/*', capture: 'environment' });

export const chooseFromGallery = ({ pictures, videos, multiple = false }: GalleryOptions) =>
  choose({ accept: [pictures && 'image/*', videos && 'video/*'].filter(Boolean).join(), multiple });

export const chooseDocument = async (type: 'application/pdf' | '*/*') => (await choose({ accept: type }))[0];
