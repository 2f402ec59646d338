import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';

/** The association's own words on a form. */
export function Hint({ text }: { text: string }) {
  const { signUp } = useLanguage();
  return text ? (
    <View className="mb-5 w-full">
      <Text className="mb-1 ml-3 font-regular text-sm text-muted">{signUp.description}</Text>
      <Text className="rounded-card border border-border px-4 py-3 font-regular text-base text-text">{text}</Text>
    </View>
  ) : null;
}
