/*
 * Serves comments on posts and on events from one shared store, told apart by commentableId and
 * event. Handlers that work on a single post or event comment fetch it through onPost or onEvent,
 * which also turn guests away, and answer with commentRecord or eventCommentRecord. Replies are
 * comments too, linked to their parent by commentedEntityId. The checks rely on refuse ending the
 * request, since callers such as discussed ignore what it returns, so they have to run before
 * anything is changed.
 */
import type { CommentNotificationType } from '../../src/api/comments';
import type { Comment } from '../data/comments';
import type { Event } from '../data/events';
import type { Member } from '../data/members';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, post, put, remove, type Call } from '../server/router';
import { registered } from './eventEditing';
import { lineOf } from './members';
import { addSurveyVote, addVote, listSurveyVotes, listVotes, newPolls, questionsOf, removeSurveyVote, removeVote, stillMember, surveyOf } from './polls';
import { administersPost, readable } from './posts';

type Asked = Pick<Call<string, Member>, 'data' | 'me'>;

/**
 * A comment flagged hasBareCommenter answers with the plain id, the others with what lineOf finds
 * for it.
 */
const commenterOf = ({ data }: Asked, { commenter, hasBareCommenter }: Comment) => (hasBareCommenter ? commenter : lineOf(data, commenter));

function commentRecord(asked: Asked, each: Comment) {
  const { data } = asked;
  // The two fields named here stay out of the answer, and the other stored ones pass through the
  // spread. A field added to Comment therefore reaches the client unless it is taken out here.
  const { hasBareCommenter, event, ...record } = each;
  return {
    ...record,
    commenter: commenterOf(asked, each),
    liked_users: each.liked_users.map((id) => stillMember(data, id)),
    replyCount: data.comments.where(({ commentedEntityId }) => commentedEntityId === each._id).length,
    questions: questionsOf(asked, each, each.commenter),
    survey: surveyOf(data, each),
  };
}

function eventCommentRecord(asked: Asked, each: Comment) {
  // Unlike commentRecord, this picks the fields to pass on, so a new one stays out of event
  // answers until it is named here.
  const { _id, content, time, images, videos, documents } = each;
  const liked_users = each.liked_users.map((id) => lineOf(asked.data, id));
  return { _id, content, time, images, videos, documents, liked_users, commenter: commenterOf(asked, each) };
}

const refuseGuests = ({ isGuest }: Member) => (isGuest ? refuse(403, 'Kommentare sind nur für Mitglieder einsehbar.') : undefined);

function announce({ data, me, origin }: Pick<Call<string, Member>, 'data' | 'me' | 'origin'>, { _id, title }: Event, text: string, listeners: string[]) {
  // Organizers may also be registered, and the Set spares them a second mail. With anna and bert
  // organizing, bert and cem registered and anna writing, one mail each goes to bert and cem.
  for (const id of new Set(listeners)) {
    const to = data.members.get(id)?.email;
    if (to && id !== me._id) data.mails.add({ to, subject: `Kommentar: ${title}`, text, link: `${origin}/calendar/${_id}` });
  }
}

/** The post whose comments are asked for: they are for members who may read it. */
function discussed(asked: Asked, postId: string) {
  refuseGuests(asked.me);
  return readable(asked, postId);
}

function onPost(asked: Asked, commentId: string) {
  // The comment comes first because it alone tells which post it belongs to; whoever may not read
  // that post can't reach its comments either.
  const found = asked.data.comments.find(commentId);
  discussed(asked, found.commentableId ?? '');
  return found;
}

/** Authors delete their own, and whoever administers the post's circle all the others. */
function deletable(asked: Asked, commentId: string, asAdmin: boolean) {
  const found = onPost(asked, commentId);
  // Authors pass at once. For others asAdmin must be set as well: the plain delete route sets it
  // only when the query carries a postId, the comment-reply route always does.
  const mayDelete = found.commenter === asked.me._id || (asAdmin && administersPost(asked, readable(asked, found.commentableId ?? '')));
  return mayDelete ? found : refuse(403, 'Diesen Kommentar darfst du nicht löschen.');
}

