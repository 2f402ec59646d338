import { useDraftFiles } from '@/ui/writing/useDraftFiles';

/** Those of a new event are there again at the next launch: unlike a stored event, it has no newer ones by then. */
export function KeptFiles({ owner }: { owner: string }) {
  useDraftFiles(owner);
  return null;
}
