import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import type { BackRoute } from '@/navigation/Routes';
import { theme } from '@/platform/config';
import { isMe } from '@/state/session/me';
import { useLanguage } from '@/texts/LanguageContext';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { RoundButton } from '@/ui/press/RoundButton';

interface Props {
  /** The writer, as a record names him. */
  user?: UserProfile | string;
  /** Where the back arrow of the report leads, by default back here. */
  backRoute?: BackRoute;
  backgroundColor?: string;
}

/** Hidden for the own texts, and where the writer isn't known. */
export function ReportButton({ user, backRoute, backgroundColor = theme.BACKGROUND_PRIMARY }: Props) {
  const { screenTitles } = useLanguage();
  const canOpen = useCanOpen();
  if (typeof user !== 'object' || !user._id || isMe(user) || !canOpen('Details', 'Report')) return null;
  const report = () =>
    navigationService.navigate('Details', { screen: 'Report', alone: true, params: { user, backRoute: backRoute ?? navigationService.here() } });
  return <RoundButton icon="alert-octagon" label={screenTitles.reportTitle} color={theme.TEXT_SECONDARY} background={backgroundColor} onPress={report} />;
}
