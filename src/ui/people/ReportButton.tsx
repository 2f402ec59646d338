import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import type { BackRoute } from '@/navigation/Routes';
import { getConfig } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { RoundButton } from '@/ui/press/RoundButton';

const { theme } = getConfig();

interface Props {
  user: UserProfile;
  /** Where the back arrow of the report leads, by default back here. */
  backRoute?: BackRoute;
  backgroundColor?: string;
}

export function ReportButton({ user, backRoute, backgroundColor = theme.BACKGROUND_PRIMARY }: Props) {
  const { screenTitles } = useLanguage();
  const canOpen = useCanOpen();
  if (!user._id || !canOpen('Details', 'Report')) return null;
  const report = () =>
    navigationService.navigate('Details', { screen: 'Report', alone: true, params: { user, backRoute: backRoute ?? navigationService.here() } });
  return <RoundButton icon="alert-octagon" label={screenTitles.reportTitle} color={theme.TEXT_SECONDARY} background={backgroundColor} onPress={report} />;
}
