import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useFound } from '@/state/search/useFound';
import { SearchList } from '@/ui/lists/SearchList';
import { UserItem } from './UserItem';

/** All members, by their name or by their postcode. */
export function PeopleTab() {
  const isByPostcode = useRoute().name === 'PostCodeTab';
  const [text, setText] = useState('');
  const list = useFound(isByPostcode ? 'postcode' : 'name', text);
  return <SearchList pinned list={list} onSearch={setText} pause={500} renderItem={(member) => <UserItem user={member} currentRoute={isByPostcode ? 'PostCode' : 'Name'} />} />;
}
