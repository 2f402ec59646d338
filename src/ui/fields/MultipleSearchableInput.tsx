import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import type { PagedSource } from '@/state/lists/usePagedList';
import { useLanguage } from '@/texts/LanguageContext';
import { Afterwards } from '@/ui/frame/Afterwards';
import { hasNothing, PagedList } from '@/ui/lists/PagedList';
import { wholeList } from '@/ui/lists/wholeList';
import { Checkbox } from './Checkbox';
import { EntryField } from './EntryField';
import { allAreChosen, entryId, entryLabel, isChosen, searchEntries, type PickerEntry } from './pickerEntries';

interface Props<Entry extends PickerEntry> {
  /** For whoever searches himself, such as on the server. */
  value?: string;
  onChange?: (search: string) => void;
  placeholder: string;
  /** All entries, which are searched on the device; or the server's answer to the search text. */
  data: readonly Entry[] | PagedSource<Entry>;
  /** The chosen ones: records, ids or texts. */
  values: readonly PickerEntry[];
  onSelect: (entry: Entry, inputName: string | undefined) => unknown;
  deleteItemHandler?: (entry: Entry) => unknown;
  inputName?: string;
  disabled?: boolean;
  disableUnselect?: boolean;
  /** The entry "all" is a value like the others. */
  alleIsValue?: boolean;
  /** A second line for entries whose labels may be the same. */
  detailOf?: (entry: Entry) => string | undefined;
  customRenderItem?: (entry: Entry) => ReactNode;
}

/** A search field above a list of checkboxes, which opens at the first chosen one. */
export function MultipleSearchableInput<Entry extends PickerEntry>(props: Props<Entry>) {
  const [typed, setTyped] = useState('');
  const { value = typed, onChange = setTyped, placeholder } = props;
  return (
    <>
      <EntryField autoFocus value={value} onChangeText={onChange} placeholder={placeholder} aria-label={placeholder} autoCorrect={false} />
      <Afterwards>
        <Rows {...props} value={value} />
      </Afterwards>
    </>
  );
}

function Rows<Entry extends PickerEntry>(props: Props<Entry>) {
  const { value = '', data, values, customRenderItem } = props;
  const list = 'items' in data ? { ...data, refresh: undefined } : wholeList(searchEntries(data, value), value);
  if (hasNothing(list)) return null;
  const firstChosen = value || allAreChosen(list.items, values) ? 0 : list.items.findIndex((entry) => isChosen(entry, values));

  return (
    <View className="max-h-[350px] shrink overflow-hidden rounded-[5px] border border-border bg-background-primary">
      <PagedList
        list={list}
        keyOf={entryId}
        renderItem={(entry) => customRenderItem?.(entry) ?? <Row {...props} entry={entry} />}
        startAt={Math.max(firstChosen, 0)}
        fits
      />
    </View>
  );
}

function Row<Entry extends PickerEntry>(props: Props<Entry> & { entry: Entry }) {
  const { entry, data, values, onSelect, deleteItemHandler, inputName, disabled, disableUnselect, alleIsValue, detailOf } = props;
  const { global } = useLanguage();
  const label = entryLabel(entry);
  const chosen = isChosen(entry, values);
  const checked = label === global.all && !alleIsValue ? allAreChosen('items' in data ? data.items : data, values) : chosen;
  return (
    <Checkbox
      label={label}
      detail={detailOf?.(entry)}
      isChecked={checked}
      disabled={(disabled && !chosen) || (disableUnselect && checked)}
      setIsChecked={() => (checked ? deleteItemHandler?.(entry) : onSelect(entry, inputName))}
      wrapperStyle={{ paddingHorizontal: 12, paddingVertical: 4 }}
    />
  );
}