function onEvent(asked: Asked, commentId: string) {
  refuseGuests(asked.me);
  const found = asked.data.comments.find(commentId);
  // The result goes unused: the lookup stands here as a check on the event, and the comment is
  // what callers get.
  asked.data.events.find(found.event ?? '');
  return found;
}

/**
 * Sorts the given array in place and returns that same array. Times are compared with <, so their
 * stored form has to order chronologically.
 */
const youngestFirst = (comments: Comment[]) => comments.sort((one, other) => (one.time < other.time ? 1 : -1));

/**
 * The client names the acting member in the body. That id has to equal the caller's own, and a
 * missing one is refused as well.
 */
const inOwnName = ({ me }: Asked, id: string | undefined) => (id === me._id ? id : refuse(403, 'Jeder schreibt und stimmt nur für sich selbst.'));

function removeWithAnswers({ data }: Asked, { _id }: Comment) {
  // Answers go before their parent, so none is left pointing to a comment that is gone. The
  // parent's removal supplies the result.
  for (const answer of data.comments.where(({ commentedEntityId }) => commentedEntityId === _id)) data.comments.remove(answer._id);
  return data.comments.remove(_id);
}

/**
 * The body names the post as post_id, which the handler stores as commentableId.
 */
interface NewComment extends Comment {
  post_id: string;
}

const like = (comment: Comment, id: string) => {
  // The Set keeps a repeated like from counting twice: anna liking ['anna'] leaves ['anna'], and
  // cem then makes it ['anna', 'cem'].
  comment.liked_users = [...new Set([...comment.liked_users, id])];
};
const unlike = (comment: Comment, id: string) => {
  // Taking back a like that was never given leaves the list as it was.
  comment.liked_users = comment.liked_users.filter((liker) => liker !== id);
};

/**
 * The total covers all likers, not just the page, so the client can tell whether more pages
 * follow.
 */
const likersPage = ({ data }: Asked, { liked_users }: Comment, page: string, limit: string) => ({
  data: pageOf(liked_users, page, limit).map((id) => lineOf(data, id)),
  total: liked_users.length,
});

