import type { KreisNotificationKey } from '../../src/api/kreise';
import type { Association } from '../data/association';
import type { Kreis } from '../data/kreise';
import type { Member } from '../data/members';
import { envelope, refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, patch, post, put, remove, type Call } from '../server/router';
import { lineOf } from './members';

export const belongsTo = ({ members }: Kreis, { _id }: Member) => members.includes(_id);
export const administers = (kreis: Kreis | undefined, { _id }: Member) => Boolean(kreis?.admins.includes(_id));

/** Who reads its posts: of an open circle every member, else those who belong to it. */
export const mayRead = (kreis: Kreis, me: Member) => belongsTo(kreis, me) || (kreis.privacyStatus === 'open' && !me.isGuest);

/** Of a private circle only those who belong to it learn that it is there. */
const knows = (kreis: Kreis, me: Member) => !me.isGuest && (kreis.privacyStatus !== 'private' || belongsTo(kreis, me));

export /** An open circle takes posts from every member. */
const mayPost = (kreis: Kreis, me: Member) =>
  (belongsTo(kreis, me) || (kreis.privacyStatus === 'open' && !me.isGuest)) && (!kreis.onlyAdminsPost || administers(kreis, me));

function lastPost(data: Association, kreis: Kreis) {
  const [newest] = data.posts.where(({ post_type }) => post_type === kreis._id).sort((one, other) => (one.createdAt < other.createdAt ? 1 : -1));
  return newest && { content: newest.content, time: newest.createdAt, sender: lineOf(data, newest.sender) };
}

function kreisRecord(data: Association, me: Member, kreis: Kreis) {
  const { members, admins, permissions, ...record } = kreis;
  return {
    ...record,
    id: kreis._id,
    sm_num: members.length,
    is_subscribed: belongsTo(kreis, me),
    is_private: kreis.privacyStatus !== 'open',
    request: belongsTo(kreis, me) ? undefined : data.kreiseRequests.where(({ target, sender }) => target === kreis._id && sender === me._id)[0]?._id,
    admins: admins.map((id) => lineOf(data, id)),
    last_post: mayRead(kreis, me) ? lastPost(data, kreis) : undefined,
  };
}

const matches = (text = '') => ({ name, description = '' }: Kreis) => `${name} ${description}`.toLowerCase().includes(text.trim().toLowerCase());

const known = ({ data, me }: Pick<Call<string, Member>, 'data' | 'me'>, id: string) => {
  const kreis = data.kreise.find(id);
  return knows(kreis, me) ? kreis : refuse(403, 'Dieser Kreis ist nur für seine Mitglieder da.');
};

