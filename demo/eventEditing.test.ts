/*
 * Tests saving, changing and deleting events over HTTP against a running demo server. Calls under
 * /api act as a logged-in member, while calls under /demo set up data, read what was really stored
 * and list the mails sent. All tests share one server, and each starts from a reset, since several
 * of them change the same events.
 */
import type { Event } from './data/events';
import { startDemo } from './startDemo';
import type { EventRecord } from '../src/api/EventRecord';

let demo: Awaited<ReturnType<typeof startDemo>>;

beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the address is known only after this has
  // finished.
  demo = await startDemo({ port: 0, page: { folder: __dirname } });
});
afterAll(() => demo.stop());
beforeEach(() => ask('POST', '/demo/reset', {}));

async function ask<Answer>(method: string, path: string, body?: unknown, token = '') {
  // Spreading an empty string adds nothing, so calls without a token carry no such header at all.
  const headers = { 'content-type': 'application/json', ...(token && { 'x-access-token': token }) };
  // Without a body, stringify gives undefined and fetch sends none; a GET with a body would be
  // refused. Fields that are undefined also vanish here, which the series tests use to leave out a
  // rule or a count.
  const answer = await fetch(demo.address + path, { method, headers, body: JSON.stringify(body) });
  return (await answer.json()) as Answer;
}

interface Answered<Data> {
  Boolean: boolean;
  Data: Data;
  Status?: string;
}

/** Calls the back end as this member. */
async function as(member: string) {
  // Each call logs in anew, and the function returned keeps that token, so several members can act
  // side by side in one test.
  const { Token } = await ask<{ Token: string }>('POST', '/api/login', { email: `${member}@example.org`, password: 'Demo-1234' });
  return <Data = EventRecord>(method: string, path: string, body?: unknown) => ask<Answered<Data>>(method, `/api${path}`, body, Token);
}

const stored = (id: string) => ask<Event>('GET', `/demo/data/events/${id}`);
const change = (id: string, fields: Partial<Event>) => ask('PATCH', `/demo/data/events/${id}`, fields);
/**
 * Sorted, so that the order of sending does not matter.
 */
const mailed = async (subject: string) =>
  (await ask<{ to: string; subject: string }[]>('GET', '/demo/mails')).filter((mail) => mail.subject.startsWith(subject)).map(({ to }) => to).sort();

const evening = { title: 'Spieleabend', location: 'Vereinsheim', organizerMsg: 'Anna', invitedKreises: ['vorstand'], startDate: 'Mon Dec 18 2023 18:00:00 GMT+0100' };

test('those who are invited hear of a new event, and of later changes whoever is chosen', async () => {
  const anna = await as('anna');
  // Sender and members are claims the server must not take over, and the limit comes as text.
  const { Data: made } = await anna('POST', '/events', { ...evening, invitedMails: ['gast@example.org'], sender: 'bert', members: [{ id: 'bo' }], participantsLimit: '10' });
  // 18:00 at GMT+0100 is stored as 17:00 in Greenwich.
  expect(await stored(made._id)).toMatchObject({ sender: 'anna', members: [], participantsLimit: 10, startDate: '2023-12-18T17:00:00.000Z' });
  const invited = ['anna@example.org', 'gast@example.org', 'luna@example.org', 'maximiliane@example.org'];
  expect(await mailed('Einladung')).toEqual(invited);

  // Luna accepts after Anna has received her copy. Anna then sends an empty list of members, and
  // Luna must still be in the event.
  await change(made._id, { members: [{ id: 'luna', acceptedAt: '' }] });
  const { Data: saved } = await anna('PATCH', '/events', { notify: 'only_not_confirmed', event: { ...made, members: [], location: 'Seeufer' } });
  expect(saved).toMatchObject({ location: 'Seeufer', members: [{ id: 'luna' }] });
  // Luna has confirmed, so she alone of those invited gets no mail.
  expect(await mailed('Geändert')).toEqual(invited.filter((mail) => !mail.startsWith('luna')));
  const posts = await ask<{ event?: string; content: string }[]>('GET', '/demo/data/posts');
  // Exactly one post belongs to the event, and it names the new place.
  expect(posts.filter(({ event }) => event === made._id).map(({ content }) => content)).toEqual([expect.stringContaining('Seeufer')]);

  await anna('DELETE', `/events/${made._id}?notify=true`);
  expect(await mailed('Abgesagt')).toEqual(['luna@example.org']);
});

test.each([
  ['gabi', {}, 'nur Mitglieder'],
  ['cem', { _id: 'radtour' }, 'nur die Organisatoren'],
  ['anna', { title: ' ' }, 'Titel'],
  ['anna', { invitedKreises: [] }, 'wähle einen Kreis'],
  ['anna', { invitedKreises: ['mitteilungen'] }, 'In diesen Kreis'],
  ['anna', { participantsLimit: '10,5' }, 'ganze Zahl'],
  ['anna', { hideEndDate: true, endDate: '2023-12-18T16:59:00.000Z' }, 'Ende'],
  ['anna', { recurringConfig: { freq: 3, interval: 1, until: '2023-12-17T22:59:59.000Z' } }, 'endet vor'],
  ['anna', { recurringConfig: { freq: 3, interval: '0' } }, 'Intervall'],
])('%s may not save %j', async (member, fields, reason) => {
  const call = await as(member);
  // The fields of each case replace those of a valid event, so only they can be the reason for the
  // refusal. An _id among them makes it a change to an existing event.
  const answer = await call('_id' in fields ? 'PATCH' : 'POST', '/events', { ...evening, ...fields });
  expect(answer).toMatchObject({ Boolean: false, Status: expect.stringContaining(reason) });
});

