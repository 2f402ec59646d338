import type { EventRecord } from '@/api/EventRecord';
import { queryClient } from '@/api/queryClient';
import { storage } from '@/platform/storage/storage';
import { addEventComment, deleteEventComment } from '@/state/comments';
import { getNewsList } from '@/state/news/news';
import { sessionEnded } from '@/state/session/session';
import { store } from '@/state/store';
import { answered } from '@/state/actions/watch';
import { backEnd } from '../../../tests/backEnd';
import { changePart } from './changePart';
import { eventKey } from './eventCopies';
import { shownEvent } from './events';
import { leave } from './places';
import { addEventGuestRequest, addEventMemberRequest, getEventByIdRequest, removeEventMemberRequest, removeEventRequest, setEvents } from './eventsActions';

const settle = () => jest.advanceTimersByTimeAsync(20);
const accepted = (Data: unknown) => () => ({ body: { Boolean: true, Data } });
const { dispatch, getState } = store;

const tour: EventRecord = { _id: 'tour', title: 'Radtour', startDate: '2026-05-04T16:00:00.000Z', members: [], acceptedGuests: [], waitList: [] };
const series = { _id: 'choir', recurringConfig: { freq: 2 }, members: [], waitList: [] };
const choir = (day: string, isRecurring = true): EventRecord => ({ ...series, isRecurring, startDate: `2026-05-${day}T16:00:00.000Z`, endDate: `2026-05-${day}T18:00:00.000Z` });

/** The event as each place holds it: two posts, the month, another month that was looked at before, the agenda and its page. */
const copies = (_id: string) => {
  const earlier = queryClient.getQueryData<EventRecord[]>(['events', 5, 2026, 'all']) ?? [];
  const { news: { news }, events: { events, eventList, currentEvent } } = getState();
  return [...news.news.flatMap(({ event }) => event ?? []), ...events, ...earlier, ...eventList, ...(currentEvent ? [currentEvent] : [])].filter((event) => event._id === _id);
};
const page = (event: EventRecord) => shownEvent.read(getState().events, eventKey(event));

afterAll(() => queryClient.clear());
beforeEach(async () => {
  dispatch(sessionEnded());
  storage.set('userID', 'anna');
  const post = [{ _id: 'p1', event: tour }, { _id: 'p2', event: tour }, { _id: 'p3', event: choir('05', false) }, { _id: 'p4' }];
  backEnd.reset({
    'GET /v2/post/news/1/5': accepted({ post, total: 4, page: 1 }),
    'GET /events/tour': accepted(tour),
    'GET /events/choir': accepted(choir('12')),
  });
  await dispatch(getNewsList({ page: 1, limit: 5 }));
  dispatch(setEvents([tour, choir('05'), choir('12'), choir('19')], 'events'));
  dispatch(setEvents([tour], 'eventList'));
  queryClient.setQueryData(['events', 5, 2026, 'all'], [tour]);
});

test('a registration, a guest and a comment show wherever the event stands, and a refusal nowhere', async () => {
  dispatch(getEventByIdRequest('tour'));
  await settle();
  backEnd.answers['PUT /events/tour/add-member'] = accepted({ members: [{ id: 'anna' }], waitList: null, organizers: ['bert'], invitedKreises: ['vorstand'] });
  backEnd.answers['PUT /events/tour/guest/add'] = accepted(['gast@example.org']);
  backEnd.answers['POST /events/tour/comment'] = accepted({ _id: 'c1' });
  expect(await dispatch(answered(addEventMemberRequest('tour', 'anna')))).toEqual({ members: [{ id: 'anna' }] });
  dispatch(addEventGuestRequest('tour', '', { guestName: 'Gast', guestEmail: '', inviter: 'Anna' }));
  await dispatch(addEventComment({ eventId: 'tour', comment: { event_id: 'tour' } as never }));
  await settle();
  const changed = { title: 'Radtour', members: [{ id: 'anna' }], acceptedGuests: ['gast@example.org'], comments: ['c1'] };
  expect(copies('tour')).toMatchObject(Array.from({ length: 6 }, () => changed));
  expect(copies('tour')[0]).not.toHaveProperty('organizers');
  expect(copies('tour')[0]).not.toHaveProperty('invitedKreises');

  backEnd.answers['PUT /events/tour/remove-member'] = () => ({ status: 403, body: { Boolean: false, Status: 'Zu spät.' } });
  dispatch(removeEventMemberRequest('tour', 'anna'));
  backEnd.answers['PUT /events/tour/guest/add'] = accepted(null);
  dispatch(addEventGuestRequest('tour', '', { guestName: 'Noch ein Gast', guestEmail: '', inviter: 'Anna' }));
  await dispatch(deleteEventComment({ eventId: 'tour', commentId: 'c1' }));
  await settle();
  const counts = copies('tour').map(({ members, acceptedGuests, comments }) => [members?.length, acceptedGuests?.length, comments?.length]);
  expect(counts).toEqual(Array.from({ length: 6 }, () => [1, 1, 0]));
  expect(getState().response.response?.message).toBe('Zu spät.');
});

