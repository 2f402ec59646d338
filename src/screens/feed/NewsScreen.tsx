import { getConfig } from '@/app/config';
import { useLanguage } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/HeaderBar';
import { Layout } from '@/ui/Layout';

const { theme } = getConfig();

export function NewsScreen() {
  const { screenTitles } = useLanguage();
  return <Layout headerComponent={<HeaderBar title={screenTitles.postsTitle} />} background={theme.BACKGROUND_SECONDARY} />;
}
