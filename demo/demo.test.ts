/*
 * Tests the demo server from outside, over HTTP, as the app would use it. One server runs for all
 * tests, and a reset before each puts the data back, so no test depends on what another has
 * changed. Most tests sign in through tokenOf and hand the token to ask, which sends the request
 * and returns status and parsed body. Paths under /demo serve to look behind the API or to steer
 * it: mails, raw records, rules and the log of requests.
 */
import type { ResponseEnvelope } from '../src/api/ResponseEnvelope';
import { startDemo } from './startDemo';

/**
 * Set in beforeAll, so it can be used inside of tests and hooks but not while the tables of
 * test.each are built.
 */
let demo: Awaited<ReturnType<typeof startDemo>>;

beforeAll(async () => {
  // Port 0 has the system pick a free one, which is why requests start from demo.address and never
  // from a fixed port.
  demo = await startDemo({ port: 0, page: { folder: __dirname } });
});
afterAll(() => demo.stop());
// The promise is returned, so a test begins only when the reset is through.
beforeEach(() => ask('POST', '/demo/reset', {}));

/**
 * The type Answer is the caller's word; nothing checks it at run time. An empty token adds no
 * header at all, and the answer must be JSON whatever its status, or parsing it throws.
 */
async function ask<Answer = ResponseEnvelope>(method: string, path: string, body?: unknown, token = '') {
  const answer = await fetch(demo.address + path, {
    method,
    headers: { 'content-type': 'application/json', ...(token && { 'x-access-token': token }) },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return { status: answer.status, body: (await answer.json()) as Answer };
}

const signIn = async (member: string, password = 'Demo-1234') =>
  ask('POST', '/api/login', { email: `${member}@example.org`, password });
/**
 * After a failed sign-in there is no token to hand on, and ask then sends none; the test fails at
 * its own expectation, not here.
 */
const tokenOf = async (member: string) => (await signIn(member)).body.Token;

test('a session opens with the right password and ends with a dead token', async () => {
  expect(await signIn('anna', 'wrong')).toMatchObject({ status: 400, body: { Boolean: false, Status: expect.stringContaining('Passwort') } });
  expect(await signIn('anna')).toMatchObject({ status: 200, body: { Boolean: true, Data: { _id: 'anna', password: '' } } });
  expect(await ask('GET', '/api/v2/profile/me', undefined, await tokenOf('anna'))).toMatchObject({ body: { Data: { _id: 'anna' } } });
  // A dead token gives 401, whereas the wrong password above gives 400.
  expect(await ask('GET', '/api/v2/profile/me', undefined, 'dead')).toMatchObject({ status: 401, body: { Boolean: false } });
});

// Each row names the case, who asks, the request and the status expected. Rows often come in pairs
// with the same path and another member, so that the refusal can only stem from who is asking.
// Since every row starts from fresh data, the deleted post "galerie" is back for the next one.
test.each([
  ['a stranger reads a private circle', 'cem', 'GET', '/api/v2/post/vorstand/1/5', 403],
  ['a member of it does', 'anna', 'GET', '/api/v2/post/vorstand/1/5', 200],
  ['a stranger opens its post', 'cem', 'GET', '/api/v2/postbyid/intern', 403],
  ['a guest opens a post for members', 'gabi', 'GET', '/api/v2/postbyid/gaeste', 403],
  ['somebody edits the post of another', 'cem', 'PUT', '/api/v2/post/galerie', 403],
  ['somebody deletes the post of another', 'cem', 'DELETE', '/api/v2/post/galerie', 403],
  ['the author deletes it', 'bert', 'DELETE', '/api/v2/post/galerie', 200],
  ['a member pins in a circle of others', 'cem', 'POST', '/api/v2/post/umfrage/pin', 403],
  ['its administrator does', 'anna', 'POST', '/api/v2/post/umfrage/pin', 200],
  ['a guest reads comments', 'gabi', 'GET', '/api/v2/comments/lang/1/10', 403],
  ['a member deletes the comment of another', 'cem', 'DELETE', '/api/v2/post/comment/pflege?postId=umfrage', 403],
  ['an administrator does, without saying so', 'anna', 'DELETE', '/api/v2/post/comment/pflege', 403],
  ['an administrator does', 'anna', 'DELETE', '/api/v2/post/comment/pflege?postId=umfrage', 200],
  ['a guest reads of the mentoring programme', 'gabi', 'GET', '/api/mentoring/info', 403],
  ['somebody accepts the mentoring request of others', 'cem', 'PATCH', '/api/mentoring/request/luna-bert/accepted', 403],
  ['a mentee accepts the own one', 'luna', 'PATCH', '/api/mentoring/request/luna-bert/accepted', 409],
  ['the mentor does', 'bert', 'PATCH', '/api/mentoring/request/luna-bert/accepted', 200],
  ['a guest asks for a contact', 'gabi', 'POST', '/api/v2/contact/request/bert', 403],
  ['a member asks himself', 'anna', 'POST', '/api/v2/contact/request/anna', 400],
  ['he asks a contact', 'anna', 'POST', '/api/v2/contact/request/bert', 400],
  ['he asks somebody again', 'anna', 'POST', '/api/v2/contact/request/maximiliane', 400],
  ['he accepts what was never asked', 'cem', 'POST', '/api/v2/contact/add/luna', 404],
  ['somebody votes for somebody else’s like', 'cem', 'POST', '/api/v2/post/like', 403],
])('rights: %s', async (_case, member, method, path, status) => {
  // One body serves all writing requests. It matters for the like, where Cem sends Anna as the one
  // who likes. GET must go without, because fetch throws when a GET has a body.
  const body = method === 'GET' ? undefined : { post_id: 'hallo', liked_user: 'anna' };
  expect((await ask(method, path, body, await tokenOf(member))).status).toBe(status);
});

test('a guest learns of a member what writing takes, and no more', async () => {
  const { body } = await ask<{ Data: object }>('GET', '/api/v2/userprofile/anna', undefined, await tokenOf('gabi'));
  // The whole list of keys is compared, so a field added to what guests get fails here. Sorting
  // keeps the order of the keys out of it.
  expect(Object.keys(body.Data).sort()).toEqual(['_id', 'firebaseID', 'lastname', 'name', 'photo', 'zorv']);
});

test('a forgotten password is replaced through the mailed link, once', async () => {
  await ask('POST', '/api/v4/forgotpass', { email: 'bert@example.org' });
  const { body: mails } = await ask<{ link: string }[]>('GET', '/demo/mails');
  // The address stands encoded in the link, with %40 for the @. If the link looks different, token
  // is undefined and the next request fails.
  const token = mails[0]?.link.match(/change-password\/(\w+)\?email=bert%40example.org$/)?.[1];
  expect((await ask('POST', `/api/v4/checkpasstoken/${token}`, { newPassword: 'Neu-12345' })).status).toBe(200);
  // The same token is tried again with another password; the sign-in below shows that the first
  // one stayed in force.
  expect((await ask('POST', `/api/v4/checkpasstoken/${token}`, { newPassword: 'Again-123' })).status).toBe(400);
  expect((await signIn('bert', 'Neu-12345')).status).toBe(200);
});

// The last column is the expected verified: 1 for joined, 0 for waiting, undefined for refused.
// The code "demo" fits the stored "DEMO", so case does not count, and the third row sends
// verified: 1 but must get 0.
test.each([
  ['joins with the right code', { zorvelname: 'Regionalgruppe Rhein-Ruhr', logincode: 'demo', type: 'requestExisting' }, 1],
  ['is refused with a wrong one', { zorvelname: 'Regionalgruppe Rhein-Ruhr', logincode: 'FALSCH', type: 'requestExisting' }, undefined],
  ['waits without a code, whatever it says', { _id: '3', zorvelname: 'Regionalgruppe Rhein-Ruhr', type: 'requestExisting', createRequest: true, verified: 1 }, 0],
  ['waits for a new unit', { _id: '3', zorvelname: 'Radtouren', type: 'requestNew', createRequest: true }, 0],
])('a member %s', async (_case, entry, verified) => {
  const token = await tokenOf('anna');
  const { body: own } = await ask<{ Data: { zorv: object[] } }>('GET', '/api/v2/profile/me', undefined, token);
  // The profile takes the whole list of units, so the present ones are sent along with the new
  // one.
  const { body } = await ask<{ Data: { zorv: object[] }; InvalidZorvel: string[] }>('POST', '/api/v4/profile', { zorv: [...own.Data.zorv, entry] }, token);
  expect(body.InvalidZorvel).toEqual(verified === undefined ? [entry.zorvelname] : []);
  // Anna's own two units come first, so the third is the new one. Its id must have at least two
  // characters, which proves that the "3" sent along was replaced.
  const [joined] = body.Data.zorv.slice(2);
  if (verified === undefined) expect(joined).toBeUndefined();
  else expect(joined).toEqual({ _id: expect.stringMatching(/../), zorvelname: entry.zorvelname, verified, allowUnsubscribe: true });
  // A list that lacks the first of her own units is refused, in every row.
  expect((await ask('POST', '/api/v4/profile', { zorv: own.Data.zorv.slice(1) }, token)).status).toBe(400);
});

test.each([false, true])('an uploaded file comes back as it was (privately stored: %s)', async (isPrivate) => {
  const form = new FormData();
  // The bytes are chosen to trip a parser: 13, 10, 45, 45 is a line break and two hyphens, just as
  // a multipart boundary begins, and 255 is never valid in UTF-8, so reading the file as text
  // would spoil it. The name tests umlauts, a space and &.
  form.append('document', new File([new Uint8Array([0, 13, 10, 45, 45, 255])], 'Größe & Maß.pdf', { type: 'application/pdf' }));
  const token = await tokenOf('anna');
  // No content-type here: fetch sets it itself for a form, along with the boundary that the server
  // needs.
  const headers = { 'x-access-token': token ?? '' };
  const answer = await fetch(`${demo.address}/api/v4/upload/aws/document?private=${isPrivate}`, { method: 'POST', headers, body: form });
  const { url, fileName } = (await answer.json()) as { url: string; fileName: string };
  const { body } = await ask<{ Data: { url: string } }>('GET', '/api/v4/aws-info', undefined, token);
  // A private upload answers with a path below the address from aws-info, a public one with the
  // full address.
  const file = await fetch(isPrivate ? `${body.Data.url}/${url}` : url);
  expect([fileName, file.headers.get('content-type')]).toEqual(['Größe & Maß.pdf', 'application/pdf']);
  expect([...new Uint8Array(await file.arrayBuffer())]).toEqual([0, 13, 10, 45, 45, 255]);
});

test('a document is found by its name, whatever is in it, and counts who opens it', async () => {
  const { body } = await ask<{ path: string }>('GET', '/demo/data/documents/lageplan');
  // Encoded piece by piece, so that the slashes between the folders stay slashes.
  const file = await fetch(`${demo.address}/files/${body.path.split('/').map(encodeURIComponent).join('/')}`);
  expect(file.headers.get('content-type')).toBe('image/webp');
  await ask('PUT', '/api/v4/documents/lageplan/seen', undefined, await tokenOf('bert'));
  expect(await ask('GET', '/demo/data/documents/lageplan')).toMatchObject({ body: { seen: 1, downloaded: 0 } });
});

test('rules refuse, delay and silence the next requests', async () => {
  // With times: 1 the rule is used up by the next request, so the later call of the same path gets
  // 200.
  await ask('POST', '/demo/rules', { path: '/api/config', status: 502, body: { message: 'down' }, times: 1 });
  expect(await ask('GET', '/api/config')).toEqual({ status: 502, body: { message: 'down' } });

  // Also shows that the method may be in small letters and that * stands for the rest of the path.
  await ask('POST', '/demo/rules', { method: 'get', path: '/api/*', delay: 150, times: 1 });
  const start = Date.now();
  expect((await ask('GET', '/api/config')).status).toBe(200);
  // One millisecond of slack, as timers and Date.now round differently.
  expect(Date.now() - start).toBeGreaterThanOrEqual(149);

  await ask('POST', '/demo/rules', { path: '/admin/login', silent: true });
  // A silent rule never answers, so the request ends only by its own timeout of 100 ms.
  await expect(fetch(`${demo.address}/admin/login`, { signal: AbortSignal.timeout(100) })).rejects.toThrow();
  // This rule had no times and would go on silencing the path.
  await ask('DELETE', '/demo/rules');
  expect((await ask('GET', '/admin/login')).status).toBe(200);

  const { body: arrived } = await ask<object[]>('GET', '/demo/requests');
  // The lengths must match too: four entries mean that calls under /demo are not logged and that
  // the log began empty.
  expect(arrived).toMatchObject([{ path: '/api/config', status: 502 }, { status: 200 }, { path: '/admin/login' }, { status: 200 }]);
  expect(arrived[2]).not.toHaveProperty('status');
});

test('a reset puts the data back and takes settings', async () => {
  await ask('PATCH', '/demo/data/members/anna', { name: 'Annabel' });
  await ask('POST', '/demo/data/posts', { _id: 'new', content: 'Neu' });
  const feed = await ask('GET', '/api/v2/post/news/1/1', undefined, await tokenOf('anna'));
  // The new post names no sender and is given to Anna, whose changed name shows at once.
  expect(feed).toMatchObject({ body: { Data: { post: [{ _id: 'new', sender: { name: 'Annabel' } }] } } });

  await ask('POST', '/demo/reset', { settings: { log_in_description: 'Willkommen' } });
  expect(await ask('GET', '/demo/data/members/anna')).toMatchObject({ body: { name: 'Anna' } });
  expect((await ask('GET', '/demo/data/posts/new')).status).toBe(404);
  expect(await ask('GET', '/api/config')).toMatchObject({ body: { Data: { log_in_description: 'Willkommen' } } });
});
