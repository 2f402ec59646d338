import { Text } from 'react-native';
import { theme } from '@/platform/config';
import { refuseGuest } from '@/state/refuseGuest';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { DrawerIcon } from '@/ui/icons/DrawerIcon';
import { Badge } from '@/ui/press/Badge';
import { Touchable } from '@/ui/press/Touchable';
import type { DrawerMenuItem } from './drawerRows';

interface Props {
  row: DrawerMenuItem;
  isCurrent: boolean;
  onPress: (row: DrawerMenuItem) => void;
}

/** A row of the menu. For guests, rows of member features are grey and say why. */
export function DrawerLabel({ row, isCurrent, onPress }: Props) {
  const { drawer } = useLanguage();
  const dispatch = useAppDispatch();
  const isOff = useAppSelector(selectIsGuest) && row.membersOnly;
  const count = useAppSelector((state) => row.count?.(state));
  const badge = useAppSelector((state) => row.badgeCount?.(state));
  const colour = isOff ? 'text-border' : isCurrent ? 'text-button' : 'text-text';

  const press = () => {
    if (isOff) dispatch(refuseGuest('overall'));
    else onPress(row);
  };

  return (
    <Touchable
      hasText
      aria-current={isCurrent ? 'page' : undefined}
      className={cn('flex-row items-center justify-start gap-3 bg-background px-5 py-2', isCurrent && 'bg-background-primary')}
      onPress={press}
    >
      <DrawerIcon name={row.iconName} fill={isCurrent ? theme.BUTTON_PRIMARY : theme.TEXT_SECONDARY} />
      <Text selectable className={cn('shrink font-heading text-sm', colour)}>
        {drawer[row.label]}
      </Text>
      {count !== undefined && <Text className={cn('font-regular text-sm', colour)}>({count})</Text>}
      <Badge count={badge} />
    </Touchable>
  );
}
