import { decodePart } from '@/api/address';
import { PUSH_TYPE, readPushValue } from '@/api/notifications';
import type { Destination } from '@/navigation/Routes';
import type { PushNotificationData } from '@/platform/device/push';
import { isMe } from '@/state/session/me';

type Place = Destination | undefined;

/** Without an id there is no such place. */
const placeOf = (lead: (id: string) => Place) => (id: string) => (id ? lead(id) : undefined);

const post = placeOf((postId) => ['Comments', { postId }]);
const event = placeOf((_id) => ['Calendar', { screen: 'Event', params: { event: { _id } } }]);
/** There is no dialog with oneself: each message would stand in it twice. */
const dialog = placeOf((userId) => (isMe(userId) ? undefined : ['DialogPanel', { userId }]));
const member = placeOf((userId) => ['Details', { screen: 'Details', params: { userId } }]);
const circle = placeOf((kreiseId) => ['KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId } }]);

const after = (mark: string, link: string) => (link.includes(mark) ? link.slice(link.indexOf(mark) + mark.length) : undefined);

interface LinkParts {
  id: string;
  /** The address of a document, still encoded. */
  target?: string;
}

const placesOfLinks = new Map<string, (parts: LinkParts) => Place>([
  ['posts-details', ({ id }) => post(id)],
  ['calendar', ({ id }) => event(id) ?? ['Calendar', { screen: 'CalendarScreen' }]],
  ['requests', () => ['Requests']],
  ['dialogs', ({ id }) => dialog(id)],
  ['change-password', ({ id, target = '' }) => ['ChangePasswordScreen', { token: id, email: decodePart(target) }]],
  ['documents', ({ target }) => ['Documents', target ? { preopenedUri: target } : undefined]],
  ['profile-details', ({ id }) => member(id)],
]);

/** Where a link in a mail or on a page leads. The first word that names a place counts. */
export function placeOfLink(link: string, isSignedIn: boolean): Place {
  const parts = link.split('/');
  const found = parts.findIndex((part) => placesOfLinks.has(part));
  const id = found < 0 ? '' : decodePart(parts[found + 1]?.split('?')[0] ?? '');
  const redirect = after('redirect=', link);
  const target = after('email=', link) ?? redirect;
  if (redirect !== undefined && !isSignedIn) return ['SignIn', { redirectTo: target }];
  const word = redirect === undefined ? parts[found] : 'documents';
  return placesOfLinks.get(word ?? '')?.({ id, target });
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

const placesOfPushes = new Map<unknown, (data: PushNotificationData) => Place>([
  [PUSH_TYPE.CONTACT_REQUEST, () => ['Requests']],
  [PUSH_TYPE.POST, ({ id }) => post(textOf(id))],
  [PUSH_TYPE.COMMENT, ({ postId }) => post(textOf(readPushValue(postId)))],
  [PUSH_TYPE.EVENT, ({ id }) => event(textOf(id))],
  [PUSH_TYPE.MESSAGE, ({ params }) => dialog(textOf(readPushValue<{ userID?: unknown }>(params)?.userID))],
  [PUSH_TYPE.KREISE, ({ id }) => circle(textOf(id))],
]);

export const placeOfPush = (data: PushNotificationData): Place => placesOfPushes.get(data.type)?.(data);
