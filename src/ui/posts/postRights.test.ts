import { postRights } from './postRights';

const author = { _id: 'anna' };
const admin = { _id: 'bert', kreiseAdmin: [{ kreise: 'k' }] };
const adminElsewhere = { _id: 'cem', kreiseAdmin: [{ kreise: 'other' }] };
const post = { _id: '1', sender: author, post_type: 'k' };
const mayDelete = { permissions: { DELETE_POSTS: true } } as const;

test.each([
  ['the author', author, false, undefined, 'menu delete guests'],
  ['an administrator', admin, false, undefined, 'menu pin'],
  ['an administrator where they may delete', admin, true, undefined, 'menu delete pin'],
  ['an administrator without that right', admin, true, { permissions: {} }, 'menu pin'],
  ['an administrator with that right', admin, true, mayDelete, 'menu delete pin'],
  ['the administrator of another circle', adminElsewhere, true, undefined, ''],
  ['nobody yet', null, true, undefined, ''],
])('%s', (_name, user, admin_can_delete_posts, granted, expected) => {
  const rights = postRights({ post, user, admin_can_delete_posts, granted });
  const found = [rights.showMenu && 'menu', rights.allowDelete && 'delete', rights.allowPin && 'pin', rights.allowChangeGuestVisibility && 'guests'];
  expect(found.filter(Boolean).join(' ')).toBe(expected);
});
