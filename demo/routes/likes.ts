/*
 * Lets a member like or unlike a post and lists who liked it. Both writes demand that the user
 * named in the body is the caller, fetch the post through readable, replace its liked_users and
 * answer with the record built from the changed post.
 */
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, post } from '../server/router';
import { lineOf } from './members';
import { postRecord, readable } from './posts';

interface Like {
  post_id: string;
  liked_user: string;
  unliked_user: string;
}

const ownName = 'Gefällt mir gibt jeder nur für sich selbst.';

export const likeRoutes = [
  post('/v2/post/like', (call) => {
    const { post_id = '', liked_user } = call.sent<Like>();
    if (liked_user !== call.me._id) return refuse(403, ownName);
    const found = readable(call, post_id);
    // The Set keeps an id once, so a repeated like changes nothing: [a, b] plus b stays [a, b].
    found.liked_users = [...new Set([...found.liked_users, liked_user])];
    return postRecord(call, found);
  }),
  post('/v2/post/unlike', (call) => {
    const { post_id = '', unliked_user } = call.sent<Like>();
    if (unliked_user !== call.me._id) return refuse(403, ownName);
    const found = readable(call, post_id);
    found.liked_users = found.liked_users.filter((id) => id !== unliked_user);
    return postRecord(call, found);
  }),
  get('/v2/likes/post/:postId/:page/:limit', (call) => {
    if (call.me.isGuest) return refuse(403, 'Wer einen Beitrag mag, sehen nur Mitglieder.');
    const { liked_users } = readable(call, call.params.postId);
    const { page, limit } = call.params;
    // The total counts the whole list and not the page, so it stays the same from page to page.
    return { data: pageOf(liked_users, page, limit).map((id) => lineOf(call.data, id)), total: liked_users.length };
  }),
];
