import type { ReactElement } from 'react';
import { View } from 'react-native';
import { byId, PagedList, type Keyed, type PagedListProps } from './PagedList';
import { SearchField, type SearchFieldProps } from './SearchField';

interface Props<Item> extends PagedListProps<Item>, SearchFieldProps {
  /** The field stays in its place while the rows scroll. */
  pinned?: boolean;
}

/**
 * A search field over the list of what it finds. The list says by `about` which text its items answer, and drops the
 * answers to earlier ones, as `usePagedList` and `pagesOf` do.
 */
export function SearchList<Item extends { _id: string }>(props: Props<Item>): ReactElement;
export function SearchList<Item>(props: Props<Item> & Keyed<Item>): ReactElement;
export function SearchList<Item extends { _id?: unknown }>(props: Props<Item> & Partial<Keyed<Item>>) {
  const { onSearch, pause, errorOf, placeholder, defaultText, pinned, header, keyOf = byId, ...list } = props;
  const field = (
    <View className="px-4 py-3">
      <SearchField onSearch={onSearch} pause={pause} errorOf={errorOf} placeholder={placeholder} defaultText={defaultText} />
    </View>
  );
  return pinned ? (
    <View className="flex-1">
      {field}
      <PagedList {...list} keyOf={keyOf} header={header} />
    </View>
  ) : (
    <PagedList {...list} keyOf={keyOf} header={<>{field}{header}</>} />
  );
}
