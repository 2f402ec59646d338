import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { searchFilteredUsers, type FoundMember } from '@/api/search';
import { getConfig } from '@/platform/config';
import { usePagedList } from '@/state/lists/usePagedList';
import { useSpokenNames } from '@/texts/spokenNames';
import { useCountries } from '@/ui/fields/useCountries';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { useWayBack } from '@/ui/frame/useWayBack';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { IconButton } from '@/ui/press/IconButton';
import { UserItem } from './UserItem';

/** The members who share a value, such as a town. */
export function FilteredTab() {
  const { entity, id } = useRouteParams<'Suche', 'StadtStack', 'StadtFilteredTab'>();
  return <Members key={`${entity} ${id}`} />;
}

function Members() {
  const { entity, id, propRoute } = useRouteParams<'Suche', 'StadtStack', 'StadtFilteredTab'>();
  const route = useRoute().name;
  const spoken = useSpokenNames();
  const goBack = useWayBack({});
  const { countriesMap } = useCountries();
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
      beside={<IconButton icon="chevron-left" size={32} color={getConfig().theme.BUTTON_ICON} label={spoken('back')} onPress={goBack} />}
      header={<SectionTitle title={entity === 'land' ? (countriesMap[id] ?? id) : id} count={list.total} />}
      renderItem={(member) => <UserItem user={member} currentRoute={propRoute ?? route} />}
    />
  );
}
