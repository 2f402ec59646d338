import { Text } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { notSent } from '@/texts/sentences/notSent';

/** Shows a refused text above the bar, while another one is being written in it. */
export function NotSent({ text }: { text: string }) {
  const { key } = useLanguage();
  return (
    <Text role="status" numberOfLines={1} className="px-2 font-regular text-sm text-error">
      <Text className="font-bold">{notSent[key]}:</Text> {text}
    </Text>
  );
}
