import type { ReactNode } from 'react';
import { ActivityIndicator, FlatList, View } from 'react-native';
import { getConfig } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Checkbox } from './Checkbox';
import { EntryField } from './EntryField';
import { allAreChosen, entryId, entryLabel, isChosen, searchEntries, type PickerEntry } from './pickerEntries';

const { theme } = getConfig();

interface Props<Entry extends PickerEntry> {
  /** The search text. */
  value?: string;
  onChange: (search: string) => void;
  placeholder: string;
  data: readonly Entry[];
  /** The chosen ones: records, ids or texts. */
  values: readonly PickerEntry[];
  onSelect: (entry: Entry, inputName: string | undefined) => void;
  deleteItemHandler?: (entry: Entry) => void;
  inputName?: string;
  /** No further entry may be chosen. */
  disabled?: boolean;
  disableUnselect?: boolean;
  /** The entry for everything is a value like the others. */
  alleIsValue?: boolean;
  /** The data is the server's answer to the search text. */
  paginated?: boolean;
  onEndReachedHandler?: () => void;
  loading?: boolean;
  customRenderItem?: (entry: Entry) => ReactNode;
}

/** A search field over a list of boxes to tick. */
export function MultipleSearchableInput<Entry extends PickerEntry>(props: Props<Entry>) {
  const { value = '', onChange, placeholder, data, values, paginated, loading, onEndReachedHandler, customRenderItem } = props;
  const shown = paginated ? data : searchEntries(data, value);

  return (
    <>
      <EntryField autoFocus value={value} onChangeText={onChange} placeholder={placeholder} aria-label={placeholder} autoCorrect={false} />
      {shown.length > 0 && (
        <View className="max-h-[350px] shrink overflow-hidden rounded-[5px] border border-border bg-background-primary">
          <FlatList
            data={shown}
            keyExtractor={entryId}
            renderItem={({ item }) => <>{customRenderItem?.(item) ?? <Row {...props} entry={item} />}</>}
            extraData={values}
            keyboardShouldPersistTaps="handled"
            windowSize={3}
            onEndReached={onEndReachedHandler}
            onEndReachedThreshold={0.3}
          />
        </View>
      )}
      {loading && <ActivityIndicator color={theme.ACTIVE_INPUT} />}
    </>
  );
}

function Row<Entry extends PickerEntry>({ entry, data, values, onSelect, deleteItemHandler, inputName, ...rules }: Props<Entry> & { entry: Entry }) {
  const { global } = useLanguage();
  const label = entryLabel(entry);
  const chosen = isChosen(entry, values);
  const checked = label === global.all && !rules.alleIsValue ? allAreChosen(data, values) : chosen;
  return (
    <Checkbox
      label={label}
      isChecked={checked}
      disabled={(rules.disabled && !chosen) || (rules.disableUnselect && checked)}
      setIsChecked={() => (checked ? deleteItemHandler?.(entry) : onSelect(entry, inputName))}
      wrapperStyle={{ minHeight: 48, paddingHorizontal: 12 }}
    />
  );
}
