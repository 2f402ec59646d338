import { useState, type ReactElement } from 'react';
import { View } from 'react-native';
import type { GlobalHits, GlobalSearchAnswer } from '@/api/search';
import { useGlobalSearch } from '@/state/search/useGlobalSearch';
import { useLanguage } from '@/texts/LanguageContext';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { EmptyList } from '@/ui/lists/EmptyList';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { ActionButton } from '@/ui/press/ActionButton';
import { ChatItem, DocumentItem, GlobalEventItem, GlobalFolderItem, GlobalUserItem, PostItem, SearchItem, ZorvItem } from './hits';

type GroupName = keyof GlobalHits;
type Groups = { [Name in GroupName]: { title: (texts: LanguageDictionary) => string; draw: (hit: GlobalHits[Name], query: string) => ReactElement } };

/** In their order. */
const groups: Groups = {
  users: { title: ({ search }) => search.name, draw: (hit, query) => <GlobalUserItem hit={hit} query={query} /> },
  zorvel: { title: ({ search }) => search.zorvel, draw: (hit, query) => <ZorvItem hit={hit} query={query} /> },
  city: { title: ({ search }) => search.city, draw: (hit) => <SearchItem hit={hit} category="stadt" /> },
  postcode: { title: ({ search }) => search.postCode, draw: (hit) => <SearchItem hit={hit} category="postcode" /> },
  country: { title: ({ search }) => search.country, draw: (hit) => <SearchItem hit={hit} category="land" /> },
  berufIndustry: { title: ({ search }) => search.industry, draw: (hit) => <SearchItem hit={hit} category="industry" /> },
  berufTitel: { title: ({ search }) => search.profession, draw: (hit) => <SearchItem hit={hit} category="beruf" /> },
  berufCompany: { title: ({ search }) => search.company, draw: (hit) => <SearchItem hit={hit} category="company" propRoute="FirmaFilteredTab" /> },
  interessen: { title: ({ search }) => search.hobby, draw: (hit) => <SearchItem hit={hit} category="interessen" /> },
  studiengang: { title: ({ search }) => search.study, draw: (hit) => <SearchItem hit={hit} category="studiengang" /> },
  hochschule: { title: ({ search }) => search.university, draw: (hit) => <SearchItem hit={hit} category="hochschule" /> },
  // Says the same in every language.
  charge: { title: () => 'Funktion', draw: (hit) => <SearchItem hit={hit} category="funktion" /> },
  posts: { title: ({ globalSearch }) => globalSearch.post, draw: (hit, query) => <PostItem hit={hit} query={query} /> },
  kreise: { title: ({ drawer }) => drawer.kreise, draw: (hit, query) => <ChatItem hit={hit} query={query} /> },
  events: { title: ({ drawer }) => drawer.calendar, draw: (hit, query) => <GlobalEventItem hit={hit} query={query} /> },
  documents: { title: ({ drawer }) => drawer.documents, draw: (hit, query) => <DocumentItem hit={hit} query={query} /> },
  folders: { title: ({ globalSearch }) => globalSearch.folder, draw: (hit, query) => <GlobalFolderItem hit={hit} query={query} /> },
};
const groupNames = Object.keys(groups) as GroupName[];

/** Members and values without a name, and anything else without an id, lead nowhere. */
const keyOf = (name: GroupName, hit: { _id?: string; name?: string }) => (name === 'users' ? hit.name && hit._id : (hit._id ?? hit.name));

/** The hits of a group as rows, each told apart by its key. */
function drawHits<Name extends GroupName>(name: Name, answer: GlobalSearchAnswer, query: string) {
  const { data = [] } = answer[name] ?? {};
  return data.flatMap((hit) => {
    const key = keyOf(name, hit);
    return key ? [{ key: `${name} ${key}`, row: groups[name].draw(hit, query) }] : [];
  });
}

/** Looks for a text in everything at once. */
export function GlobalSearchTab() {
  const texts = useLanguage();
  const { found, loadMore: moreLabel, enterQuery, error } = texts.globalSearch;
  const [asked, setAsked] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const [folded, setFolded] = useState<readonly GroupName[]>([]);
  const search = useGlobalSearch(asked);

  const type = (isAsked: boolean) => {
    setIsTyping(isAsked);
    if (isAsked && search.loading) setAsked(''); // that question is over
  };
  const ask = (text: string) => {
    setIsTyping(false);
    setAsked(text);
    if (!text) setFolded([]);
  };
  const fold = (name: GroupName) => setFolded(folded.includes(name) ? folded.filter((each) => each !== name) : [...folded, name]);

  const section = (name: GroupName) => {
    const { data = [], total = data.length } = search.groups[name] ?? {};
    if (data.length === 0) return [];
    const isFolded = folded.includes(name);
    const title = <SectionTitle title={groups[name].title(texts)} note={`${found}: ${total}`} folded={isFolded} onFold={() => fold(name)} />;
    const more = (
      <View className="items-center pb-2">
        <ActionButton variant="text" text={moreLabel} onPress={() => search.loadMoreOf(name)} />
      </View>
    );
    return [
      { key: name, row: title },
      ...(isFolded ? [] : drawHits(name, search.groups, asked)),
      ...(isFolded || data.length >= total ? [] : [{ key: `more ${name}`, row: more }]),
    ];
  };
  const list = { ...search, items: groupNames.flatMap(section), loading: search.loading || isTyping };

  return (
    <SearchList
      pinned
      list={list}
      keyOf={({ key }) => key}
      renderItem={({ row }) => row}
      onSearch={ask}
      onType={type}
      pause={1000}
      errorOf={(text) => (text.trim().length < 3 ? error : undefined)}
      empty={asked ? undefined : <EmptyList icon="search" title={enterQuery} />}
    />
  );
}
