import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { searchFilteredUsers, type FoundMember } from '@/api/search';
import { usePagedList } from '@/state/lists/usePagedList';
import { BackArrow } from '@/ui/frame/BackArrow';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { UserItem } from './UserItem';

/** The members who share a value, such as a town. */
export function FilteredTab() {
  const { entity, id, value = id, propRoute } = useRouteParams<'Suche', 'StadtStack', 'StadtFilteredTab'>();
  const route = useRoute().name;
  const [text, setText] = useState('');
  const list = usePagedList<FoundMember>({
    question: ['members who share', entity, id, text],
    idOf: ({ _id }) => _id,
    load: async (page) => {
      const { Data } = await searchFilteredUsers(entity, id, page, text);
      return { items: Data?.list, total: Data?.total };
    },
  });
  return (
    <SearchList
      list={list}
      onSearch={setText}
      beside={<BackArrow />}
      header={<SectionTitle title={value} count={list.total} />}
      renderItem={(member) => <UserItem user={member} currentRoute={propRoute ?? route} />}
    />
  );
}
