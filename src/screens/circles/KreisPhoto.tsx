import { View } from 'react-native';
import type { KreisRecord } from '@/api/kreise';
import { theme } from '@/platform/config';
import { coverOf } from '@/ui/files/photosOf';
import { PictureOr } from '@/ui/files/PictureOr';
import { KreiseIcon } from '@/ui/icons/DrawerIcon';
import { Icon } from '@/ui/icons/Icon';

/** A lock for a circle of members only, a question mark where one has to ask. */
function badgeOf({ privacyStatus, is_subscribed }: KreisRecord) {
  if (privacyStatus === 'private') return 'lock-outline';
  if (privacyStatus === 'request') return is_subscribed ? 'lock-outline' : 'help-circle-outline';
  return undefined;
}

export function KreisPhoto({ kreis, hasBadge = false }: { kreis: KreisRecord; hasBadge?: boolean }) {
  const badge = hasBadge ? badgeOf(kreis) : undefined;
  return (
    <View>
      <View className="h-10 w-10 items-center justify-center overflow-hidden rounded-full border border-border bg-icon-background">
        <PictureOr address={coverOf(kreis)}><KreiseIcon fill={theme.TEXT_SECONDARY} width={24} height={24} /></PictureOr>
      </View>
      {badge && (
        <View className="absolute -bottom-1 -right-1 rounded-full bg-background">
          <Icon name={badge} size={16} color={theme.TEXT_SECONDARY} />
        </View>
      )}
    </View>
  );
}
