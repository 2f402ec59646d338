import type { EventRecord } from '@/api/EventRecord';
import type { AppThunk } from '@/state/store';
import { eventChanged, isSeries, withoutNames } from './eventCopies';
import { reloadPlaces } from './places';

/** How many answers have come. Each holds all parts of the event: the last to arrive may be an older one. */
let answers = 0;

/**
 * Registers for a part of the event, or answers its questions. Of a series the association may answer with another date, and the
 * parts are the same on all of them.
 */
export const changePart = (event: EventRecord, change: () => Promise<EventRecord>): AppThunk<Promise<EventRecord>> => async (dispatch) => {
  const before = answers;
  let isNewest = false;
  try {
    const answer = await change();
    isNewest = answers === before;
    const { parts } = answer;
    dispatch(eventChanged({ eventId: event._id, changes: isSeries(event) ? { ...(parts && { parts }) } : withoutNames(answer) }));
    return answer;
  } finally {
    answers += 1;
    if (!isNewest) void dispatch(reloadPlaces(event)); // also after a failure: it may have arrived, or the event was changed meanwhile
  }
};
