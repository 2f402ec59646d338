import { lazy } from 'react';

/** The player is loaded for the first video that is played. */
export const VideoSurface = lazy(async () => ({ default: (await import('./NativeVideo')).NativeVideo }));
