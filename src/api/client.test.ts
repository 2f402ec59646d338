import { storage } from '@/platform/storage/storage';
import { client } from './client';
import { addEventComment } from './comments';
import { directList, directRequest } from './directRequest';
import { createKreise } from './kreise';
import { mentoringSendRequest } from './mentoring';
import { isLeftBehind, noAnswer } from './noAnswer';
import { onRequestEvents } from './requestEvents';
import { searchRequest } from './search';
import { besideApi } from './server';

const told: string[] = [];
onRequestEvents({
  timedOut: () => told.push('timed out'),
  serverDown: () => told.push('server down'),
  sessionExpired: () => told.push('session expired'),
  sessionDoubted: () => told.push('session doubted'),
});

const answerWith = (status: number, text: string) => {
  const fetched = jest.fn(async (_address: string, _request: RequestInit) => ({ status, text: async () => text }));
  global.fetch = fetched as unknown as typeof fetch;
  return fetched;
};
const outcome = (request: Promise<unknown>) => request.then((value) => ({ value }), (error: unknown) => ({ error }));

beforeEach(() => {
  told.length = 0;
  storage.delete('token');
});

test.each<[string, number, object | string, object, string[]?]>([
  ['a payload', 200, { Boolean: true, Data: [1] }, { value: [1] }],
  ['a payload without the flag', 200, { Data: { a: 1 } }, { value: { a: 1 } }],
  ['an empty payload', 200, { Boolean: true, Data: 0 }, { value: { Boolean: true, Data: 0 } }],
  ['a token', 200, { Boolean: true, Token: 't', Data: 'id' }, { value: { Boolean: true, Token: 't', Data: 'id' } }],
  ['a no', 200, { Boolean: false, Status: '', message: 'Gesperrt' }, { error: { message: 'Gesperrt' } }],
  ['a refusal that explains itself in its status', 400, { Boolean: false, Status: 'Zu lang' }, { error: { message: 'Zu lang' } }],
  ['a doubted session', 401, { message: 'Nein' }, { error: { message: 'Nein' } }, ['session doubted']],
  ['an expired session', 401, { Boolean: false }, { error: { message: 'Error 401. Bitte loggen Sie sich erneut ein.' } }, ['session doubted']],
  ['a server that is down', 502, '<html>', { error: { message: 'Server maintenance' } }, ['server down']],
  ['a page in place of an answer', 200, '<!doctype html>', { error: { message: undefined } }],
])('the client answers %s', async (_name, status, body, expected, events = []) => {
  answerWith(status, typeof body === 'string' ? body : JSON.stringify(body));
  expect(await outcome(client.get('/x'))).toMatchObject(expected);
  expect(told).toEqual(events);
});

test.each<[string, number, object | string, object, string[]?]>([
  ['a yes', 200, { Boolean: true, Data: 1 }, { value: { Boolean: true, Data: 1 } }],
  ['a yes with the status of a no', 400, { Boolean: true }, { error: { Boolean: true } }],
  ['a yes with the status of an expired session', 401, { Boolean: true }, { error: { Boolean: true } }],
  ['an expired session', 401, { Boolean: false }, { error: { message: 'Error 401. Bitte loggen Sie sich erneut ein.' } }, ['session expired']],
  ['nothing', 200, '', { error: { message: undefined } }],
  ['a server that is down', 502, { Boolean: false, Status: 'Wartung' }, { error: { message: 'Wartung' } }, ['server down']],
  ['a gateway with no server behind it', 502, '<html>', { error: { message: 'Server maintenance' } }, ['server down']],
  ['a page in place of an answer', 200, '<html>', { error: new SyntaxError('The answer is no JSON') }],
])('the direct style answers %s', async (_name, status, body, expected, events = []) => {
  answerWith(status, typeof body === 'string' ? body : JSON.stringify(body));
  expect(await outcome(directRequest('GET', '/x'))).toMatchObject(expected);
  expect(told).toEqual(events);
});

test.each<[string, (path: string) => Promise<unknown>]>([
  ['the client', client.get],
  ['the direct style', async (path) => (await directRequest('GET', path)).Data],
])('to %s a null is nothing, but for the terms of use', async (_name, ask) => {
  const post = { _id: 'a', sender: null, liked_users: ['anna', null], survey: [{ voters: [{ user: null }] }] };
  answerWith(200, JSON.stringify({ Boolean: true, Data: [post, null, { acknowledgeAgb: null }] }));
  expect(await ask('/x')).toStrictEqual([{ _id: 'a', liked_users: ['anna'], survey: [{ voters: [{}] }] }, { acknowledgeAgb: null }]);
});

