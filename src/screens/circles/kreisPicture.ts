import type { KreisRecord } from '@/api/kreise';

const records = (photo: KreisRecord['photo']) => (typeof photo === 'string' ? (photo ? [{ url: photo }] : []) : photo ? [photo].flat() : []);

/** The pictures of a circle, in whichever form the back end keeps them. */
export const kreisPictures = ({ photo }: Pick<KreisRecord, 'photo'>) => records(photo);

/** The small one of the first. */
export function kreisPicture(kreis: Pick<KreisRecord, 'photo'>) {
  const [first] = kreisPictures(kreis);
  return first?.thumb ?? first?.url;
}
