import { View } from 'react-native';
import { useAppSelector } from '@/state/store';

/** Sits on the menu's icon while something new waits. Comments alone don't count here. */
export function UnreadDot() {
  const hasNews = useAppSelector(({ notifications: { post, message, request, event } }) => [post, message, request, event].some((list) => list.length > 0));
  return hasNews ? <View className="absolute right-1.5 top-1.5 h-2.5 w-2.5 rounded-full bg-error" /> : null;
}
