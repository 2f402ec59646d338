import type { VideoPreviewProps } from './NativeVideoPreview';

/** Some browsers show no picture of a film unless its address has a time. */
export const VideoPreview = ({ address, onLoad }: VideoPreviewProps) => (
  <video
    src={`${address}#t=0.1`}
    preload="metadata"
    muted
    playsInline
    tabIndex={-1}
    onLoadedMetadata={({ currentTarget: { duration } }) => Number.isFinite(duration) && onLoad?.(duration)} // a film that a browser has recorded has no length
    style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
  />
);
