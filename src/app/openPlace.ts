import { navigationIsReady, navigationService } from '@/navigation/navigationService';
import type { PushNotificationData } from '@/platform/device/push';
import { placeOfLink, placeOfPush } from './places';

/** Waits a moment, since a link may arrive while another navigator is being shown. */
export function linkHandler(url?: string | null, token?: string) {
  const place = url ? placeOfLink(url, Boolean(token)) : undefined;
  if (place) setTimeout(() => navigationService.navigate(...place), 200);
}

/** The tap may have launched the app. */
export async function handleNotificationType(data: PushNotificationData) {
  const place = placeOfPush(data);
  await navigationIsReady();
  navigationService.closeDrawer();
  if (place) setTimeout(() => navigationService.navigate(...place));
}
