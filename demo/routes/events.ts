import type { RecConfig } from '../../src/api/events';
import { commentsOn } from '../data/comments';
import { newId } from '../data/chance';
import type { Attendance, Event, EventGuest, EventPart } from '../data/events';
import type { Member } from '../data/members';
import { seriesDates, seriesLines } from '../data/seriesDates';
import { now } from '../data/time';
import { envelope, file, refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, open, put, remove, type Call } from '../server/router';
import { workbook } from '../server/workbook';
import { belongsTo } from './kreise';
import { lineOf, othersRecord } from './members';
import { addVote, questionsOf, removeVote } from './polls';

type Asked = Pick<Call<string, Member>, 'data' | 'me'>;

/** An event as it takes place once. */
interface Happening extends Attendance {
  event: Event;
  startDate: string;
  endDate: string;
}

export const maySee = ({ me }: Asked, { visibility }: Event) => !me.isGuest || visibility === 'authorized_member' || visibility === 'all';

function visible(asked: Asked, id: string) {
  const event = asked.data.events.find(id);
  return maySee(asked, event) ? event : refuse(403, 'Diese Veranstaltung ist nur für Mitglieder.');
}

export const happeningsOf = (event: Event): Happening[] => {
  if (!event.recurringConfig) return [{ event, startDate: event.startDate, endDate: event.endDate, members: event.members, waitList: event.waitList }];
  return seriesDates(event).map(({ startDate, endDate }) => ({ event, startDate, endDate, ...(event.dates[startDate] ??= { members: [], waitList: [] }) }));
};

const lastMoment = ({ event, startDate, endDate }: Happening) => (event.hideEndDate ? endDate : startDate);

/** The date of a series that starts then, or next to that if it has been moved. Unasked, it is the one that comes next. */
export function happeningOf(event: Event, startDate?: string) {
  const all = happeningsOf(event);
  const distance = (each: Happening) => Math.abs(Date.parse(each.startDate) - Date.parse(startDate ?? ''));
  const asked = startDate ? all.toSorted((one, other) => distance(one) - distance(other))[0] : all.find((each) => lastMoment(each) >= now());
  return asked ?? all.at(-1) ?? refuse(404, 'Diesen Termin gibt es nicht mehr.');
}

export const organizes = ({ me }: Asked, { organizers }: Event) => organizers.includes(me._id);

/** Free-text answers are for the organisers, and for whoever has given them. */
function partRecord(asked: Asked, event: Event, part: EventPart) {
  const readsAll = organizes(asked, event);
  const questions = questionsOf(asked, { _id: part._id, questions: part.questions, survey: [] }, event.sender).map((question) => ({
    ...question,
    options: question.options.filter(({ voters }) => question.type !== 'freeText' || readsAll || voters.some(({ user }) => user === asked.me._id)),
  }));
  return {
    ...part,
    questions,
    members: part.members.map(({ id, acceptedAt }) => ({ id: lineOf(asked.data, id), acceptedAt })),
    waitList: part.waitList.map(({ user }) => ({ user: lineOf(asked.data, user) })),
  };
}

export function eventRecord(asked: Asked, { event, startDate, endDate, members, waitList }: Happening, comments = commentsOn(asked.data, event._id)) {
  const { data } = asked;
  const { dates, removedDates, ...record } = event;
  return {
    ...record,
    startDate,
    endDate,
    members,
    waitList,
    isRecurring: Boolean(event.recurringConfig),
    invitedKreises: event.invitedKreises.map((id) => ({ _id: id, name: data.kreise.get(id)?.name })),
    organizers: event.organizers.map((id) => lineOf(data, id)),
    parts: event.parts.map((part) => partRecord(asked, event, part)),
    comments: comments.map(({ _id }) => _id),
  };
}

/** Among tens of thousands of comments, those of each event are looked for once. */
function eventRecords(asked: Asked, list: Happening[]) {
  const comments = asked.data.comments.where(({ event }) => event !== undefined);
  return list.map((each) => eventRecord(asked, each, comments.filter(({ event }) => event === each.event._id)));
}

/** A series is its next date. */
export const nextDate = (asked: Asked, event: Event) => eventRecord(asked, happeningOf(event));

