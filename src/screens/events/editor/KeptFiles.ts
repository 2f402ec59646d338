import { useDraftFiles } from '@/ui/writing/useDraftFiles';

/** Keeps the files of a new event for the next launch. Those of a stored event may be outdated by then. */
export function KeptFiles({ owner }: { owner: string }) {
  useDraftFiles(owner);
  return null;
}
