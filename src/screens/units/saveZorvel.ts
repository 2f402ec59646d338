import type { ZorvelRecord } from '@/api/zorvel';
import type { AppThunk } from '@/state/store';
import { editZorvel } from '@/state/zorvel';

/** Of each unit the last save that was asked for, with the record as that leaves it. */
const saves = new Map<string, Promise<ZorvelRecord>>();
const newest = new Map<string, object>();

/**
 * Saves go out one after another, so that the last one stays, and each builds on the answer to the one before. `name` says what
 * is saved: what is still waiting under the same name is skipped. Ends with whether this one went out.
 */
export const saveZorvel =
  (unit: ZorvelRecord, name: string, changes: (stored: ZorvelRecord) => Partial<ZorvelRecord> | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { _id: id } = unit;
    const mark = {};
    newest.set(`${id} ${name}`, mark);
    let isSaved = false;
    const before = saves.get(id) ?? Promise.resolve(unit);
    const saving = before.then(async (stored) => {
      const payload = newest.get(`${id} ${name}`) === mark ? changes(stored) : undefined;
      if (!payload) return stored;
      const answer = await dispatch(editZorvel({ id, payload })).unwrap();
      isSaved = true;
      return answer;
    });
    const left = saving.catch(() => before);
    saves.set(id, left);
    try {
      await saving;
      return isSaved;
    } finally {
      if (saves.get(id) === left) saves.delete(id);
      if (newest.get(`${id} ${name}`) === mark) newest.delete(`${id} ${name}`);
    }
  };
