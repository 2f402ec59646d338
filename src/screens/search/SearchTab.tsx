import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import type { FoundValue, ValueCategory } from '@/api/search';
import { useFound } from '@/state/search/useFound';
import { useCountries } from '@/ui/fields/useCountries';
import { SearchList } from '@/ui/lists/SearchList';
import { searchFor } from '@/ui/words/searchFor';
import { SearchedItem } from './SearchedItem';

const categories: Record<string, ValueCategory> = {
  FunctionTab: 'funktion',
  StadtTab: 'stadt',
  LandTab: 'land',
  BrancheTab: 'industry',
  ActivityTab: 'activity',
  FirmaTab: 'company',
  BerufTab: 'beruf',
  InteressenTab: 'interessen',
  StudiumTab: 'studiengang',
  UniversityTab: 'hochschule',
};

const valueOf = ({ _id, name = '' }: FoundValue) => _id ?? name;

/** What members have filled in of one kind, such as their towns. Each leads to those who share it. */
export function SearchTab() {
  const navigation = useNavigation();
  const route = useRoute().name;
  const category = categories[route] ?? 'stadt';
  const isCountry = category === 'land';
  const { countriesMap } = useCountries();
  const { text, search, ...list } = useFound(category);

  const titleOf = ({ _id = '', name = _id }: FoundValue) => (isCountry ? (countriesMap[name] ?? name) : name);
  const isSearched = searchFor(text);
  const items = isCountry ? list.items.filter((value) => isSearched(titleOf(value)) || isSearched(value.name)) : list.items;
  const showMembers = (value: FoundValue) =>
    navigation.dispatch(CommonActions.navigate(route.replace(/Tab$/, 'FilteredTab'), { entity: category, id: valueOf(value), value: titleOf(value) }));

  return (
    <SearchList
      pinned
      list={{ ...list, items }}
      keyOf={valueOf}
      defaultText={text}
      onSearch={search}
      pause={500}
      renderItem={(value) => <SearchedItem category={category} title={titleOf(value)} count={value.total ?? value.count} onPress={() => showMembers(value)} />}
    />
  );
}
