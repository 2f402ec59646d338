import type { KreisRecord } from '@/api/kreise';

const records = (photo: KreisRecord['photo']) => (typeof photo === 'string' ? (photo ? [{ url: photo }] : []) : photo ? [photo].flat() : []);

export const kreisPictures = ({ photo }: Pick<KreisRecord, 'photo'>) => records(photo);

export function kreisPicture(kreis: Pick<KreisRecord, 'photo'>) {
  const [first] = kreisPictures(kreis);
  return first?.thumb ?? first?.url;
}
