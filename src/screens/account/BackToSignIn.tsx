import { useLanguage } from '@/texts/LanguageContext';
import { OtherWay } from './OtherWay';

export function BackToSignIn({ onPress }: { onPress: () => void }) {
  const { backToLogin } = useLanguage();
  return <OtherWay question={backToLogin.desc} answer={backToLogin.login} onPress={onPress} />;
}