test('answers and registrations in the parts of an event outlive its changes', async () => {
  const anna = await as('anna');
  const { Data: before } = await anna('GET', '/events/werkstatt');
  const [first, ...others] = before.parts ?? [];
  const [question, ...questions] = first?.questions ?? [];
  const changed = { ...first, members: [], questions: [{ ...question, options: [...(question?.options ?? []), { title: 'Mit dem Boot' }] }, ...questions] };
  // Cem votes after Anna has loaded the event, so the copy she saves next does not know of his
  // vote.
  await (await as('cem'))('PUT', `/events/werkstatt/part/vote/${question?.options?.[0]?._id}`);
  await anna('PATCH', '/events', { ...before, parts: [changed, ...others] });
  const [part] = (await stored('werkstatt')).parts;
  expect(part?.members).toHaveLength(3);
  // His vote is still counted, the old options keep their order, and the added one comes last
  // without voters.
  expect(part?.questions[0]?.options.map(({ title, voters }) => [title, voters.length])).toEqual([['Mit dem Rad', 1], ['Mit der Bahn', 0], ['Zu Fuß', 0], ['Mit dem Boot', 0]]);
  expect(part?.questions[2]?.options).toHaveLength(1);
});

// Mondays, Wednesdays and Fridays at 18:00 in Berlin; 25 October 2026 has 25 hours there.
const series = { startDate: '2026-10-19T16:00:00.000Z', endDate: '2026-10-19T17:00:00.000Z', recurringConfig: { freq: 2, interval: 1, count: 6, tzid: 'Europe/Berlin', byweekday: ['MO', 'WE', 'FR'] } };
/**
 * Keyed by the start of the date in Greenwich; Bo takes part on this one alone.
 */
const coming = { '2026-10-21T16:00:00.000Z': { members: [{ id: 'bo', acceptedAt: '' }], waitList: [] } };

/** Day, hour in Greenwich and participants of each date. */
async function dates() {
  const { Data } = await (await as('anna'))<EventRecord[]>('GET', '/v4/events/10/2026');
  const { Data: next } = await (await as('anna'))<EventRecord[]>('GET', '/v4/events/11/2026');
  // A date that is in the answers for both months counts once, as the map is keyed by its start.
  const all = new Map([...Data, ...next].filter(({ location }) => location === 'Kanal').map((date) => [date.startDate, date]));
  // Cuts '2026-10-21T17:00:00.000Z' to '21T17' and adds the number of participants if there are
  // some.
  return [...all.values()].map(({ startDate = '', members = [] }) => `${startDate.slice(8, 13)}${members.length ? ` ${members.length}` : ''}`);
}

// Each case gives changed fields, a changed rule, the reach of the change and the dates expected.
// A step from 23T16 to 26T17 is still 18:00 in Berlin, since the clocks go back in between. The 1
// shows that Bo moves along with his date.
test.each([
  ['to 19:00', { startDate: '2026-10-21T17:00:00.000Z' }, {}, undefined, ['19T17', '21T17 1', '23T17', '26T18', '28T18', '30T18']],
  ['to 19:00, also when its end names its last date', { startDate: '2026-10-21T17:00:00.000Z' }, { count: undefined, until: '2026-10-23T16:00:00.000Z' }, undefined, ['19T17', '21T17 1', '23T17']],
  ['to Thursday', { startDate: '2026-10-22T16:00:00.000Z' }, { byweekday: ['MO', 'TH', 'FR'] }, undefined, ['19T16', '22T16 1', '23T16', '26T17', '29T17', '30T17']],
  ['to every second week from there', {}, { interval: 2, count: 3 }, 'following', ['19T16', '21T16 1', '23T16', '02T17']],
  ['to every other day', { startDate: '2026-10-22T16:00:00.000Z' }, { freq: 3, interval: 2, count: 3, byweekday: undefined }, 'all', ['20T16', '22T16 1', '24T16']],
  ['to that evening alone', {}, undefined, 'all', ['21T16 1']],
])('a series on three weekdays moves %s', async (_name, fields, rule, recurringModifyType, expected) => {
  await change('lauftreff', { ...series, location: 'Kanal', dates: coming });
  const sent = { ...evening, location: 'Kanal', startDate: '2026-10-21T16:00:00.000Z', hideEndDate: true, ...fields };
  // An undefined rule stays undefined, so the event is sent without one and only the edited date
  // is left.
  const recurringConfig = rule && { ...series.recurringConfig, ...rule };
  const end = new Date(Date.parse(sent.startDate) + 3_600_000).toISOString();
  const answer = await (await as('anna'))('PATCH', '/events', { ...sent, _id: 'lauftreff', endDate: end, recurringConfig, recurringModifyType });
  // The answer describes the edited date, even where the series begins earlier.
  expect(answer.Data).toMatchObject({ startDate: sent.startDate, endDate: end, title: 'Spieleabend' });
  expect(await dates()).toEqual(expected);
});

// Taking out a single date leaves five of the six; none is added at the end to make up the count.
test.each([
  ['single', ['19T16', '23T16', '26T17', '28T17', '30T17']],
  ['following', ['19T16']],
  ['all', []],
])('of a series goes: %s', async (recurringModifyType, left) => {
  await change('lauftreff', { ...series, location: 'Kanal', dates: {} });
  // The date names the occurrence that is meant by its start; 'following' removes it as well and
  // leaves just the 19th.
  await (await as('anna'))('DELETE', '/events/lauftreff?notify=false', { recurringModifyType, date: '2026-10-21T16:00:00.000Z' });
  expect(await dates()).toEqual(left);
});
