import { Text, View } from 'react-native';
import { getConfig } from '@/platform/config';
import { Icon } from '@/ui/icons/Icon';
import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';

const { theme } = getConfig();

/** A day and its time, each behind its sign. */
export const Moment = ({ date }: { date?: string }) =>
  date ? (
    <View className="flex-row flex-wrap items-center gap-1.5">
      <Icon name="calendar-month-outline" size={16} color={theme.TEXT_SECONDARY} />
      <Text selectable className="mr-1.5 font-heading-medium text-sm text-text">{configDate(date)}</Text>
      <Icon name="clock-outline" size={16} color={theme.TEXT_SECONDARY} />
      <Text selectable className="font-heading-medium text-sm text-text">{setTime(date)}</Text>
    </View>
  ) : null;
