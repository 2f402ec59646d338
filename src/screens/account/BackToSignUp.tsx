import { useLanguage } from '@/texts/LanguageContext';
import { OtherWay } from './OtherWay';

export function BackToSignUp({ onPress }: { onPress: () => void }) {
  const { backToSignUp } = useLanguage();
  return <OtherWay question={backToSignUp.desc} answer={backToSignUp.register} onPress={onPress} />;
}
