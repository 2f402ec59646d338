import type { PinRequest } from '@/api/posts';

/** For how many days a post is pinned. */
const pinDays = { d3: 3, d5: 5, w1: 7, w2: 14 };

export type Pinning = keyof typeof pinDays | 'once';

export function pinRequest(pinning: Pinning, now: number): PinRequest {
  if (pinning === 'once') return { value: 'single', type: 'custom' };
  return { value: new Date(now + pinDays[pinning] * 24 * 60 * 60 * 1000).toISOString(), type: 'date' };
}
