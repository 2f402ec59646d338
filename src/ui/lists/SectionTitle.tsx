import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  title: string;
  /** Stands in brackets behind the title. */
  count?: number;
  /** Stands below the title. */
  note?: string;
  /** Makes the section foldable. The screen hides its content. */
  onFold?: () => void;
  folded?: boolean;
  onAdd?: () => unknown;
}

export function SectionTitle({ title, count, note, onFold, folded = false, onAdd }: Props) {
  const spoken = useSpokenNames();
  const content = (
    <View className="flex-1">
      <Text {...(!onFold && { role: 'heading', 'aria-level': 2 })} className="font-heading-bold text-lg text-text">
        {title}
        {count === undefined ? null : <Text className="font-heading"> ({count})</Text>}
      </Text>
      {note ? <Text className="font-regular text-sm text-muted">{note}</Text> : null}
    </View>
  );

  return (
    <View className="min-h-touch w-full flex-row items-center gap-2 px-4 py-1">
      {onFold ? (
        <View role="heading" aria-level={2} className="flex-1">
          <Touchable hasText aria-expanded={!folded} onPress={onFold} className="-mx-2 flex-row items-center justify-between gap-2 rounded-lg px-2">
            {content}
            <Icon name={folded ? 'chevron-up' : 'chevron-down'} color={theme.BUTTON_SECONDARY} />
          </Touchable>
        </View>
      ) : content}
      {onAdd && <IconButton icon="plus-circle" size={28} color={theme.ACTIVE_INPUT} label={`${spoken('add')}: ${title}`} onPress={onAdd} />}
    </View>
  );
}
