import type { Size } from './zoom';

export const measurePicture = (address: string) =>
  new Promise<Size>((resolve, reject) => {
    const picture = new window.Image();
    const look = () => {
      if (picture.naturalWidth === 0) return;
      clearInterval(looking);
      resolve({ width: picture.naturalWidth, height: picture.naturalHeight });
    };
    const looking = setInterval(look, 30);
    picture.onload = look;
    picture.onerror = () => {
      clearInterval(looking);
      reject(new Error('The picture could not be loaded.'));
    };
    picture.src = address;
  });