test('in a series a registration is for its date alone, a cancellation for all, where the next one moves up, and no date moves', async () => {
  const { startDate, endDate } = choir('12');
  const dates = () => copies('choir').map((event) => [event.startDate?.slice(8, 10), event.members?.length]);
  backEnd.answers['PUT /events/choir/add-member'] = accepted({ startDate: '2026-01-06T16:00:00.000Z', members: [{ id: 'anna' }] });
  backEnd.answers['PUT /events/choir/remove-member'] = accepted({ startDate: '2026-01-06T16:00:00.000Z', members: [{ id: 'bert' }] });
  // The same instant, written otherwise.
  dispatch(addEventMemberRequest('choir', 'anna', { recurring: true, startDate: startDate?.replace('16:00:00.000Z', '18:00:00+02:00'), endDate }));
  await settle();
  expect(dates()).toEqual([['05', 0], ['05', 0], ['12', 1], ['19', 0]]);

  backEnd.answers['GET /events/choir'] = accepted({ ...choir('12'), members: [{ id: 'bert' }] });
  await dispatch(leave({ ...choir('12'), participantsLimit: 1 }));
  expect(dates()).toEqual([['05', 0], ['05', 0], ['12', 1], ['19', 0]]);
  expect(copies('choir')[2]?.members).toEqual([{ id: 'bert' }]);
});

test('a registration outlives an answer that was on its way before', async () => {
  let members: EventRecord['members'] = [];
  backEnd.answers['GET /events/tour'] = async () => {
    const answer = accepted({ ...tour, members })();
    await settle();
    return answer;
  };
  backEnd.answers['PUT /events/tour/add-member'] = () => {
    members = [{ id: 'anna' }];
    return accepted({ members })();
  };
  dispatch(getEventByIdRequest('tour', false, undefined, undefined, tour));
  await dispatch(answered(addEventMemberRequest('tour', 'anna')));
  await settle();
  await settle();
  expect(page(tour)).toMatchObject({ loading: false, record: { members } });
});

test('what was changed in two parts at once stands there, whichever answer comes last', async () => {
  const parts = (...members: string[][]) => ({ ...tour, parts: members.map((ids, place) => ({ _id: `${place}`, members: ids.map((id) => ({ id })) })) });
  backEnd.answers['GET /events/tour'] = accepted(parts(['anna'], ['anna']));
  const join = (answer: EventRecord, delay: number) =>
    dispatch(changePart(answer, () => new Promise((resolve) => setTimeout(() => resolve(answer), delay))));
  void join(parts(['anna'], []), 15);
  void join(parts(['anna'], ['anna']), 10);
  void join(choir('05'), 20); // another event ends last
  await settle();
  await settle();
  expect(copies('tour')).toMatchObject(Array.from({ length: 5 }, () => parts(['anna'], ['anna'])));
});

test('an answer that leaves out the parts of a series takes none away', async () => {
  const rehearsal = { ...choir('05'), parts: [{ _id: 'solo' }] };
  dispatch(setEvents([rehearsal], 'events'));
  await dispatch(changePart(rehearsal, async () => choir('12')));
  expect(getState().events.events).toEqual([rehearsal]);
});

test('the page shows the date asked for last, at once where it is known', async () => {
  const [first, second] = [choir('05'), choir('12')];
  dispatch(getEventByIdRequest('choir', true, first.startDate, first.endDate, first));
  dispatch(getEventByIdRequest('choir', true, second.startDate, second.endDate, second));
  expect(page(second)).toMatchObject({ loading: true, record: { startDate: second.startDate } });
  await settle();
  expect(page(second)).toMatchObject({ loading: false, record: { startDate: second.startDate } });
  expect(page(first)).toMatchObject({ record: null, loading: true });
});

test.each([
  ['one date', 'single', ['05', '05', '19'], 4],
  ['a date and those after it', 'following', ['05', '05'], 4],
  ['all dates', 'all', [], 3],
] as const)('%s of a series can go', async (_name, recurringModifyType, left, posts) => {
  dispatch(removeEventRequest('choir', false, { recurringModifyType, date: choir('12').startDate ?? '' }));
  await settle();
  expect(copies('choir').map(({ startDate }) => startDate?.slice(8, 10))).toEqual(left);
  expect(getState().news.news.news).toHaveLength(posts);
});
