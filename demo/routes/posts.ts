/*
 * Serves the feeds, single posts, edits, pins and votes, and hands its visibility checks to other
 * modules. Each route that names a post first goes through readable, which looks it up and throws
 * a 403 when maySee says no; rights to pin, edit or delete are tested after that. Feeds select by
 * circle instead, then are paged and turned into records. Edits and pins write straight into the
 * stored post, and postRecord then builds a fresh answer from it.
 */
import type { Association } from '../data/association';
import { commentsOf } from '../data/comments';
import type { Member } from '../data/members';
import type { Post } from '../data/posts';
import { now } from '../data/time';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, post, put, remove, type Call } from '../server/router';
import { nextDate } from './events';
import { administers, belongsTo, mayRead } from './kreise';
import { lineOf } from './members';
import { addSurveyVote, addVote, listSurveyVotes, listVotes, newPolls, questionsOf, removeSurveyVote, removeVote, stillMember, surveyOf } from './polls';

/**
 * Only what the checks read of a call, so that a caller can pass just the data and the member.
 */
type Asked = Pick<Call<string, Member>, 'data' | 'me'>;

/**
 * A pin runs out by itself: as soon as now() reaches pinnedUntil the post counts as unpinned,
 * without anything being written.
 */
const isPinned = ({ pinnedUntil }: Post) => pinnedUntil !== undefined && pinnedUntil > now();
/**
 * The post_type is either 'news' or the id of a circle. Without a matching circle the result is
 * undefined, which maySee takes as a post that no circle restricts.
 */
const kreisOf = ({ kreise }: Association, { post_type }: Post) => kreise.get(post_type);

/** How many posts a guest may look back. */
const guestsSee = 15;

/**
 * Guests pass two gates: the post must be marked for them, and its circle, if there is one, must
 * be open or readable to them. An open circle alone doesn't show them a post whose showToGuests
 * isn't 'yes'.
 */
export function maySee({ data, me }: Asked, each: Post) {
  if (me.isGuest && each.showToGuests !== 'yes') return false;
  const kreis = kreisOf(data, each);
  return !kreis || mayRead(kreis, me) || (me.isGuest && kreis.privacyStatus === 'open');
}

/**
 * Builds a new object and leaves the stored post as it is. The computed fields stand after the
 * spread record, so they win over stored ones of the same name, such as the ids in liked_users.
 */
export function postRecord(asked: Asked, each: Post) {
  const { data } = asked;
  // These three are taken out of the record: pinToTop stands in for the end of the pin, and the
  // event's id gives way to its next date.
  const { pinnedUntil, movedUpAt, event, ...record } = each;
  const kreis = kreisOf(data, each);
  const happening = data.events.get(event);
  return {
    ...record,
    ...commentsOf(data, each._id),
    sender: lineOf(data, each.sender),
    liked_users: each.liked_users.map((id) => stillMember(data, id)),
    images: each.images.length > 0 ? each.images : undefined,
    pinToTop: isPinned(each),
    kreise: kreis?._id,
    kreise_name: kreis?.name,
    isEvent: Boolean(happening),
    event: happening && nextDate(asked, happening),
    questions: questionsOf(asked, each, each.sender),
    survey: surveyOf(data, each),
  };
}

/**
 * Pinning sets movedUpAt and unpinning doesn't clear it, so a post keeps the higher place after
 * its pin is over.
 */
const timeOf = ({ movedUpAt, createdAt }: Post) => movedUpAt ?? createdAt;

/** The posts of a feed, the youngest first. The main feed also holds those of the own circles, for guests of all open ones. */
function feed(asked: Asked, id: string) {
  const { data, me } = asked;
  const kreis = id === 'news' ? undefined : data.kreise.find(id);
  if (kreis && !mayRead(kreis, me)) return refuse(403, 'Die Beiträge dieses Kreises sind nur für seine Mitglieder da.');
  // Members get the circles they belong to here, not all those they may read.
  const own = data.kreise.where((each) => (me.isGuest ? each.privacyStatus === 'open' : belongsTo(each, me)));
  // A circle's feed holds that circle alone. For a member of circles a and b, the main feed takes
  // posts of 'news', 'a' and 'b'.
  const places = new Set(kreis ? [id] : ['news', ...own.map(({ _id }) => _id)]);
  // The cut comes after sorting, so guests keep the youngest posts. It also comes before the
  // routes split off the pinned ones: with 3 pinned among a guest's 15, the ordinary feed has 12.
  return data.posts
    .where(({ post_type, showToGuests }) => places.has(post_type) && (!me.isGuest || showToGuests === 'yes'))
    .sort((one, other) => (timeOf(one) < timeOf(other) ? 1 : -1))
    .slice(0, me.isGuest ? guestsSee : undefined);
}

/**
 * Pages first and builds records afterwards, so only the posts of the page are worked out, while
 * total counts the whole list.
 */
function feedPage(asked: Asked, posts: Post[], page: string | undefined, limit: string | number) {
  return { post: pageOf(posts, page, limit).map((each) => postRecord(asked, each)), total: posts.length, page: Number(page ?? 1) };
}

