import { lazy } from 'react';

/** The player is loaded for the first film that is picked. */
export const VideoPreview = lazy(async () => ({ default: (await import('./NativeVideoPreview')).NativeVideoPreview }));
