import { AppState } from 'react-native';
import * as api from '@/api/zorvel';
import type { ZorvelRecord } from '@/api/zorvel';
import { newQueue } from '@/platform/newQueue';
import { storage } from '@/platform/storage/storage';
import type { AppThunk } from '@/state/store';
import { editZorvel } from '@/state/zorvel';

type Changes = (stored: ZorvelRecord) => Partial<ZorvelRecord> | undefined;

interface Saves {
  /** The record as the last answer left it. */
  stored: ZorvelRecord;
  /** The changes that aren't saved yet, by field. */
  open: Map<string, Changes>;
  inTurn: ReturnType<typeof newQueue>;
  /** Ends with the save that `saveAhead` has sent. */
  ahead?: Promise<void>;
}

const running = new Map<string, Saves>();

const forgetIfDone = (id: string, { open, ahead }: Saves) => {
  if (open.size === 0 && !ahead) running.delete(id);
};

/**
 * Saves go out one after another, so that the last one stays, and each builds on the answer to the one before. `name` says what
 * is saved: what is still waiting under the same name is skipped. Ends with whether this one went out.
 */
export const saveZorvel =
  (unit: ZorvelRecord, name: string, changes: Changes): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { _id: id } = unit;
    const saves = running.get(id) ?? { stored: unit, open: new Map<string, Changes>(), inTurn: newQueue() };
    running.set(id, saves);
    const sender = storage.getString('userID');
    // What waits when its member signs out would go out in the name of the next one.
    const ownChanges: Changes = (stored) => (sender && sender === storage.getString('userID') ? changes(stored) : undefined);
    saves.open.set(name, ownChanges);
    const isNewest = () => saves.open.get(name) === ownChanges;
    const save = async () => {
      await saves.ahead;
      const payload = isNewest() ? ownChanges(saves.stored) : undefined;
      if (!payload) return false;
      saves.stored = await dispatch(editZorvel({ id, payload })).unwrap();
      return true;
    };
    try {
      return await saves.inTurn(save);
    } finally {
      if (isNewest()) saves.open.delete(name);
      forgetIfDone(id, saves);
    }
  };

/** Sends all changes at once when the app is left: a closed page would never send those that wait for their turn. */
function saveAhead(id: string, saves: Saves) {
  const payload = [...saves.open.values()].reduce<Partial<ZorvelRecord>>((all, changes) => ({ ...all, ...changes({ ...saves.stored, ...all }) }), {});
  if (Object.keys(payload).length === 0) return;
  const saving = api.editZorvel(id, payload, { keepalive: true, quiet: true }).then(
    (stored) => void (saves.stored = stored),
    () => {}, // the changes are sent again in their turn
  );
  const ahead = Promise.all([saves.ahead, saving]).then(() => {
    if (saves.ahead === ahead) saves.ahead = undefined;
    forgetIfDone(id, saves);
  });
  saves.ahead = ahead;
}

AppState.addEventListener('change', (state) => {
  if (state === 'background') for (const [id, saves] of running) saveAhead(id, saves);
});
