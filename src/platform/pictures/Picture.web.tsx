import type { PictureProps } from './Picture';

const filling = { position: 'absolute', inset: 0, width: '100%', height: '100%', borderRadius: 'inherit' } as const;
const looks = {
  middle: { ...filling, objectFit: 'cover' },
  top: { ...filling, objectFit: 'cover', objectPosition: 'top' },
  all: { ...filling, objectFit: 'contain' },
} as const;

/** Fills its parent. The browser decodes it while the page scrolls on. */
export const Picture = ({ address, small, width, keeps = 'middle', onLoad, onError }: PictureProps) => (
  <img
    key={address}
    alt=""
    src={address}
    srcSet={small && width ? `${small} 400w, ${address} 1600w` : undefined}
    sizes={width ? `${Math.round(width)}px` : undefined}
    decoding="async"
    draggable={false}
    onLoad={onLoad}
    onError={({ currentTarget }) => {
      currentTarget.hidden = true;
      onError?.();
    }}
    style={looks[keeps]}
  />
);