const isInvited = (asked: Asked, event: Event) =>
  organizes(asked, event) || event.invitedKreises.some((id) => {
    const kreis = asked.data.kreise.get(id);
    return kreis && belongsTo(kreis, asked.me);
  });

const comes = ({ me }: Asked, { event, members }: Happening) =>
  [members, ...event.parts.map((part) => part.members)].some((list) => list.some(({ id }) => id === me._id));

function happenings(asked: Asked, status = 'all') {
  const { show_noninvited_events = true } = asked.data.settings;
  const onlyInvited = status === 'invited' || (status === 'all' && !show_noninvited_events);
  return asked.data.events
    .where((event) => maySee(asked, event) && (!onlyInvited || isInvited(asked, event)))
    .flatMap(happeningsOf)
    .filter((happening) => status !== 'confirmed' || comes(asked, happening))
    .sort((one, other) => (one.startDate < other.startDate ? -1 : 1));
}

const isSeries = ({ event }: Happening) => Boolean(event.recurringConfig);

function agendaPage(asked: Asked, status: string | undefined, recurring: number, regular: number, limit: number) {
  const coming = happenings(asked, status).filter((each) => lastMoment(each) >= now());
  const left = [...coming.filter(isSeries).slice(recurring), ...coming.filter((each) => !isSeries(each)).slice(regular)];
  const page = left.sort((one, other) => (one.startDate < other.startDate ? -1 : 1)).slice(0, limit);
  const dates = page.filter(isSeries).length;
  return {
    Data: eventRecords(asked, page),
    total: coming.length,
    skip: { recurring: recurring + dates, regular: regular + page.length - dates },
  };
}

const day = 24 * 60 * 60_000;

/** With a day to spare on both sides: nobody knows in which zone the month is looked at. */
const monthOf = (year: number, month: number) => ({
  from: new Date(Date.UTC(year, month - 1) - day).toISOString(),
  to: new Date(Date.UTC(year, month) + day).toISOString(),
});

function birthdays({ data, me }: Asked, month: number, year: number) {
  if (me.isGuest) return [];
  return data.members
    .where(({ showBirthday, birthday }) => Boolean(showBirthday) && Number(birthday?.slice(5, 7)) === month)
    .map(({ _id, name, lastname, birthday = '' }) => ({ id: _id, name, lastname, age: year - Number(birthday.slice(0, 4)), birthday: `${year}${birthday.slice(4)}` }));
}

/** Members alone fill the places. Whoever comes too late waits for one. */
function join({ members, waitList }: Attendance, id: string, limit: number) {
  if (members.some((each) => each.id === id) || waitList.some(({ user }) => user === id)) return;
  if (limit && members.length >= limit) waitList.push({ user: id });
  else members.push({ id, acceptedAt: now() });
}

const drop = <Item>(list: Item[], fits: (item: Item) => boolean) => {
  const place = list.findIndex(fits);
  if (place >= 0) list.splice(place, 1);
  return place >= 0;
};

/** A free place goes to whoever has waited longest. */
function leave({ members, waitList }: Attendance, id: string, limit: number) {
  drop(waitList, ({ user }) => user === id);
  if (!drop(members, (each) => each.id === id)) return;
  const next = members.length < limit ? waitList.shift() : undefined;
  if (next) members.push({ id: next.user, acceptedAt: now() });
}

const onlyFor = ({ me }: Asked, id: string | undefined) => (id === me._id ? undefined : refuse(403, 'Anmelden kann sich jeder nur selbst.'));

function withPart(asked: Asked, partId: string) {
  const [event] = asked.data.events.where(({ parts }) => parts.some(({ _id }) => _id === partId));
  const part = event?.parts.find(({ _id }) => _id === partId);
  return event && part && maySee(asked, event) ? { event, part } : refuse(404, 'Diesen Programmpunkt gibt es nicht mehr.');
}

function administered(asked: Asked, partId: string) {
  const found = withPart(asked, partId);
  return organizes(asked, found.event) ? found : refuse(403, 'Das dürfen nur die Organisatoren.');
}

/** The questions of all parts, to be voted on like a post's. */
const ballotOf = ({ _id, parts }: Event) => ({ _id, survey: [], questions: parts.flatMap(({ questions }) => questions) });

