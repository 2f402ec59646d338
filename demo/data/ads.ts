import { newId } from './chance';

export interface Ad {
  _id: string;
  /** A file name among the feed's pictures. */
  photo?: string;
  url?: string;
  displayed: number;
  clicked: number;
}

export const newAd = (fields: Partial<Ad>): Ad => ({ _id: newId(), displayed: 0, clicked: 0, ...fields });

export const seedAds = () =>
  [
    { _id: 'fortbildung', photo: 'ad-seminar.webp', url: 'https://example.org/fortbildung' },
    { _id: 'messe', photo: 'ad-fair.webp', url: 'https://example.org/messe' },
    { _id: 'hinweis', photo: 'ad-notice.webp' },
  ].map(newAd);
