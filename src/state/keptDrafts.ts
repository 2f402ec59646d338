import { storage } from '@/platform/storage/storage';
import { trimMedia, type Media, type MediaState } from './media/media';
import { writerId } from './session/session';
import type { Draft, WritingState } from './writing';

// Page and app may end at any moment: what is being written stands on the device until it was sent, given up, or forgotten here.

interface Kept {
  draft: Draft;
  files: Media;
  at: number;
}

/** By then the record that it changes may have become another. */
const longest = 30 * 24 * 60 * 60 * 1000;

const keptKeys = () => storage.keys().filter((key) => key.startsWith('draft/'));

/** The dates of a form come back as dates. */
function withDates(this: Record<string, unknown>, name: string, value: unknown) {
  const before = this[name];
  return before instanceof Date ? { $date: before.getTime() } : value;
}
const toDates = (_name: string, value: { $date?: number } | null) => (value?.$date === undefined ? value : new Date(value.$date));

export const forgetKeptDraft = (owner: string) => storage.delete(`draft/${owner}`);

/** Without a draft, nothing is kept any more. */
export function keepDraft(owner: string, draft: Draft | undefined, media: Media) {
  const files = trimMedia(media);
  const isEmpty = !draft?.text && !draft?.along && Object.values(files).flat().length === 0;
  if (!draft || isEmpty) return forgetKeptDraft(owner);
  if (!writerId()) return; // the screens of a member who has signed out close behind him
  try {
    storage.set(`draft/${owner}`, JSON.stringify({ draft, files, at: Date.now() } satisfies Kept, withDates));
  } catch {
    // The device is full: it lasts as long as the app.
  }
}

/** What an earlier launch has left. */
export function keptDrafts() {
  const found: { writing: WritingState; media: MediaState } = { writing: {}, media: {} };
  for (const key of keptKeys()) {
    const owner = key.slice('draft/'.length);
    try {
      const { draft, files, at } = JSON.parse(storage.getString(key) ?? '', toDates) as Kept;
      if (at < Date.now() - longest) storage.delete(key);
      else [found.writing[owner], found.media[owner]] = [draft, files];
    } catch {
      storage.delete(key); // a launch must never fail over it
    }
  }
  return found;
}

export function forgetKeptDrafts() {
  keptKeys().forEach(storage.delete);
  storage.delete('draftsOf');
}
