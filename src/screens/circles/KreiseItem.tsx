import { Text, View } from 'react-native';
import type { KreisRecord } from '@/api/kreise';
import { useLanguageContext } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { fullName, leftToRight } from '@/ui/people/fullName';
import { BusyContent } from '@/ui/press/BusyContent';
import { Touchable } from '@/ui/press/Touchable';
import { formatString } from '@/ui/words/formatString';
import { timeAgo } from '@/ui/words/timeAgo';
import { useNow } from '@/ui/words/useNow';
import { KreisPhoto } from './KreisPhoto';

export function KreiseItem({ kreis, onPress }: { kreis: KreisRecord; onPress: () => unknown }) {
  const spoken = useSpokenNames();
  const { langId } = useLanguageContext();
  const { name = '', sm_num = 0, last_post } = kreis;
  const { sender, content, time } = last_post ?? {};
  const age = useNow((now) => (time ? timeAgo(time, now, langId) : ''));
  return (
    <Touchable hasText onPress={onPress} className="w-full border-b border-surface px-4 py-2">
      {(busy) => (
        <View className="w-full flex-row items-center gap-3">
          <KreisPhoto kreis={kreis} hasBadge />
          <View className="flex-1">
            <Text className="font-medium text-base text-button">{`${name} (${sm_num})`}</Text>
            {sender ? (
              <Text numberOfLines={1} className="font-regular text-sm text-muted" style={leftToRight}>
                {sender._id ? <Text className="font-medium">{fullName(sender)}: </Text> : null}
                {formatString(30, content || spoken('picture'))}
              </Text>
            ) : null}
          </View>
          <View className="max-w-[30%]">
            <BusyContent busy={busy}>
              <Text className="text-right font-regular text-xs text-muted">{age}</Text>
            </BusyContent>
          </View>
        </View>
      )}
    </Touchable>
  );
}
