/*
 * Finds members, the values they share, and everything else the association holds. Each route
 * first turns guests away through onlyMembers, then builds the complete list of hits, sorts it
 * where needed and cuts out a page, so that total counts all hits. Values and unit sizes are
 * counted afresh from the findable members at each request. The global search runs one function
 * per group and leaves it to the groups for posts, events and circles to check what the member may
 * see.
 */
import type { FoundMember, FoundValue, GlobalHits } from '../../src/api/search';
import { countriesMap } from '../../src/texts/countries/GER';
import type { Association } from '../data/association';
import { confirmed, isValueKind, positionOf, valuesOf, type ValueKind } from '../data/memberValues';
import type { Member } from '../data/members';
import { refuse } from '../server/answers';
import { pageOf } from '../server/paged';
import { get, type Call } from '../server/router';
import { happeningOf, maySee as maySeeEvent } from './events';
import { mayRead } from './kreise';
import { lineOf } from './members';
import { maySee as maySeePost } from './posts';

type Asked = Pick<Call<string, Member>, 'data' | 'me'>;

/**
 * Compares by German rules and takes digits as numbers, so "Haus 2" comes before "Haus 10". The
 * compare of a Collator is bound to it and can be used on its own.
 */
const { compare } = new Intl.Collator('de', { numeric: true });
const wholeName = ({ name, lastname }: Member) => `${name} ${lastname}`.trim();
const byName = (one: Member, other: Member) => compare(wholeName(one), wholeName(other));

/** Whether one of the texts holds what is looked for. */
const search = (searchkey = '') => {
  // Case and outer blanks don't count: " Ber " finds "Bernd". Without a key each text matches,
  // even a missing one, so an empty search lists everything.
  const wanted = searchkey.trim().toLowerCase();
  return (...texts: (string | null | undefined)[]) => texts.some((text) => (text ?? '').toLowerCase().includes(wanted));
};

/** Who can be found: guests and those who wait for their confirmation can't. */
const findable = ({ members }: Association) => members.where(({ active, isGuest }) => active && !isGuest);

const found = (member: Member): FoundMember => {
  const { _id, name, lastname, photo, wohnort, postcode, zorv, beruf, education } = member;
  // Only the first confirmed membership gives the status, unit name and charge; without one they
  // stay undefined.
  const [home] = confirmed(member);
  const { industry, company } = positionOf(member);
  return {
    _id, name: wholeName(member), firstname: name, lastname, photo, wohnort, postcode, zorv, beruf, industry, company,
    status: home?.status, zorvelname: home?.zorvelname, charge: home?.charge, studiengang: education?.[0]?.studiengang,
  };
};

/** Stored countries are codes. */
const spoken = (value: string, kind: ValueKind) => (kind === 'land' ? (countriesMap[value] ?? value) : value);

/**
 * Counts how many findable members have each value. With two members in Berlin, one of whom also
 * has Bonn, the result is Berlin 2 and Bonn 1. Values that no findable member has don't appear.
 */
function sizes(data: Association, valuesIn: (member: Member) => Iterable<string>) {
  const counts = new Map<string, number>();
  for (const member of findable(data)) for (const value of valuesIn(member)) counts.set(value, (counts.get(value) ?? 0) + 1);
  return counts;
}

/**
 * Filters and sorts by the spoken name but returns the stored value as name, because searchPaged
 * compares its entityVal with stored values. A country is thus found by its German name and handed
 * out as its code.
 */
const values = (data: Association, kind: ValueKind, searchkey?: string): FoundValue[] =>
  [...sizes(data, (member) => valuesOf(member, kind))]
    .filter(([value]) => search(searchkey)(spoken(value, kind)))
    .sort(([one], [other]) => compare(spoken(one, kind), spoken(other, kind)))
    .map(([name, total]) => ({ name, total, count: total }));

/**
 * Starts from the units and not from the counts, so a unit without findable members is still
 * listed, with a total of 0. Units without a name are left out.
 */
function units(data: Association, searchkey?: string) {
  const counts = sizes(data, (member) => confirmed(member).map(({ _id }) => _id));
  return data.zorvel
    .where(({ zorvelname }) => Boolean(zorvelname) && search(searchkey)(zorvelname))
    .sort((one, other) => compare(one.zorvelname, other.zorvelname))
    .map(({ _id, zorvelname, photo }) => ({ _id, zorvelname, photo, total: counts.get(_id) ?? 0 }));
}

