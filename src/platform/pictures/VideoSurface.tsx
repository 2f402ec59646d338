import { lazy } from 'react';

/** The system's player, loaded for the first video that is played. */
export const VideoSurface = lazy(async () => ({ default: (await import('./NativeVideo')).NativeVideo }));
