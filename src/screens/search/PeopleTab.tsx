import { useRoute } from '@react-navigation/native';
import { useFound } from '@/state/search/useFound';
import { SearchList } from '@/ui/lists/SearchList';
import { UserItem } from './UserItem';

export function PeopleTab() {
  const [category, route] = useRoute().name === 'PostCodeTab' ? (['postcode', 'PostCode'] as const) : (['name', 'Name'] as const);
  const { search, ...list } = useFound(category);
  return <SearchList pinned list={list} onSearch={search} pause={500} renderItem={(member) => <UserItem user={member} currentRoute={route} />} />;
}
