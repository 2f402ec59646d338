import { Text, View } from 'react-native';
import { RemoveButton } from '@/ui/press/RemoveButton';

type Chip = string | { name?: string; value?: string };

interface Props<Item extends Chip, Name> {
  item: Item;
  /** Given back to `deleteItemHandler`, such as the name of the list. */
  name?: Name;
  deleteItemHandler?: (item: Item, name: Name | undefined) => unknown;
}

/** Stands for "no function" and "no status" in the data of memberships. */
const none = 'keine';

export function MultipleModalItem<Item extends Chip, Name>({ item, name, deleteItemHandler }: Props<Item, Name>) {
  const text = typeof item === 'string' ? item : item.name || item.value || '';
  return (
    <View className="w-full flex-row items-center gap-2">
      <View className="min-h-touch flex-1 justify-center rounded-field border border-surface bg-background-primary px-4 py-2">
        <Text className="font-regular text-base text-text">{text}</Text>
      </View>
      {deleteItemHandler && text !== none && (
        <RemoveButton of={text} onPress={() => deleteItemHandler(item, name)} className="border border-surface" />
      )}
    </View>
  );
}
