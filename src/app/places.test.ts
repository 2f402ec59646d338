import { storage } from '@/platform/storage/storage';
import { placeOfLink, placeOfPush } from './places';

beforeAll(() => storage.set('userID', 'cem'));

const event = (_id: string) => ['Calendar', { screen: 'Event', params: { event: { _id } } }];

test.each<[link: string, signedIn: unknown, signedOut?: unknown]>([
  ['https://app.example.org/posts-details/p%2F1', ['Comments', { postId: 'p/1' }]],
  ['plemora://posts-details/50%', ['Comments', { postId: '50%' }]],
  ['plemora://calendar/e1?from=mail', event('e1')],
  ['plemora://calendar', ['Calendar', { screen: 'CalendarScreen' }]],
  ['plemora://mentoring/requests', ['Requests']],
  ['plemora://dialogs/anna/posts-details/1', ['DialogPanel', { userId: 'anna' }]],
  ['plemora://profile-details/anna', ['Details', { screen: 'Details', params: { userId: 'anna' } }]],
  ['https://app.example.org/change-password/t%2B1?email=a+b%40example.org', ['ChangePasswordScreen', { token: 't+1', email: 'a+b@example.org' }]],
  ['https://app.example.org/?redirect=https%3A%2F%2Fx%2Fcalendar%2F1', ['Documents', { preopenedUri: 'https%3A%2F%2Fx%2Fcalendar%2F1' }], ['SignIn', { redirectTo: 'https%3A%2F%2Fx%2Fcalendar%2F1' }]],
  ['plemora://x?redirect=r&email=e', ['Documents', { preopenedUri: 'e' }], ['SignIn', { redirectTo: 'e' }]],
  ['plemora://posts-details', undefined],
  ['plemora://posts-details/', undefined],
  ['plemora://dialogs/?x=1', undefined],
  ['plemora://dialogs/cem', undefined],
  ['plemora://calendar?x=1', undefined],
  ['http://127.0.0.1:4270/', undefined],
])('%s', (link, signedIn, signedOut = signedIn) => {
  expect([placeOfLink(link, true), placeOfLink(link, false)]).toEqual([signedIn, signedOut]);
});

test.each<[data: Record<string, unknown>, place: unknown]>([
  [{ type: 'contact-request' }, ['Requests']],
  [{ type: 'new-post', id: 'p1' }, ['Comments', { postId: 'p1' }]],
  [{ type: 'new-post' }, undefined],
  [{ type: 'comment', postId: '"p1"' }, ['Comments', { postId: 'p1' }]],
  [{ type: 'comment', postId: 'p1' }, undefined],
  [{ type: 'comment' }, undefined],
  [{ type: 'new-event', id: 'e1' }, event('e1')],
  [{ type: 'message', params: '{"userID":"anna","uid":"u"}' }, ['DialogPanel', { userId: 'anna' }]],
  [{ type: 'message', params: 'null' }, undefined],
  [{ type: 'message', params: '{' }, undefined],
  [{ type: 'kreise', id: 'k1' }, ['KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId: 'k1' } }]],
  [{ type: 'postLike', id: 'p1' }, undefined],
  [{}, undefined],
])('the push %j', (data, place) => expect(placeOfPush(data)).toEqual(place));