function participantsOf(asked: Asked, event: Event, list: { id: string; acceptedAt?: string }[]) {
  const seesMail = event.sender === asked.me._id;
  return list.flatMap(({ id, acceptedAt }) => {
    const member = asked.data.members.get(id);
    return member ? [{ id: { ...othersRecord(asked.data, member), email: seesMail ? member.email : undefined }, acceptedAt }] : [];
  });
}

const guestsOf = ({ acceptedGuests }: Event, seesMail: boolean) =>
  acceptedGuests.map((guest) => {
    const record = typeof guest === 'string' ? { email: guest } : guest;
    return { id: { ...record, email: seesMail ? record.email : undefined }, acceptedAt: 'acceptedAt' in record ? record.acceptedAt : undefined };
  });

const inGreenwich = (date: string) => date.replace(/[-:]|\.\d+/g, '');
const oneLine = (text = '') => text.replace(/[\\;,]/g, '\\$&').replaceAll('\n', '\\n');

function calendarFile(event: Event) {
  const { _id, title, location, description, startDate, endDate, hideEndDate, recurringConfig } = event;
  const lines = [
    'BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Demo//Events//DE', 'BEGIN:VEVENT', `UID:${_id}@example.org`, `DTSTAMP:${inGreenwich(now())}`,
    ...(recurringConfig ? seriesLines(event) : [`DTSTART:${inGreenwich(startDate)}`]),
    ...(hideEndDate ? [`DURATION:PT${(Date.parse(endDate) - Date.parse(startDate)) / 60_000}M`] : []),
    `SUMMARY:${oneLine(title)}`, `LOCATION:${oneLine(location)}`, `DESCRIPTION:${oneLine(description)}`, 'END:VEVENT', 'END:VCALENDAR', '',
  ];
  return lines.join('\r\n');
}

