import { getEventById } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { queryClient } from '@/api/queryClient';
import { isRecord } from '@/api/ResponseEnvelope';
import { feedsOf } from '@/state/news/news';
import type { AppThunk } from '@/state/store';
import { eventSaved, isSeries } from './eventCopies';

/** Months and agenda are loaded again when they are next shown. */
export const reloadCalendar = () => void queryClient.invalidateQueries({ predicate: ({ queryKey: [name] }) => name === 'events' || name === 'eventList' });

/** The posts of a series show its next date, which a change or removal may have moved. */
export const reloadPosts = ({ _id }: EventRecord): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { news } = getState();
  const posts = [...feedsOf(news).flatMap((feed) => feed.news), news.currentNews];
  const shown = posts.flatMap((post) => (post?.event?._id === _id ? post.event : []));
  if (shown.length === 0) return;
  const { Data: event } = await getEventById(_id);
  if (event) for (const { startDate } of shown) dispatch(eventSaved({ event, startDate }));
};

/** An answer may lack the event, or name circles and people by their ids alone. */
const isWhole = (saved: Partial<EventRecord> = {}) => Boolean(saved.startDate && saved.invitedKreises?.every(isRecord));

/** Updates every place that shows the event. `saved` is the association's answer. Unless it is the whole event, that is loaded by its new start. */
export const showSaved =
  (edited: EventRecord, saved: Partial<EventRecord> | undefined, { organizers, startDate }: { organizers: EventRecord['organizers']; startDate: Date }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = isWhole(saved) ? saved : (await getEventById(edited._id, isSeries(edited), startDate.toISOString())).Data;
    // The answer may name the organisers by their ids alone.
    if (answer) dispatch(eventSaved({ event: { ...answer, _id: edited._id, organizers }, startDate: edited.startDate }));
    reloadCalendar();
    if (isSeries(edited) || isSeries(answer ?? {})) await dispatch(reloadPosts(edited));
  };