export const commentRoutes = [
  get('/v2/comments/:postId/:page/:limit', (call) => {
    const { postId, page, limit } = call.params;
    discussed(call, postId);
    const all = call.data.comments.where(({ commentableId }) => commentableId === postId);
    // Replies carry the post's commentableId too and have to be filtered out, or they would show
    // up as comments of their own.
    const own = youngestFirst(all.filter(({ commentedEntityId }) => !commentedEntityId));
    // Three comments with two replies between them give a total of 3, which paging needs, and a
    // commentsAndRepliesCount of 5.
    return { data: pageOf(own, page, limit).map((each) => commentRecord(call, each)), total: own.length, commentsAndRepliesCount: all.length };
  }),
  get('/v2/comments/:commentId/replies/:page/:limit', (call) => {
    const { commentId, page, limit } = call.params;
    onPost(call, commentId);
    const replies = youngestFirst(call.data.comments.where(({ commentedEntityId }) => commentedEntityId === commentId));
    return { data: pageOf(replies, page, limit).map((each) => commentRecord(call, each)), total: replies.length };
  }),
  post('/v2/post/comment', (call) => {
    const { post_id = '', commenter, commentedEntityId, content = '', questions, images = [], videos = [], documents = [] } = call.sent<NewComment>();
    const { sender } = discussed(call, post_id);
    // For a reply, the comment being answered must exist on a post the caller may read; this runs
    // before anything is stored.
    if (commentedEntityId) onPost(call, commentedEntityId);
    const written = { commenter: inOwnName(call, commenter), content, questions: newPolls(questions), images, videos, documents };
    const comment = call.data.comments.add({ ...written, commentableId: post_id, commentedEntityId });
    // Whoever comments on their own post gets no notification about it.
    if (sender !== call.me._id) call.data.notifications.add({ receiver: sender, type: 'comment', entity: post_id });
    return commentRecord(call, comment);
  }),
  remove('/v2/post/comment/:commentId', (call) => removeWithAnswers(call, deletable(call, call.params.commentId, call.query.postId !== undefined))),
  remove('/v2/post/:postId/comment-reply/:commentId', (call) => removeWithAnswers(call, deletable(call, call.params.commentId, true))),

  post('/v2/post/comment/:commentId/vote-new/:questionId/:optionId', (call) => {
    const found = onPost(call, call.params.commentId);
    addVote(call, found, call.params.optionId);
    return commentRecord(call, found);
  }),
  remove('/v2/post/comment/:commentId/vote-new/:optionId', (call) => {
    const found = onPost(call, call.params.commentId);
    removeVote(call, found, call.params.optionId);
    return commentRecord(call, found);
  }),
  get('/v2/post/comment/:commentId/list-vote-new/:optionId', (call) => {
    const found = onPost(call, call.params.commentId);
    return listVotes(call, found, found.commenter, call.params.optionId);
  }),
  post('/v2/post/comment/:commentId/vote/:optionId', (call) => addSurveyVote(call, onPost(call, call.params.commentId), call.params.optionId)),
  remove('/v2/post/comment/:commentId/vote/:optionId', (call) => removeSurveyVote(call, onPost(call, call.params.commentId), call.params.optionId)),
  get('/v2/post/comment/:commentId/list-vote/:optionId', (call) => listSurveyVotes(call, onPost(call, call.params.commentId), call.params.optionId)),

  post('/v2/post/comment/like', (call) => {
    const { comment_id = '', liked_user } = call.sent<{ comment_id: string; liked_user: string }>();
    const found = onPost(call, comment_id);
    // inOwnName is evaluated before like is entered, so a foreign id is refused while the list is
    // still unchanged.
    like(found, inOwnName(call, liked_user));
    return commentRecord(call, found);
  }),
  post('/v2/post/comment/unlike', (call) => {
    const { comment_id = '', unliked_user } = call.sent<{ comment_id: string; unliked_user: string }>();
    const found = onPost(call, comment_id);
    unlike(found, inOwnName(call, unliked_user));
    return commentRecord(call, found);
  }),
  get('/v2/likes/comment/:commentId/:page/:limit', (call) => likersPage(call, onPost(call, call.params.commentId), call.params.page, call.params.limit)),

  get('/events/:eventId/comments/:page/:limit', (call) => {
    const { eventId, page, limit } = call.params;
    call.data.events.find(eventId);
    // Guests get an empty list with a total of 0 here instead of a refusal, so the event page can
    // still load its comments.
    const all = call.me.isGuest ? [] : youngestFirst(call.data.comments.where(({ event }) => event === eventId));
    return { data: pageOf(all, page, limit).map((each) => eventCommentRecord(call, each)), total: all.length };
  }),
  post('/events/:eventId/comment', (call) => {
    refuseGuests(call.me);
    const { commenter, content = '', images = [], videos = [], documents = [], notificationType } = call.sent<Comment & { notificationType: CommentNotificationType }>();
    const event = call.data.events.find(call.params.eventId);
    const comment = call.data.comments.add({ commenter: inOwnName(call, commenter), content, images, videos, documents, event: event._id });
    // With 'all', registered members are told along with the organizers; any other value, or none,
    // reaches the organizers alone.
    announce(call, event, content, notificationType === 'all' ? [...event.organizers, ...registered(event)] : event.organizers);
    return eventCommentRecord(call, comment);
  }),
  remove('/events/:eventId/comment/:commentId', (call) => {
    const found = onEvent(call, call.params.commentId);
    // Only the author may delete here; unlike under posts, there is no exception for
    // administrators.
    if (found.commenter !== call.me._id) return refuse(403, 'Diesen Kommentar darfst du nicht löschen.');
    return call.data.comments.remove(found._id);
  }),
  put('/events/:eventId/comment/:commentId/add-like', (call) => {
    const found = onEvent(call, call.params.commentId);
    like(found, inOwnName(call, call.sent<{ me: string }>().me));
    return eventCommentRecord(call, found);
  }),
  put('/events/:eventId/comment/:commentId/remove-like', (call) => {
    const found = onEvent(call, call.params.commentId);
    unlike(found, inOwnName(call, call.sent<{ me: string }>().me));
    return eventCommentRecord(call, found);
  }),
  get('/events/comment/:commentId/liked-users/:page/:limit', (call) =>
    likersPage(call, onEvent(call, call.params.commentId), call.params.page, call.params.limit)),
];
