import type { EventRecord, RecurringModifyType } from '../../src/api/EventRecord';
import type { SeriesRemoval } from '../../src/api/events';
import { newId } from '../data/chance';
import type { Attendance, Event, EventPart } from '../data/events';
import type { Member } from '../data/members';
import type { PollQuestion } from '../data/posts';
import { endsBeforeItBegins, movedWith, seriesDates } from '../data/seriesDates';
import { now, worded } from '../data/time';
import { refuse } from '../server/answers';
import { get, patch, post, remove, type Call } from '../server/router';
import { eventRecord, happeningOf, happeningsOf, organizes } from './events';
import { mayPost } from './kreise';

type Asked = Pick<Call<string, Member>, 'data' | 'me' | 'origin'>;

/** What editors send. Times come in several forms, limits as they were typed, circles and organisers as records or ids. */
type Sent = Partial<EventRecord> & { recurringModifyType?: RecurringModifyType };

const idOf = (entry: string | { _id?: string }) => (typeof entry === 'string' ? entry : (entry._id ?? ''));

/** To the second, as the dates of a series are. */
const instant = (date: string | undefined) => new Date(Math.floor(Date.parse(date ?? now()) / 1000) * 1000).toISOString();

const places = (limit: string | number = 0) =>
  /^\d+$/.test(String(limit)) ? Number(limit) : refuse(400, 'Die Teilnehmerzahl muss eine ganze Zahl sein.');

/** Votes stay with the answers that are still there. */
function withVotes(questions: PollQuestion[] = [], before: PollQuestion[] = []): PollQuestion[] {
  const known = before.flatMap(({ options }) => options);
  return questions.map(({ _id, options = [], ...question }) => {
    const stored = before.find((each) => each._id === _id);
    const answers = options.map((option) => ({ _id: newId(), voters: [], ...known.find((each) => each._id === option._id), title: option.title }));
    const isWritten = question.type === 'freeText' && stored?.type === 'freeText';
    return { ...question, _id: stored?._id ?? newId(), options: isWritten ? stored.options : answers };
  });
}

function partsOf({ parts = [] }: Sent, before: EventPart[] = []): EventPart[] {
  return parts.map(({ title = '', description = '', location = '', start, end, price, maxMembers, questions, _id }) => {
    const stored = before.find((part) => part._id === _id);
    return {
      _id: stored?._id ?? newId(), title, description, location, start: instant(start), end: end && instant(end), price: price === undefined ? undefined : String(price),
      maxMembers: places(maxMembers), questions: withVotes(questions as PollQuestion[], stored?.questions), members: stored?.members ?? [], waitList: stored?.waitList ?? [],
    };
  });
}

/** All that an editor may say about an event. Who has created it, who takes part and who has commented is not his to say. */
function fieldsOf({ data, me }: Asked, sent: Sent, before?: Event) {
  const { title = '', description = '', location = '', organizerMsg = '', visibility = 'invited_member', hideEndDate = false, registration, recurringConfig, recurringText } = sent;
  const { images = [], documents = [], videos = [], invitedMails = [], participantsLimit } = sent;
  if (me.isGuest) return refuse(403, 'Veranstaltungen legen nur Mitglieder an.');
  if (![title, location, organizerMsg].every((text) => text.trim())) return refuse(400, 'Titel, Ort und Veranstalter dürfen nicht fehlen.');
  const invitedKreises = (sent.invitedKreises ?? []).map(idOf);
  if (invitedKreises.length === 0) return refuse(400, 'Bitte wähle einen Kreis.');
  const isClosed = (id: string) => !before?.invitedKreises.includes(id) && !mayPost(data.kreise.find(id), me);
  if (invitedKreises.some(isClosed)) return refuse(403, 'In diesen Kreis darfst du nicht einladen.');
  const startDate = instant(sent.startDate);
  const endDate = sent.endDate ? instant(sent.endDate) : startDate;
  if (hideEndDate && endDate < startDate) return refuse(400, 'Das Ende liegt vor dem Beginn.');
  if (endsBeforeItBegins({ startDate, recurringConfig })) return refuse(400, 'Die Wiederholung endet vor dem Beginn.');
  // An empty one counts as 1.
  if (!/^(0*[1-9]\d*)?$/.test(String(recurringConfig?.interval ?? ''))) return refuse(400, 'Das Intervall muss eine ganze Zahl ab 1 sein.');
  return {
    title, description, location, organizerMsg, visibility, hideEndDate, registration, recurringConfig, recurringText, images, documents, videos, invitedMails,
    invitedKreises, startDate, endDate, organizers: (sent.organizers ?? []).map(idOf), participantsLimit: places(participantsLimit), parts: partsOf(sent, before?.parts),
  };
}

