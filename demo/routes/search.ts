import type { FoundMember } from '../../src/api/search';
import type { Member } from '../data/members';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get } from '../server/router';

const wholeName = ({ name, lastname }: Member) => `${name} ${lastname}`.trim();
const { compare } = new Intl.Collator('de');

const found = (member: Member): FoundMember => {
  const { _id, name, lastname, photo, wohnort, zorv } = member;
  return { _id, name: wholeName(member), firstname: name, lastname, photo, wohnort, zorv };
};

export const searchRoutes = [
  get('/v2/search', ({ data, me, query }) => {
    if (me.isGuest) return refuse(403, 'Mitglieder sind nur für Mitglieder zu finden.');
    if (query.name !== 'name') return refuse(404, `Die Suche nach "${query.name}" gibt es hier nicht.`);
    const wanted = (query.searchkey ?? '').trim().toLowerCase();
    const list = data.members
      .where((member) => member.active && !member.isGuest && wholeName(member).toLowerCase().includes(wanted))
      .sort((one, other) => compare(wholeName(one), wholeName(other)));
    return { list: pageOf(list, query.page, query.limit).map(found), total: list.length };
  }),
];
