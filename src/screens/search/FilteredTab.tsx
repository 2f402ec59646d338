import { useRoute } from '@react-navigation/native';
import { useFiltered } from '@/state/search/useFound';
import { BackArrow } from '@/ui/frame/BackArrow';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { UserItem } from './UserItem';

export function FilteredTab() {
  const { entity, id, value = id, propRoute } = useRouteParams<'Suche', 'StadtStack', 'StadtFilteredTab'>();
  const route = useRoute().name;
  const { search, ...list } = useFiltered(route === 'GlobalSearchFilteredTab' ? 'global' : entity, entity, id);
  return (
    <SearchList
      key={id}
      list={list}
      onSearch={search}
      beside={<BackArrow />}
      header={<SectionTitle title={value} count={list.total ?? undefined} />}
      renderItem={(member) => <UserItem user={member} currentRoute={propRoute ?? route} />}
    />
  );
}
