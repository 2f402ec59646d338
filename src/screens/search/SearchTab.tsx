import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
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

const allCountries = 300;

/** The values of one category, such as towns. Each leads to the members who share it. */
export function SearchTab() {
  const navigation = useNavigation();
  const route = useRoute().name;
  const category = categories[route] ?? 'stadt';
  const isCountry = category === 'land';
  const { countriesMap } = useCountries();
  const { search, ...list } = useFound(category, isCountry ? allCountries : undefined);
  /** Countries are searched on the device, since the association doesn't know their names in the member's language. */
  const [country, setCountry] = useState('');

  const titleOf = ({ _id = '', name = _id }: FoundValue) => (isCountry ? (countriesMap[name] ?? name) : name);
  const isSearched = searchFor(country);
  const items = country ? list.items.filter((value) => isSearched(titleOf(value)) || isSearched(value.name)) : list.items;
  const showMembers = (value: FoundValue) =>
    navigation.dispatch(CommonActions.navigate(route.replace(/Tab$/, 'FilteredTab'), { entity: category, id: valueOf(value), value: titleOf(value) }));

  return (
    <SearchList
      pinned
      list={{ ...list, items, about: country || list.about }}
      keyOf={valueOf}
      onSearch={isCountry ? setCountry : search}
      pause={500}
      renderItem={(value) => <SearchedItem category={category} title={titleOf(value)} count={value.total ?? value.count} onPress={() => showMembers(value)} />}
    />
  );
}