type Fields = ReturnType<typeof fieldsOf>;

const distance = (one: string, other: string) => Math.abs(Date.parse(one) - Date.parse(other));

/** Dates before the changed ones go on as a series of their own. */
function keepEarlier({ data }: Asked, event: Event, earlier: string[]) {
  const parts = event.parts.map((part) => ({ ...part, _id: newId(), members: [...part.members], waitList: [...part.waitList] }));
  const dates = Object.fromEntries(earlier.map((date) => [date, event.dates[date]]));
  data.events.add({ ...event, _id: newId(), parts, dates, recurringConfig: { ...event.recurringConfig, count: undefined, until: earlier.at(-1) } });
}

/** When the event takes place from now on. Whoever has registered for a date goes along with it. */
function reschedule(asked: Asked, event: Event, { startDate, endDate, recurringConfig }: Fields, scope: RecurringModifyType): Partial<Event> {
  const nobody: Attendance = { members: [], waitList: [] };
  const { members, waitList } = event;
  if (!event.recurringConfig) return recurringConfig ? { ...nobody, dates: { [startDate]: { members, waitList } } } : {};

  const all = seriesDates(event).map((date) => date.startDate);
  const edited = all.reduce((best, each) => (distance(each, startDate) < distance(best, startDate) ? each : best), all[0] ?? event.startDate);
  const earlier = scope === 'following' ? all.filter((date) => date < edited) : [];
  if (earlier.length > 0) keepEarlier(asked, event, earlier);
  if (!recurringConfig) return { ...nobody, ...event.dates[edited], dates: {}, removedDates: [] };

  const move = movedWith(edited, startDate, recurringConfig);
  const first = move(earlier.length > 0 ? edited : event.startDate);
  return {
    startDate: first,
    endDate: new Date(Date.parse(first) + Date.parse(endDate) - Date.parse(startDate)).toISOString(),
    dates: Object.fromEntries(Object.entries(event.dates).filter(([date]) => !earlier.includes(date)).map(([date, attendance]) => [move(date), attendance])),
    removedDates: event.removedDates.map(move),
  };
}

/** A higher limit lets in those who have waited longest. */
function letIn({ members, waitList }: Attendance, limit: number) {
  const free = limit ? Math.max(limit - members.length, 0) : waitList.length;
  members.push(...waitList.splice(0, free).map(({ user }) => ({ id: user, acceptedAt: now() })));
}

/** Whoever takes part, on any date or in any part. */
export const registered = (event: Event) => [...happeningsOf(event), ...event.parts].flatMap(({ members }) => members.map(({ id }) => id));

function addresses({ data }: Asked, event: Event, notify = 'nobody') {
  const mailOf = (id: string) => data.members.get(id)?.email ?? [];
  const invited = [...event.invitedKreises.flatMap((id) => data.kreise.get(id)?.members ?? []).flatMap(mailOf), ...event.invitedMails];
  const confirmed = [...registered(event).flatMap(mailOf), ...event.acceptedGuests.map((guest) => (typeof guest === 'string' ? guest : guest.email))];
  const groups: Partial<Record<string, string[]>> = {
    all_invited: invited, only_confirmed: confirmed, only_not_confirmed: invited.filter((mail) => !confirmed.includes(mail)), nobody: [],
  };
  return groups[notify] ?? refuse(400, `An „${notify}“ geht keine Nachricht.`);
}

function mail({ data, origin }: Asked, { _id, title, startDate, location }: Event, to: string[], what: string) {
  const [subject, text] = [`${what}: ${title}`, [worded(startDate), location].filter(Boolean).join(', ')];
  for (const address of new Set(to)) data.mails.add({ to: address, subject, text, link: `${origin}/calendar/${_id}` });
}

/** What the event's posts say. */
const announcement = ({ title, organizerMsg, startDate, location }: Event) => [title, organizerMsg, worded(startDate), location].join(';');

