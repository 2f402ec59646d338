import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';

const Signed = ({ icon, children }: { icon: IconName; children?: string }) => (
  <View className="flex-row items-center gap-1.5">
    <Icon name={icon} size={16} color={theme.TEXT_SECONDARY} />
    <Text selectable className="font-heading-medium text-sm text-text">{children}</Text>
  </View>
);

export const Moment = ({ date }: { date?: string }) =>
  date ? (
    <View className="flex-row flex-wrap gap-x-3">
      <Signed icon="calendar-month-outline">{configDate(date)}</Signed>
      <Signed icon="clock-outline">{setTime(date)}</Signed>
    </View>
  ) : null;
