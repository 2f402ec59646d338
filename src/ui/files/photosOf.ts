import type { AttachmentRecord } from '@/api/AttachmentRecord';

type Photo = string | AttachmentRecord;
interface Photographed {
  photo?: Photo | Photo[];
}

/** The photos of a unit or a circle as galleries take them. Some records hold a single one, or its address alone. */
export const photosOf = ({ photo = [] }: Photographed): AttachmentRecord[] =>
  [photo].flat().flatMap((each) => {
    const file = typeof each === 'string' ? { url: each } : { ...each, url: each.url ?? each.thumb };
    return file.url ? file : [];
  });

/** The address of the first photo, in its small version if there is one. */
export function coverOf(record: Photographed) {
  const [first] = photosOf(record);
  return first?.thumb ?? first?.url;
}
