import { draftStore } from '@/platform/storage/draftStore';
import { storage } from '@/platform/storage/storage';
import { isUploading, trimMedia, type Media, type MediaState } from '@/state/media/media';
import { writerId } from '@/state/session/session';
import type { Draft, WritingState } from './writing';

// Page and app may end at any moment: what is being written stands on the device until it was sent, given up, or forgotten here.

interface Kept {
  draft: Draft;
  files: Media;
  at: number;
}

/** How long a draft is kept, in milliseconds. It may no longer fit the record that it changes. */
const longest = 30 * 24 * 60 * 60 * 1000;

/** The owner of the registration form. It is kept while somebody looks up a code in another app, but not for the next one at the device. */
export const newcomer = { id: 'newcomer', longest: 15 * 60 * 1000 };

const keptKeys = () => draftStore.getAllKeys().filter((key) => key.startsWith('draft/'));
/** This name stays, so that an update finds what was being written. */
const keyOf = (owner: string) => `draft/2/${writerId()}/${owner}`;

/** The dates of a form come back as dates. */
function withDates(this: Record<string, unknown>, name: string, value: unknown) {
  const before = this[name];
  return before instanceof Date ? { $date: before.getTime() } : value;
}
const toDates = (_name: string, value: { $date?: number } | null) => (value?.$date === undefined ? value : new Date(value.$date));

export const forgetKeptDraft = (owner: string) => void draftStore.remove(keyOf(owner));

/** Without a draft, nothing is kept any more. */
export function keepDraft(owner: string, draft: Draft | undefined, media: Media) {
  if (!writerId()) return; // the member has just signed out
  if (!draft) return forgetKeptDraft(owner);
  const kept: Kept = {
    draft: {
      ...draft,
      ...(draft.isSending && { isSending: undefined, opened: undefined }), // it may have arrived when the app ends before the answer
      ...(isUploading(media) && { lacksFiles: true }),
    },
    files: trimMedia(media),
    at: Date.now(),
  };
  try {
    draftStore.set(keyOf(owner), JSON.stringify(kept, withDates));
  } catch {
    // The device is full: it lasts as long as the app.
  }
}

/** What an earlier launch has left to this member. */
export function keptDrafts() {
  const found: { writing: WritingState; media: MediaState } = { writing: {}, media: {} };
  const own = keyOf('');
  const oldest = Date.now() - (writerId() === newcomer.id ? newcomer.longest : longest);
  for (const key of keptKeys()) {
    const owner = key.slice(own.length);
    try {
      const { draft, files, at } = JSON.parse(draftStore.getString(key) ?? '', toDates) as Kept;
      if (!key.startsWith(own) || at < oldest) draftStore.remove(key);
      else [found.writing[owner], found.media[owner]] = [draft, files];
    } catch {
      draftStore.remove(key); // a launch must never fail over it
    }
  }
  return found;
}

export function forgetKeptDrafts() {
  keptKeys().forEach((key) => draftStore.remove(key));
  storage.delete('draftsOf');
}
