import type { GalleryOptions } from './pickFiles';
import type { PickedFile } from './PickedFile';

/** Asked for within the tap itself: a moment later the browser opens nothing. */
const choose = (wish: Partial<Pick<HTMLInputElement, 'accept' | 'capture' | 'multiple'>>) =>
  new Promise<PickedFile[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...wish });
    input.onchange = () =>
      resolve(
        Array.from(input.files ?? [], (content) => ({
          uri: URL.createObjectURL(content),
          name: content.name,
          type: content.type || 'application/octet-stream',
          size: content.size,
          content,
        })),
      );
    input.oncancel = () => resolve([]);
    input.click();
  });

export const takePhoto = () => choose({ accept: 'image/*', capture: 'environment' });

export const chooseFromGallery = ({ pictures, videos, multiple = false }: GalleryOptions) =>
  choose({ accept: [pictures && 'image/*', videos && 'video/*'].filter(Boolean).join(), multiple });

export const chooseDocument = async (type: 'application/pdf' | '*/*') => (await choose({ accept: type }))[0];
