import type { Association } from '../data/association';
import type { Kreis } from '../data/kreise';
import type { Member } from '../data/members';
import { envelope, refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, type Call } from '../server/router';
import { lineOf } from './members';

export const belongsTo = ({ members }: Kreis, { _id }: Member) => members.includes(_id);
export const administers = (kreis: Kreis | undefined, { _id }: Member) => Boolean(kreis?.admins.includes(_id));

/** Who reads its posts: of an open circle every member, else those who belong to it. */
export const mayRead = (kreis: Kreis, me: Member) => belongsTo(kreis, me) || (kreis.privacyStatus === 'open' && !me.isGuest);

/** Of a private circle only those who belong to it learn that it is there. */
const knows = (kreis: Kreis, me: Member) => !me.isGuest && (kreis.privacyStatus !== 'private' || belongsTo(kreis, me));

export const mayPost = (kreis: Kreis, me: Member) => belongsTo(kreis, me) && (!kreis.onlyAdminsPost || administers(kreis, me));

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
    return envelope({ Data: page.map((kreis) => kreisRecord(data, me, kreis)), Total: own.length });
  }),
  /** The others, from the first one wanted. */
  get('/v3/kreise/:skip/:limit', ({ data, me, params, query }) => {
    const others = data.kreise.where((kreis) => knows(kreis, me) && !belongsTo(kreis, me)).filter(matches(query.name));
    const start = Number(params.skip);
    const page = others.slice(start, start + Number(params.limit));
    return envelope({ Data: page.map((kreis) => kreisRecord(data, me, kreis)), Total: others.length });
  }),
  get('/v2/kreise/newsfeed-list', ({ data, me }) => ({
    data: data.kreise.where((kreis) => mayPost(kreis, me)).map(({ _id, name }) => ({ _id, name, isTicked: false })),
  })),
  get('/v2/kreise/:kreiseId/admin/:adminId/permissions', ({ data, me, params }) => {
    const kreis = known({ data, me }, params.kreiseId);
    return { permissions: kreis.admins.includes(params.adminId) ? kreis.permissions : [] };
  }),
];
