import { AppState } from 'react-native';
import * as api from '@/api/zorvel';
import type { ZorvelRecord } from '@/api/zorvel';
import { newQueue } from '@/platform/newQueue';
import { storage } from '@/platform/storage/storage';
import { store, type AppThunk } from '@/state/store';
import { editZorvel, getZorvel, shownZorvel } from '@/state/zorvel';

type Changes = (stored: ZorvelRecord) => Partial<ZorvelRecord> | undefined;

interface Saves {
  /** The newest record. */
  stored?: ZorvelRecord;
  /** Without an answer a change may be stored, and others may have saved since. */
  isOld?: boolean;
  /** The changes that aren't saved yet, by field. */
  open: Map<string, Changes>;
  queue: ReturnType<typeof newQueue>;
  /** Ends with the saves that `saveAhead` has sent. */
  ahead?: Promise<unknown>;
}

const savesOf = new Map<string, Saves>();

/**
 * Saves go out one after another, so that the last one stays. The first one reads the record, which others may have changed, and each
 * further one builds on the answer before. `name` says what is saved: what is still waiting under the same name is skipped. Ends with
 * whether this one went out.
 */
export const saveZorvel =
  (id: string, name: string, changes: Changes): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const saves: Saves = savesOf.get(id) ?? { open: new Map(), queue: newQueue() };
    savesOf.set(id, saves);
    if (saves.open.size === 0) saves.stored = undefined;
    const sender = storage.getString('userID');
    // What waits when its member signs out would go out in the name of the next one.
    const isSignedIn = () => sender !== undefined && sender === storage.getString('userID');
    const ownChanges: Changes = (stored) => (isSignedIn() ? changes(stored) : undefined);
    saves.open.set(name, ownChanges);
    const isNewest = () => saves.open.get(name) === ownChanges;
    const save = async () => {
      await saves.ahead;
      if (!isNewest() || !isSignedIn()) return false;
      if (!saves.stored || saves.isOld) saves.stored = await api.getZorvel(id);
      saves.isOld = false;
      const payload = isNewest() && ownChanges(saves.stored);
      if (!payload) return false;
      saves.stored = await dispatch(editZorvel({ id, payload })).unwrap();
      return true;
    };
    try {
      return await saves.queue(() => save().catch((failure: unknown) => {
        saves.isOld = true;
        if (isSignedIn()) void dispatch(getZorvel({ groupId: id }));
        throw failure;
      }));
    } finally {
      if (isNewest()) saves.open.delete(name);
    }
  };

/** Sends all changes at once when the app is left: a closed page would never send those that wait for their turn. */
function saveAhead(id: string, saves: Saves) {
  const stored = saves.stored ?? shownZorvel.read(store.getState().zorvel, id).record;
  if (!stored) return;
  const { geo, photo, ...texts } = [...saves.open.values()].reduce<Partial<ZorvelRecord>>((all, changes) => ({ ...all, ...changes({ ...stored, ...all }) }), {});
  // Address and photos are stored as a whole: made of an old record, they would undo what others have saved.
  const payload = { ...texts, ...(saves.stored && { ...(geo && { geo }), ...(photo && { photo }) }) };
  if (Object.keys(payload).length === 0) return;
  const saving = api.editZorvel(id, payload, { keepalive: true, quiet: true }).then(
    (stored) => void (saves.stored = stored),
    () => {}, // the changes are sent again in their turn
  );
  saves.ahead = Promise.all([saves.ahead, saving]);
}

AppState.addEventListener('change', (state) => {
  if (state === 'background') for (const [id, saves] of savesOf) saveAhead(id, saves);
});
