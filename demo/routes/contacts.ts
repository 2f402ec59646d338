import type { Association } from '../data/association';
import type { Member } from '../data/members';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, post } from '../server/router';
import { othersRecord } from './members';

const nameOf = ({ name, lastname }: Member) => `${name} ${lastname}`;

export const contactRoutes = [
  get('/v2/contact/:userId/:page/:limit', ({ data, me, params, query }) => {
    if (me.isGuest || params.userId !== me._id) return refuse(403, 'Kontakte sieht nur, wem sie gehören.');
    const text = (query.searchkey ?? '').trim().toLowerCase();
    const known = contactsOf(data, me._id).flatMap((id) => data.members.get(id) ?? []);
    const found = known.filter((member) => nameOf(member).toLowerCase().includes(text)).sort((one, other) => nameOf(one).localeCompare(nameOf(other), 'de'));
    return { data: pageOf(found, params.page, params.limit).map((member) => othersRecord(data, member)), total: found.length, page: Number(params.page) };
  }),
  post('/v2/contact/remove/:userId', ({ data, me, params }) => {
    const [contact] = data.contacts.where(({ members }) => members.includes(me._id) && members.includes(params.userId));
    if (!contact) return refuse(404, 'Dieser Kontakt besteht nicht mehr.');
    data.contacts.remove(contact._id);
    return params.userId;
  }),
];

/** The ids of a member's contacts. */
export function contactsOf({ contacts }: Association, memberId: string) {
  return contacts.where(({ members }) => members.includes(memberId)).flatMap(({ members }) => members.filter((id) => id !== memberId));
}
