import { useState, type ReactElement } from 'react';
import { View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { Heard } from '@/ui/words/Heard';
import { byId, hasNothing, PagedList, type Keyed, type PagedListProps } from './PagedList';
import { SearchField, type SearchFieldProps } from './SearchField';

interface Props<Item> extends PagedListProps<Item>, SearchFieldProps {
  /** The field doesn't scroll with the rows. */
  pinned?: boolean;
  /** Stands before the field, such as a back arrow. */
  beside?: ReactElement;
}

export function SearchList<Item extends { _id: string }>(props: Props<Item>): ReactElement;
export function SearchList<Item>(props: Props<Item> & Keyed<Item>): ReactElement;
export function SearchList<Item extends { _id?: unknown }>(props: Props<Item> & Partial<Keyed<Item>>) {
  const { onSearch, pause, onType, errorOf, placeholder, defaultText, pinned, beside, header, keyOf = byId, list, ...view } = props;
  const { emptyList } = useLanguage();
  const [asked, setAsked] = useState(defaultText);
  const search = (text: string) => {
    setAsked(text);
    onSearch(text);
  };
  // Only a pulled list shows the spinner of `refreshing`: it would cover the field.
  const found = { ...list, refreshing: list.refreshing ?? false, about: list.about ?? asked };
  const isInVain = Boolean(asked) && hasNothing(found);
  const field = (
    <View className={cn('flex-row items-center py-3 pr-4', beside ? 'pl-1' : 'pl-4')}>
      {beside}
      <View className="flex-1">
        <SearchField onSearch={search} pause={pause} onType={onType} errorOf={errorOf} placeholder={placeholder} defaultText={defaultText} />
      </View>
      <Heard>{isInVain ? emptyList.title : undefined}</Heard>
    </View>
  );
  return pinned ? (
    <View className="flex-1">
      {field}
      <PagedList {...view} list={found} keyOf={keyOf} header={header} />
    </View>
  ) : (
    <PagedList {...view} list={found} keyOf={keyOf} header={<>{field}{header}</>} />
  );
}
