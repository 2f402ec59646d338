import { useRef, useState, type ReactElement } from 'react';
import { View } from 'react-native';
import type { GlobalHits, GlobalSearchAnswer } from '@/api/search';
import { clearResults, getGlobalSearch, getGlobalSearchByName, setCollapsed } from '@/state/search/globalSearch';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { EmptyList } from '@/ui/lists/EmptyList';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { ActionButton } from '@/ui/press/ActionButton';
import { ChatItem, DocumentItem, GlobalEventItem, GlobalFolderItem, GlobalUserItem, PostItem, SearchItem, ZorvItem } from './hits';

type GroupName = keyof GlobalHits;
type Groups = { [Name in GroupName]: { title: (texts: LanguageDictionary) => string; draw: (hit: GlobalHits[Name], query: string) => ReactElement } };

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
  // The same in every language.
  charge: { title: () => 'Funktion', draw: (hit) => <SearchItem hit={hit} category="funktion" /> },
  posts: { title: ({ globalSearch }) => globalSearch.post, draw: (hit, query) => <PostItem hit={hit} query={query} /> },
  kreise: { title: ({ drawer }) => drawer.kreise, draw: (hit, query) => <ChatItem hit={hit} query={query} /> },
  events: { title: ({ drawer }) => drawer.calendar, draw: (hit, query) => <GlobalEventItem hit={hit} query={query} /> },
  documents: { title: ({ drawer }) => drawer.documents, draw: (hit, query) => <DocumentItem hit={hit} query={query} /> },
  folders: { title: ({ globalSearch }) => globalSearch.folder, draw: (hit, query) => <GlobalFolderItem hit={hit} query={query} /> },
};
const groupNames = Object.keys(groups) as GroupName[];

/** Undefined for a hit that leads nowhere: a member or value without a name, or anything else without an id. */
const keyOf = (name: GroupName, hit: { _id?: string; name?: string }) => (name === 'users' ? hit.name && hit._id : (hit._id ?? hit.name));

function drawHits<Name extends GroupName>(name: Name, answer: GlobalSearchAnswer, query: string) {
  const { data = [] } = answer[name] ?? {};
  return data.flatMap((hit) => {
    const key = keyOf(name, hit);
    return key ? [{ key: `${name} ${key}`, row: groups[name].draw(hit, query) }] : [];
  });
}

export function GlobalSearchTab() {
  const texts = useLanguage();
  const { found, loadMore: moreLabel, enterQuery, error } = texts.globalSearch;
  const dispatch = useAppDispatch();
  const { query, results, collapsed, ...search } = useAppSelector((state) => state.globalSearch);
  const [isTyping, setIsTyping] = useState(false);
  const running = useRef<{ abort: () => void }>(null);

  const type = (isAsked: boolean) => {
    setIsTyping(isAsked);
    if (isAsked) running.current?.abort();
  };
  const ask = (text: string) => {
    type(false);
    if (text) running.current = dispatch(getGlobalSearch({ query: text }));
    else dispatch(clearResults());
  };

  const section = (name: GroupName) => {
    const { data = [], page = 1, ...answer } = results[name] ?? {};
    const total = answer.total ?? data.length;
    if (data.length === 0) return [];
    const isFolded = collapsed[name] ?? false;
    const title = <SectionTitle title={groups[name].title(texts)} note={`${found}: ${total}`} folded={isFolded} onFold={() => dispatch(setCollapsed({ key: name, value: !isFolded }))} />;
    const more = (
      <View className="items-center pb-2">
        <ActionButton variant="text" text={moreLabel} onPress={() => dispatch(getGlobalSearchByName({ query, page: Number(page) + 1, keys: name })).unwrap()} />
      </View>
    );
    return [
      { key: name, row: title },
      ...(isFolded ? [] : drawHits(name, results, query)),
      ...(isFolded || data.length >= total ? [] : [{ key: `more ${name}`, row: more }]),
    ];
  };
  const list = { ...search, items: groupNames.flatMap(section), loading: search.loading || isTyping, hasMore: false, loadMore: () => ask(query) };

  return (
    <SearchList
      pinned
      list={list}
      keyOf={({ key }) => key}
      renderItem={({ row }) => row}
      defaultText={query}
      onSearch={ask}
      onType={type}
      pause={1000}
      errorOf={(text) => (text.trim().length < 3 ? error : undefined)}
      empty={query ? undefined : <EmptyList icon="search" title={enterQuery} />}
    />
  );
}
