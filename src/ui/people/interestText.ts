import type { InterestEntry } from '@/api/UserProfile';

export const interestText = (entry: InterestEntry) => (typeof entry === 'string' ? entry : entry.titel ?? entry.title ?? '');
