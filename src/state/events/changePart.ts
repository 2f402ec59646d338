import type { EventRecord } from '@/api/EventRecord';
import type { AppThunk } from '@/state/store';
import { eventChanged, isSeries, withoutOrganizers } from './eventCopies';
import { reloadPlaces } from './registration';

/** Requests under way, by event. Each answer holds all parts of the event: the last to arrive may be an older one. */
const onTheirWay: Partial<Record<string, { open: number; all: number; failed?: boolean }>> = {};

/**
 * Registers for a part of the event, or answers its questions. Of a series the association may answer with another date, and the
 * parts are the same on all of them.
 */
export const changePart = (event: EventRecord, change: () => Promise<EventRecord>): AppThunk<Promise<EventRecord>> => async (dispatch) => {
  const changes = (onTheirWay[event._id] ??= { open: 0, all: 0 });
  changes.open += 1;
  changes.all += 1;
  try {
    const answer = await change();
    const { parts } = answer;
    dispatch(eventChanged({ eventId: event._id, changes: isSeries(event) ? { ...(parts && { parts }) } : withoutOrganizers(answer) }));
    return answer;
  } catch (error) {
    changes.failed = true; // it may have arrived, or the event was changed meanwhile
    throw error;
  } finally {
    changes.open -= 1;
    if (changes.open === 0) {
      delete onTheirWay[event._id];
      if (changes.all > 1 || changes.failed) void dispatch(reloadPlaces(event));
    }
  }
};
