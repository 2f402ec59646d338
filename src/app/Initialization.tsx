/*
 * Shows the start screen with the translated start-up title and three dots in its lower part.
 */
import { Text } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { StartScreen } from './StartScreen';

export function Initialization() {
  const { init } = useLanguage();
  return (
    <StartScreen>
      <Text className="font-regular text-lg text-text">{init.title}...</Text>
    </StartScreen>
  );
}