function invite(asked: Asked, event: Event, kreise: string[], guests: string[]) {
  const { data, me } = asked;
  const showToGuests = ['authorized_member', 'all'].includes(event.visibility) ? 'yes' : 'no';
  for (const post_type of kreise) data.posts.add({ sender: me._id, post_type, event: event._id, content: announcement(event), showToGuests });
  const members = new Set(kreise.flatMap((id) => data.kreise.find(id).members));
  for (const receiver of members) if (receiver !== me._id) data.notifications.add({ receiver, type: 'new-event', entity: event._id });
  mail(asked, event, [...[...members].flatMap((id) => data.members.get(id)?.email ?? []), ...guests], 'Einladung');
}

function editable({ data, me }: Asked, id = '') {
  const event = data.events.find(id);
  return event.sender === me._id || organizes({ data, me }, event) ? event : refuse(403, 'Das dürfen nur die Organisatoren.');
}

const added = (list: string[], before: string[]) => list.filter((each) => !before.includes(each));

function change(asked: Asked, sent: Sent) {
  const event = editable(asked, sent._id);
  const fields = fieldsOf(asked, sent, event);
  const [kreise, guests] = [added(fields.invitedKreises, event.invitedKreises), added(fields.invitedMails, event.invitedMails)];
  Object.assign(event, fields, reschedule(asked, event, fields, sent.recurringModifyType ?? 'all'));
  for (const happening of happeningsOf(event)) letIn(happening, event.participantsLimit);
  for (const part of event.parts) letIn(part, part.maxMembers);
  for (const each of asked.data.posts.where((one) => one.event === event._id)) each.content = announcement(event);
  invite(asked, event, kreise, guests);
  return { event, saved: eventRecord(asked, happeningOf(event, fields.startDate)) };
}

function removeAll({ data }: Asked, { _id }: Event) {
  for (const each of data.posts.where(({ event }) => event === _id)) data.posts.remove(each._id);
  for (const each of data.comments.where(({ event }) => event === _id)) data.comments.remove(each._id);
  data.events.remove(_id);
}

/** What is left of a series then. Without any date it goes altogether. */
function removeDates(asked: Asked, event: Event, { recurringModifyType, date }: SeriesRemoval) {
  const all = seriesDates(event).map(({ startDate }) => startDate);
  const at = all.find((each) => Date.parse(each) === Date.parse(date)) ?? refuse(404, 'Diesen Termin gibt es nicht mehr.');
  const left = all.filter((each) => (recurringModifyType === 'single' ? each !== at : each < at));
  if (left.length === 0) return removeAll(asked, event);
  if (recurringModifyType === 'single') event.removedDates.push(at);
  else event.recurringConfig = { ...event.recurringConfig, count: undefined, until: left.at(-1) };
}

export const eventEditingRoutes = [
  get('/events/autocomplete', ({ data }) => [...new Set(data.events.all.map(({ organizerMsg }) => organizerMsg || undefined))].map((text) => ({ text }))),
  post('/events', (call) => {
    const event = call.data.events.add({ ...fieldsOf(call, call.sent<Sent>()), sender: call.me._id });
    invite(call, event, event.invitedKreises, event.invitedMails);
    return eventRecord(call, happeningOf(event, event.startDate));
  }),
  patch('/events', (call) => {
    const { notify, event: sent, ...record } = call.sent<Sent & { notify: string; event: Sent }>();
    const { event, saved } = change(call, sent ?? record);
    mail(call, event, addresses(call, event, notify), 'Geändert');
    return saved;
  }),
  post('/events/:eventId/reminder', (call) => {
    const event = editable(call, call.params.eventId);
    mail(call, event, addresses(call, event, call.sent<{ notify: string }>().notify), 'Erinnerung');
    return 'OK';
  }),
  remove('/events/:eventId', (call) => {
    const event = editable(call, call.params.eventId);
    const { recurringModifyType = 'all', date = event.startDate } = call.sent<SeriesRemoval>();
    if (call.query.notify === 'true') mail(call, event, addresses(call, event, 'only_confirmed'), 'Abgesagt');
    if (event.recurringConfig && recurringModifyType !== 'all') removeDates(call, event, { recurringModifyType, date });
    else removeAll(call, event);
    return 'OK';
  }),
];