test('what is read as a list is one, or missing', async () => {
  const member = { sent_contact_request: '', contact_list: {}, zorv: 'Berlin', beruf: 'Bäckerin', interessen: [{ _id: 'a' }] };
  const settings = { mailingNotifyOptions: { comments: { enabled: false } }, restrictions: { post: 'Nur für Mitglieder' } };
  const found = { documents: { data: [member], total: 1 }, kreise: [{ members: 12 }], settings };
  answerWith(200, JSON.stringify({ Boolean: true, Data: found }));
  expect(await client.get('/x')).toStrictEqual({
    documents: { data: [{ beruf: 'Bäckerin', interessen: [{ _id: 'a' }] }], total: 1 },
    kreise: [{ members: 12 }],
    settings,
  });

  for (const Data of ['', {}, { 0: member }]) {
    answerWith(200, JSON.stringify({ Boolean: true, Data }));
    expect((await directList('GET', '/x')).Data).toBeUndefined();
  }
});

test('an expired session that has been replaced meanwhile signs nobody out', async () => {
  storage.set('token', 'first');
  answerWith(401, '{}').mockImplementationOnce(async () => {
    storage.set('token', 'second');
    return { status: 401, text: async () => '{}' };
  });
  await outcome(directRequest('GET', '/x'));
  expect(told).toEqual([]);
});

test('each request carries the session of its moment', async () => {
  const fetched = answerWith(200, '{}');
  await client.get('/x');
  storage.set('token', 'abc');
  storage.set('userID', 'anna');
  await client.get('/x');
  const sent = fetched.mock.calls.map(([, { headers }]) => headers as Record<string, string>);
  expect(sent[0]).not.toHaveProperty('x-access-token');
  expect(sent[1]).toMatchObject({ 'x-access-token': 'abc', 'user-id': 'anna' });
});

const text = 'Connection timed out. Please try again later';
const neverAnswer = () => {
  global.fetch = ((_address: string, { signal }: RequestInit) =>
    new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(new Error('Aborted'))))) as typeof fetch;
};

test('a server that never answers is given up, with a message unless nobody asked', async () => {
  neverAnswer();
  const answers = [{}, { quiet: true }].map((options) => outcome(client.get('/x', { timeout: 5, ...options })));
  await jest.advanceTimersByTimeAsync(5);
  expect(await Promise.all(answers)).toEqual([{ error: noAnswer(text) }, { error: noAnswer(text) }]);
  expect(told).toEqual(['timed out']);

  const overtaken = outcome(client.get('/x', { timeout: 5 }));
  jest.setSystemTime(Date.now() + 60_000); // the phone lay in a pocket
  await jest.advanceTimersByTimeAsync(5);
  await overtaken;
  expect(told).toEqual(['timed out']);
});

test.each([
  ['a comment', () => addEventComment('tour', {} as never)],
  ['a letter', () => mentoringSendRequest('bert', 'Hallo', { images: [], videos: [], documents: [] })],
  ['a circle', () => createKreise({ name: 'Chor', description: '', members: [] })],
])('%s is given up late: a second try has to look first whether it has arrived', async (_name, send) => {
  neverAnswer();
  const onEnd = jest.fn();
  void outcome(send()).then(onEnd);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(onEnd).toHaveBeenCalledWith({ error: noAnswer(text) });
});

test('what a member has asked who is gone when the answer comes is told to nobody', async () => {
  storage.set('userID', 'anna');
  answerWith(200, '{"Data":"Annas"}');
  const answer = client.get('/x').catch(isLeftBehind);
  storage.set('userID', 'bert');
  expect(await answer).toBe(true);
});

test.each([
  ['the sign-in', 20000, () => directRequest('POST', '/login', { withoutSession: true })],
  ['a list of members, which could not ask again,', 60_000, () => searchRequest('name', 1)],
])('%s does not wait for ever', async (_name, patience, ask) => {
  neverAnswer();
  const answer = outcome(ask());
  await jest.advanceTimersByTimeAsync(patience);
  expect(await answer).toMatchObject({ error: { message: text } });
});

test.each([
  ['the client', () => client.get('/x')],
  ['the direct style', () => directRequest('GET', '/x')],
])('%s tells of a broken connection in the language of the member', async (_name, request) => {
  global.fetch = async () => {
    throw new TypeError('Failed to fetch');
  };
  expect(await outcome(request())).toEqual({ error: noAnswer('Bitte Internetverbindung prüfen.') });
});

test.each([
  ['https://api.example.org/api', 'https://api.example.org'],
  ['https://example.org/app/api/v4', 'https://example.org/app/v4'],
  ['http://api/apiary', 'http://api/apiary'],
])('the probe of %s goes to %s', (base, expected) => expect(besideApi(base)).toBe(expected));
