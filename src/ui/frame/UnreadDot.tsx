import { View } from 'react-native';
import { config } from '@/platform/config';
import { useAppSelector } from '@/state/store';
import { useCanOpen } from './useCanOpen';

const { WITHOUT_CONTACTS } = config;

/** Marks the menu button when something in the menu is new. Comments alone don't count. */
export function UnreadDot() {
  const isThere = useCanOpen({ tellsGuests: true });
  const { post, event, message, request } = useAppSelector(({ notifications }) => notifications);
  const lists = [post, event, isThere('Dialogs') ? message : [], isThere('Requests') && !WITHOUT_CONTACTS ? request : []];
  return lists.some((list) => list.length > 0) ? <View testID="unread" className="absolute right-1.5 top-1.5 h-2.5 w-2.5 rounded-full bg-error" /> : null;
}
