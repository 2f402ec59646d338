import type { FoundMember, FoundValue, ValueCategory } from '../../src/api/search';
import { countriesMap } from '../../src/texts/countries/GER';
import type { Association } from '../data/association';
import { confirmed, isValueCategory, positionOf, valuesOf } from '../data/memberValues';
import type { Member } from '../data/members';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, type Call } from '../server/router';

const { compare } = new Intl.Collator('de', { numeric: true });
const wholeName = ({ name, lastname }: Member) => `${name} ${lastname}`.trim();
const byName = (one: Member, other: Member) => compare(wholeName(one), wholeName(other));

/** Whether a text holds what is looked for. */
const holds = (searchkey = '') => {
  const wanted = searchkey.trim().toLowerCase();
  return (text = '') => text.toLowerCase().includes(wanted);
};

/** Who can be found: guests and those who wait for their confirmation can't. */
const findable = ({ members }: Association) => members.where(({ active, isGuest }) => active && !isGuest);

const found = (member: Member): FoundMember => {
  const { _id, name, lastname, photo, wohnort, postcode, zorv, beruf, education } = member;
  const [home] = confirmed(member);
  const { industry, company } = positionOf(member);
  return {
    _id, name: wholeName(member), firstname: name, lastname, photo, wohnort, postcode, zorv, beruf, industry, company,
    status: home?.status, zorvelname: home?.zorvelname, charge: home?.charge, studiengang: education?.[0]?.studiengang,
  };
};

/** Stored countries are codes. */
const spoken = (value: string, category: ValueCategory) => (category === 'land' ? (countriesMap[value] ?? value) : value);

function values(data: Association, category: ValueCategory, searchkey?: string): FoundValue[] {
  const totals = new Map<string, number>();
  for (const member of findable(data)) for (const value of valuesOf(member, category)) totals.set(value, (totals.get(value) ?? 0) + 1);
  return [...totals]
    .filter(([value]) => holds(searchkey)(spoken(value, category)))
    .sort(([one], [other]) => compare(spoken(one, category), spoken(other, category)))
    .map(([name, total]) => ({ name, total }));
}

function units({ data, me, query }: Pick<Call<string, Member>, 'data' | 'me' | 'query'>) {
  const own = confirmed(me).map(({ _id }) => _id);
  const sizes = new Map<string, number>();
  for (const member of findable(data)) for (const { _id } of confirmed(member)) sizes.set(_id, (sizes.get(_id) ?? 0) + 1);
  const all = data.zorvel
    .where(({ zorvelname }) => Boolean(zorvelname) && holds(query.searchkey)(zorvelname))
    .sort((one, other) => compare(one.zorvelname, other.zorvelname))
    .map(({ _id, zorvelname }) => ({ _id, zorvelname, total: sizes.get(_id) ?? 0 }));
  const others = all.filter(({ _id }) => !own.includes(_id));
  return { myClubs: all.filter(({ _id }) => own.includes(_id)), restClubs: { data: pageOf(others, query.page, query.limit), total: others.length } };
}

const onlyMembers = ({ isGuest }: Member) => isGuest && refuse(403, 'Mitglieder sind nur für Mitglieder zu finden.');

export const searchRoutes = [
  get('/v2/search', (call) => {
    const { data, me, query: { name, searchkey, page, limit } } = call;
    onlyMembers(me);
    if (name === 'zorvelid') return units(call);
    if (isValueCategory(name)) {
      const list = values(data, name, searchkey);
      return { list: pageOf(list, page, limit), total: list.length };
    }
    if (name !== 'name' && name !== 'postcode') return refuse(404, `Die Suche nach "${name}" gibt es hier nicht.`);
    const list = findable(data).filter((member) => holds(searchkey)(name === 'name' ? wholeName(member) : (member.postcode ?? '')));
    list.sort(name === 'name' ? byName : (one, other) => compare(one.postcode ?? '~', other.postcode ?? '~') || byName(one, other));
    return { list: pageOf(list, page, limit).map(found), total: list.length };
  }),
  get('/v4/searchPaged/:category', ({ data, me, params: { category }, query: { entityVal = '', searchkey, page, limit } }) => {
    onlyMembers(me);
    const unitOf = (member: Member) => confirmed(member).find(({ _id }) => _id === entityVal);
    if (category !== 'zorvelid' && !isValueCategory(category)) return refuse(404, `Die Suche nach "${category}" gibt es hier nicht.`);
    const shares = (member: Member) => (category === 'zorvelid' ? Boolean(unitOf(member)) : valuesOf(member, category).has(entityVal));
    const list = findable(data).filter((member) => shares(member) && holds(searchkey)(wholeName(member))).sort(byName);
    const rows = pageOf(list, page, limit).map((member) => (category === 'zorvelid' ? { ...found(member), charge: unitOf(member)?.charge } : found(member)));
    return { list: rows, total: list.length, page: Number(page ?? 1) };
  }),
];
