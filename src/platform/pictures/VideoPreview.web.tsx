import type { VideoPreviewProps } from './NativeVideoPreview';

/** Without a time in its address, some browsers show no picture of a film that isn't played. */
export const VideoPreview = ({ address, onLoad }: VideoPreviewProps) => (
  <video
    src={`${address}#t=0.1`}
    preload="metadata"
    muted
    playsInline
    tabIndex={-1}
    onLoadedMetadata={({ currentTarget: { duration } }) => Number.isFinite(duration) && onLoad?.(duration)} // what a browser has recorded doesn't tell it
    style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
  />
);