export const kreiseRoutes = [
  get('/v2/kreisebyid/:kreiseId', ({ data, me, params }) => kreisRecord(data, me, known({ data, me }, params.kreiseId))),
  /** The own circles. */
  get('/v3/kreise/:userId', ({ data, me, query }) => {
    const own = data.kreise.where((kreis) => belongsTo(kreis, me)).filter(matches(query.query));
    const page = query.event ? own : pageOf(own, query.page, query.limit);
    const records = page.map((kreis) => ({ ...kreisRecord(data, me, kreis), isPostAllowed: query.event ? mayPost(kreis, me) : undefined }));
    return envelope({ Data: records, Total: own.length });
  }),
  /** The others, from the first one wanted. */
  get('/v3/kreise/:skip/:limit', ({ data, me, params, query }) => {
    const others = data.kreise.where((kreis) => knows(kreis, me) && !belongsTo(kreis, me)).filter(matches(query.name));
    const start = Number(params.skip);
    const page = others.slice(start, start + Number(params.limit));
    return envelope({ Data: page.map((kreis) => kreisRecord(data, me, kreis)), Total: others.length });
  }),
  get('/v2/kreise/newsfeed-list', ({ data, me }) => ({
    data: data.kreise.where((kreis) => belongsTo(kreis, me) && mayPost(kreis, me)).map(({ _id, name }) => ({ _id, name, isTicked: false })),
  })),
  get('/v2/kreise/:kreiseId/admin/:adminId/permissions', ({ data, me, params }) => {
    const kreis = known({ data, me }, params.kreiseId);
    return { permissions: kreis.admins.includes(params.adminId) ? kreis.permissions : [] };
  }),

  post('/v2/kreise/subscribe', ({ data, me, sent }) => {
    const { name, userid, is_subscribed } = sent<{ name: string; userid: string; is_subscribed: boolean }>();
    const kreis = byName(data, name);
    if (userid !== me._id || me.isGuest) return refuse(403, 'Das kann nur jeder für sich selbst.');
    if (is_subscribed) {
      if (kreis.privacyStatus !== 'open') return refuse(403, 'In diesen Kreis lassen dich nur seine Administratoren.');
      join(kreis, me._id);
    } else {
      const isOfOwnUnit = me.zorv?.some(({ zorvelname }) => zorvelname && zorvelname === kreis.zorvelname);
      if (!kreis.allowUnsubscribe || isOfOwnUnit) return refuse(403, 'Diesen Kreis kannst du nicht verlassen.');
      leave(kreis, me._id);
    }
    return kreisRecord(data, me, kreis);
  }),
  get('/v2/kreise/subscribers/:name/:page/:limit', ({ data, me, params }) => {
    const kreis = byName(data, params.name);
    if (!mayRead(kreis, me)) return refuse(403, 'Die Mitglieder sieht nur, wer dazugehört.');
    const members = kreis.members.flatMap((id) => lineOf(data, id) ?? []);
    return { data: pageOf(members, params.page, params.limit).map((id) => ({ id })), total: members.length };
  }),
  post('/v2/kreise', ({ data, me, sent }) => {
    const { name = '', description, members = [] } = sent<Kreis>();
    if (me.isGuest) return refuse(403, 'Kreise gründen nur Mitglieder.');
    checkName(data, name);
    return data.kreise.add({ name, description, privacyStatus: 'private', members: [...new Set([me._id, ...members])], admins: [me._id], creator: me._id });
  }),
  put('/v2/kreise/:kreiseId', ({ data, me, params, sent }) => {
    const kreis = administered({ data, me }, params.kreiseId);
    const { name = kreis.name, description = kreis.description, photo = kreis.photo } = sent<Kreis>();
    checkName(data, name, kreis);
    return kreisRecord(data, me, Object.assign(kreis, { name, description, photo }));
  }),
  remove('/v2/kreise/:kreiseId', ({ data, me, params }) => {
    const kreis = data.kreise.find(params.kreiseId);
    if (kreis.creator !== me._id) return refuse(403, 'Das darf nur, wer den Kreis gegründet hat.');
    if (kreis.members.some((id) => id !== me._id)) return refuse(409, 'In diesem Kreis sind noch andere.');
    for (const { _id } of data.posts.where(({ post_type }) => post_type === kreis._id)) data.posts.remove(_id);
    data.kreise.remove(kreis._id);
    return 'OK';
  }),
  post('/v2/kreise/:kreiseId/members/:userId', ({ data, me, params }) => join(administered({ data, me }, params.kreiseId), data.members.find(params.userId)._id)),
  remove('/v2/kreise/:kreiseId/members/:userId', ({ data, me, params }) => leave(administered({ data, me }, params.kreiseId), params.userId)),
  post('/v2/kreise/:kreiseId/admin/:userId', ({ data, me, params }) => {
    const kreis = administered({ data, me }, params.kreiseId);
    join(kreis, data.members.find(params.userId)._id);
    if (!kreis.admins.includes(params.userId)) kreis.admins = [params.userId, ...kreis.admins];
    return 'OK';
  }),
  remove('/v2/kreise/:kreiseId/admin/:userId', ({ data, me, params }) => {
    const kreis = administered({ data, me }, params.kreiseId);
    if (kreis.creator === params.userId) return refuse(403, 'Wer den Kreis gegründet hat, bleibt.');
    kreis.admins = kreis.admins.filter((id) => id !== params.userId);
    return 'OK';
  }),
  post('/request/kreise', ({ data, me, sent }) => {
    const kreis = data.kreise.find(sent<{ targetId: string }>().targetId ?? '');
    if (kreis.privacyStatus !== 'request' || belongsTo(kreis, me)) return refuse(400, 'Hier muss niemand anfragen.');
    const { _id, target } = data.kreiseRequests.add({ target: kreis._id, sender: me._id });
    return { _id, target };
  }),
  patch('/v2/profile/kreiseSettings', ({ me, sent }) => {
    const { period = 0, kreiseId = '', key = 'push', type } = sent<{ period: number; kreiseId: string; key: KreisNotificationKey; type?: string }>();
    const end = new Date();
    end.setMonth(end.getMonth() + period);
    me.kreiseSettings = { ...me.kreiseSettings, [kreiseId]: { ...me.kreiseSettings?.[kreiseId], [key]: period ? end.toISOString() : type } };
    return 'OK';
  }),
];

function byName({ kreise }: Association, wanted: string | undefined) {
  const [kreis] = kreise.where(({ name }) => name === wanted);
  return kreis ?? refuse(404, 'Diesen Kreis gibt es nicht mehr.');
}

/** Two calls know a circle by its name alone. */
function checkName({ kreise }: Association, name: string, own?: Kreis) {
  if (!name.trim()) refuse(400, 'Der Name fehlt.');
  if (kreise.where((kreis) => kreis.name === name && kreis !== own).length > 0) refuse(409, 'So heißt schon ein anderer Kreis.');
}

function administered({ data, me }: Pick<Call<string, Member>, 'data' | 'me'>, id: string) {
  const kreis = data.kreise.find(id);
  return administers(kreis, me) ? kreis : refuse(403, 'Das dürfen nur die Administratoren des Kreises.');
}

function join(kreis: Kreis, id: string) {
  if (!kreis.members.includes(id)) kreis.members = [id, ...kreis.members];
  return 'OK';
}

function leave(kreis: Kreis, id: string) {
  if (kreis.creator === id && kreis.privacyStatus === 'private') refuse(403, 'Wer den Kreis gegründet hat, bleibt.');
  kreis.members = kreis.members.filter((each) => each !== id);
  kreis.admins = kreis.admins.filter((each) => each !== id);
  return 'OK';
}