export function readable(asked: Asked, id: string) {
  const found = asked.data.posts.find(id);
  return maySee(asked, found) ? found : refuse(403, 'Dieser Beitrag ist nicht für dich sichtbar.');
}

export const administersPost = ({ data, me }: Asked, each: Post) => administers(kreisOf(data, each), me);

/** The post, for those who administer its circle. */
function administered(asked: Asked, id: string) {
  // Readability is tested first, so whoever can't see the post gets that refusal and not the one
  // about administrators.
  const found = readable(asked, id);
  return administersPost(asked, found) ? found : refuse(403, 'Das dürfen nur die Administratoren des Kreises.');
}

/**
 * Authors may delete their own posts. Others need the setting, the administration of the circle
 * and its DELETE_POSTS permission together; a post without a circle can therefore be deleted by
 * its author only.
 */
function mayDelete({ data, me }: Asked, each: Post) {
  const kreis = kreisOf(data, each);
  return each.sender === me._id
    || Boolean(data.settings.admin_can_delete_posts && administers(kreis, me) && kreis?.permissions.includes('DELETE_POSTS'));
}

/** What an author may change about a post that is out. */
type Edit = Pick<Post, 'content' | 'showToGuests' | 'questions' | 'images' | 'videos' | 'documents' | 'isDisabledLinkPreview'>;

export const postRoutes = [
  get('/v2/post/:feedId/:page/:limit', (call) => {
    const { feedId, page, limit } = call.params;
    // Pinned posts are left out because the route below delivers them; total counts without them
    // too.
    return feedPage(call, feed(call, feedId).filter((each) => !isPinned(each)), page, limit);
  }),
  get('/v2/post/:feedId/pinned', (call) => feedPage(call, feed(call, call.params.feedId).filter(isPinned), call.query.page, 10)),
  get('/v2/postbyid/:postId', (call) => postRecord(call, readable(call, call.params.postId))),

  put('/v2/post/:postId', (call) => {
    const found = readable(call, call.params.postId);
    if (found.sender !== call.me._id) return refuse(403, 'Nur wer den Beitrag geschrieben hat, kann ihn ändern.');
    // Kept before the assignment overwrites it, as editedAt depends on the comparison further
    // down.
    const before = found.content;
    const { content = before, showToGuests = found.showToGuests, images, videos, documents, questions, isDisabledLinkPreview } = call.sent<Edit>();
    Object.assign(found, { content, showToGuests, isDisabledLinkPreview });
    // A list that wasn't sent stays as it was, while an empty one replaces it and so removes the
    // attachments.
    Object.assign(found, { images: images ?? found.images, videos: videos ?? found.videos, documents: documents ?? found.documents });
    // A poll that is known keeps its votes.
    if (questions) found.questions = questions.flatMap((question) => found.questions.find(({ _id }) => _id === question._id) ?? newPolls([question]));
    // Only a changed text marks the post as edited; new pictures or polls don't.
    if (content !== before) found.editedAt = now();
    return postRecord(call, found);
  }),
  remove('/v2/post/:postId', (call) => {
    const found = readable(call, call.params.postId);
    if (!mayDelete(call, found)) return refuse(403, 'Diesen Beitrag darfst du nicht löschen.');
    return call.data.posts.remove(found._id);
  }),
  post('/v2/post/:postId/pin', (call) => {
    const found = administered(call, call.params.postId);
    const { type, value } = call.sent<{ type: 'date' | 'custom'; value: string }>();
    found.movedUpAt = now();
    // With 'custom' there is no end date, so the post just moves up and any earlier pin ends.
    found.pinnedUntil = type === 'date' ? value : undefined;
    return postRecord(call, found);
  }),
  post('/v2/post/:postId/unpin', (call) => {
    const found = administered(call, call.params.postId);
    found.pinnedUntil = undefined;
    return postRecord(call, found);
  }),

  post('/v2/post/:postId/add-vote-new/:questionId/:optionId', (call) => {
    const found = readable(call, call.params.postId);
    // The option's id is enough to place the vote; the questionId of the path isn't read.
    addVote(call, found, call.params.optionId);
    return postRecord(call, found);
  }),
  post('/v2/post/:postId/remove-vote-new/:optionId', (call) => {
    const found = readable(call, call.params.postId);
    removeVote(call, found, call.params.optionId);
    return postRecord(call, found);
  }),
  get('/v2/post/:postId/list-vote-new/:optionId', (call) => {
    const found = readable(call, call.params.postId);
    return listVotes(call, found, found.sender, call.params.optionId);
  }),

  post('/v2/post/:postId/add-vote/:optionId', (call) => addSurveyVote(call, readable(call, call.params.postId), call.params.optionId)),
  post('/v2/post/:postId/remove-vote/:optionId', (call) => removeSurveyVote(call, readable(call, call.params.postId), call.params.optionId)),
  get('/v2/post/:postId/list-vote/:optionId', (call) => listSurveyVotes(call, readable(call, call.params.postId), call.params.optionId)),
];