export const eventRoutes = [
  get('/v4/events/:month/:year', (call) => {
    const { from, to } = monthOf(Number(call.params.year), Number(call.params.month));
    return eventRecords(call, happenings(call, call.query.status).filter((each) => each.startDate < to && lastMoment(each) >= from));
  }),
  get('/v4/show-user-birthday/:month/Alle/:year', (call) => birthdays(call, Number(call.params.month), Number(call.params.year))),
  get('/events/list', (call) => {
    const { status, recurring = 0, regular = 0, limit = 10 } = call.query;
    return envelope(agendaPage(call, status, Number(recurring), Number(regular), Number(limit)));
  }),
  get('/events/:eventId', (call) => {
    const event = visible(call, call.params.eventId);
    return { ...eventRecord(call, happeningOf(event, call.query.startDate)), sender: lineOf(call.data, event.sender) };
  }),

  put('/events/:eventId/add-member', (call) => {
    const { me, recConfig } = call.sent<{ me: string; recConfig: RecConfig }>();
    onlyFor(call, me);
    const event = visible(call, call.params.eventId);
    const happening = happeningOf(event, recConfig?.startDate);
    join(happening, call.me._id, event.participantsLimit);
    return eventRecord(call, happening);
  }),
  put('/events/:eventId/remove-member', (call) => {
    onlyFor(call, call.sent<{ me: string }>().me);
    const event = visible(call, call.params.eventId);
    for (const happening of happeningsOf(event)) leave(happening, call.me._id, event.participantsLimit);
    return nextDate(call, event);
  }),
  put('/events/:eventId/guest/add', (call) => {
    const event = visible(call, call.params.eventId);
    const { email = '', guest } = call.sent<{ email: string; guest: { guestName: string; inviter: string } }>();
    if (!guest?.guestName.trim()) return refuse(400, 'Der Name fehlt.');
    event.acceptedGuests.push({ _id: newId(), name: guest.guestName, lastname: '', email, inviter: guest.inviter, acceptedAt: now() } satisfies EventGuest);
    return event.acceptedGuests;
  }),

  get('/events/:eventId/members/:page/:limit', (call) => {
    const { eventId, page, limit } = call.params;
    const event = visible(call, eventId);
    const { members, startDate } = happeningOf(event, call.query.startDate);
    const all = [...participantsOf(call, event, members), ...guestsOf(event, event.sender === call.me._id)];
    return { data: pageOf(all, page, limit), total: all.length, page: Number(page), startDate };
  }),
  get('/events/:eventId/wait-list/:page/:limit', (call) => {
    const { eventId, page, limit } = call.params;
    const event = visible(call, eventId);
    const { waitList, startDate } = happeningOf(event, call.query.startDate);
    const all = participantsOf(call, event, waitList.map(({ user }) => ({ id: user })));
    return { data: pageOf(all, page, limit), total: all.length, page: Number(page), startDate };
  }),
  put('/events/:eventId/guest/remove', (call) => {
    const event = call.data.events.find(call.params.eventId);
    if (event.sender !== call.me._id) return refuse(403, 'Das darf nur, wer die Veranstaltung angelegt hat.');
    const { guestId = '', informUser } = call.sent<{ guestId: string; informUser: boolean }>();
    leave(happeningOf(event, call.query.startDate), guestId, event.participantsLimit);
    drop(event.acceptedGuests, (guest) => typeof guest !== 'string' && guest._id === guestId);
    const to = call.data.members.get(guestId)?.email;
    if (informUser && to) call.data.mails.add({ to, subject: `Abgemeldet: ${event.title}`, text: `${call.me.name} hat dich von der Teilnehmerliste genommen.` });
    return 'OK';
  }),

  put('/events/part/:partId/join', (call) => {
    const { event, part } = withPart(call, call.params.partId);
    join(part, call.me._id, part.maxMembers);
    return nextDate(call, event);
  }),
  put('/events/part/:partId/leave', (call) => {
    const { event, part } = withPart(call, call.params.partId);
    leave(part, call.me._id, part.maxMembers);
    return nextDate(call, event);
  }),
  put('/events/part/:partId/add/:userId', (call) => {
    const { event, part } = administered(call, call.params.partId);
    join(part, call.data.members.find(call.params.userId)._id, part.maxMembers);
    return nextDate(call, event);
  }),
  remove('/events/part/:partId/remove/:userId', (call) => {
    const { event, part } = administered(call, call.params.partId);
    leave(part, call.params.userId, part.maxMembers);
    return nextDate(call, event);
  }),
  put('/events/:eventId/part/vote/:optionId', (call) => {
    const event = visible(call, call.params.eventId);
    addVote(call, ballotOf(event), call.params.optionId);
    return nextDate(call, event);
  }),
  remove('/events/:eventId/part/vote/:optionId', (call) => {
    const event = visible(call, call.params.eventId);
    removeVote(call, ballotOf(event), call.params.optionId);
    return nextDate(call, event);
  }),
  put('/events/:eventId/part/:partId/custom-vote', (call) => {
    const { event, part } = withPart(call, call.params.partId);
    const isMine = ({ voters }: { voters: { user: string }[] }) => voters.some(({ user }) => user === call.me._id);
    const question = part.questions.find(({ type, options }) => type === 'freeText' && !options.some(isMine));
    if (!question) return refuse(400, 'Du hast schon geantwortet.');
    question.options.push({ _id: newId(), title: call.sent<{ text: string }>().text ?? '', voters: [{ user: call.me._id, time: now() }] });
    return nextDate(call, event);
  }),
  remove('/events/:eventId/part/:partId/custom-vote/:answerId', (call) => {
    const { event, part } = withPart(call, call.params.partId);
    for (const { options } of part.questions) drop(options, ({ _id, voters }) => _id === call.params.answerId && voters[0]?.user === call.me._id);
    return nextDate(call, event);
  }),

  get('/events/:eventId/export-participants', (call) => {
    const event = call.data.events.find(call.params.eventId);
    if (event.sender !== call.me._id) return refuse(403, 'Das darf nur, wer die Veranstaltung angelegt hat.');
    const coming = happeningOf(event, call.query.startDate).members.flatMap(({ id }) => call.data.members.get(id) ?? []);
    return file(
      'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
      workbook([['Vorname', 'Nachname', 'E-Mail'], ...coming.map(({ name, lastname, email }) => [name, lastname, email])]),
    );
  }),
  open.get('/events/:eventId/export', ({ data, params }) => file('text/calendar; charset=utf-8', calendarFile(data.events.find(params.eventId)))),
];