/** Of everything, what the member may see. */
const groups: Record<keyof GlobalHits, (asked: Asked, query: string) => object[]> = {
  // The empty list makes flatMap drop a member for whom lineOf gives nothing.
  users: ({ data }, query) => findable(data).filter((member) => search(query)(wholeName(member))).sort(byName).flatMap(({ _id }) => lineOf(data, _id) ?? []),
  zorvel: ({ data }, query) => units(data, query).map(({ _id, zorvelname, total }) => ({ _id, name: zorvelname, members: total })),
  city: ({ data }, query) => values(data, 'stadt', query),
  postcode: ({ data }, query) => values(data, 'postcode', query),
  country: ({ data }, query) => values(data, 'land', query),
  berufIndustry: ({ data }, query) => values(data, 'industry', query),
  berufTitel: ({ data }, query) => values(data, 'beruf', query),
  berufCompany: ({ data }, query) => values(data, 'company', query),
  interessen: ({ data }, query) => values(data, 'interessen', query),
  studiengang: ({ data }, query) => values(data, 'studiengang', query),
  hochschule: ({ data }, query) => values(data, 'hochschule', query),
  charge: ({ data }, query) => values(data, 'funktion', query),
  // The visibility check comes first, then the sender is looked up, since the query may match the
  // sender's name as well as the text. The circle is cut down to its name only for the posts that
  // are left.
  posts: (asked, query) =>
    asked.data.posts
      .where((post) => maySeePost(asked, post))
      .map(({ _id, content, sender, post_type }) => ({ _id, content, sender: lineOf(asked.data, sender), kreise: asked.data.kreise.get(post_type) }))
      .filter(({ content, sender }) => search(query)(content, sender && `${sender.name} ${sender.lastname}`))
      .map(({ kreise, ...post }) => ({ ...post, kreise: kreise && { name: kreise.name } })),
  kreise: ({ data, me }, query) => data.kreise.where((kreis) => mayRead(kreis, me) && search(query)(kreis.name)).map(({ _id, name }) => ({ _id, name })),
  events: (asked, query) =>
    asked.data.events
      .where((event) => maySeeEvent(asked, event) && search(query)(event.title, event.location, event.description))
      .map((event) => {
        // The dates are taken from happeningOf, the texts from the event itself.
        const { _id, title, location, description } = event;
        const { startDate, endDate } = happeningOf(event);
        return { _id, title, location, description, startDate, endDate };
      }),
  documents: ({ data }, query) =>
    data.documents
      .where(({ filename, content }) => search(query)(filename, content))
      .map(({ _id, filename, path, thumb, mimetype, content }) => ({ _id, filename, path, thumb, mimetype, content })),
  folders: ({ data }, query) => data.folders.where(({ title }) => search(query)(title)).map(({ _id, title }) => ({ _id, title })),
};

/**
 * For a guest refuse throws and ends the route, so the calls needn't look at the result. It has to
 * run before any hits are put together.
 */
const onlyMembers = ({ isGuest }: Member) => isGuest && refuse(403, 'Mitglieder sind nur für Mitglieder zu finden.');

export const searchRoutes = [
  get('/v2/search', ({ data, me, query: { name, searchkey, page, limit } }) => {
    onlyMembers(me);
    // The member's own units come complete and apart from the rest. Only the others are paged, and
    // total counts only them; the search key narrows both lists.
    if (name === 'zorvelid') {
      const own = confirmed(me).map(({ _id }) => _id);
      const all = units(data, searchkey);
      const others = all.filter(({ _id }) => !own.includes(_id));
      return { myClubs: all.filter(({ _id }) => own.includes(_id)), restClubs: { data: pageOf(others, page, limit), total: others.length } };
    }
    // Has to stand before the test for value kinds: 'postcode' is one of those too, but here it
    // lists the members and not the postcodes with their counts.
    if (name === 'name' || name === 'postcode') {
      const list = findable(data).filter((member) => search(searchkey)(name === 'name' ? wholeName(member) : member.postcode));
      // Equal postcodes compare as 0, and then the name decides.
      list.sort(name === 'name' ? byName : (one, other) => compare(one.postcode ?? '~', other.postcode ?? '~') || byName(one, other));
      return { list: pageOf(list, page, limit).map(found), total: list.length };
    }
    // As refuse never returns, list is an array of values from here on.
    const list = isValueKind(name) ? values(data, name, searchkey) : refuse(404, `Die Suche nach "${name}" gibt es hier nicht.`);
    return { list: pageOf(list, page, limit), total: list.length };
  }),
  get('/v4/searchPaged/:category', ({ data, me, params: { category }, query: { entityVal = '', searchkey, page, limit } }) => {
    onlyMembers(me);
    const unitOf = (member: Member) => confirmed(member).find(({ _id }) => _id === entityVal);
    // For a value kind the stored value must match exactly; otherwise entityVal is taken as the id
    // of a unit with a confirmed membership.
    const shares = (member: Member) => (isValueKind(category) ? valuesOf(member, category).has(entityVal) : Boolean(unitOf(member)));
    // An unknown category would otherwise fall through to the unit test above and answer with a
    // list, so it is refused before one is built.
    if (category !== 'zorvelid' && !isValueKind(category)) return refuse(404, `Die Suche nach "${category}" gibt es hier nicht.`);
    const list = findable(data).filter((member) => shares(member) && search(searchkey)(wholeName(member))).sort(byName);
    // Within a unit, the charge shown is the one held there and not that of the member's first
    // membership.
    const rows = pageOf(list, page, limit).map((member) => (category === 'zorvelid' ? { ...found(member), charge: unitOf(member)?.charge } : found(member)));
    return { list: rows, total: list.length, page: Number(page ?? 1) };
  }),
  get('/v4/search/global', ({ data, me, query: { query = '', keys, page = '1', limit = '5' } }) => {
    onlyMembers(me);
    // The keys parameter holds the name of one group. Without it all groups are searched, and a
    // name that doesn't exist gives an empty object.
    const asked = Object.entries(groups).filter(([name]) => !keys || name === keys);
    return Object.fromEntries(asked.map(([name, find]) => {
      // The same page and limit apply to each group by itself, so by default each gives its first
      // 5 hits.
      const hits = find({ data, me }, query);
      return [name, { data: pageOf(hits, page, limit), total: hits.length, page: Number(page) }];
    }));
  }),
];
