import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Icon } from '@/ui/icons/Icon';
import { SmileIcon } from '@/ui/icons/SmileIcon';

export function EmptyList({ title, icon = 'smile' }: { title?: string; icon?: 'smile' | 'search' }) {
  const { emptyList } = useLanguage();
  return (
    <View className="min-h-[200px] flex-1 items-center justify-center px-8 py-10">
      {icon === 'smile' && <SmileIcon />}
      {icon === 'search' && <Icon name="magnify" size={60} color={theme.ICON_BORDER} />}
      <Text className="mt-4 text-center font-regular text-base text-muted">{title || emptyList.title}</Text>
    </View>
  );
}
