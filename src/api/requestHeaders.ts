import { getAppVersion } from '@/platform/device/appVersion';
import { device } from '@/platform/device/device';
import { storage } from '@/platform/storage/storage';

export const jsonHeaders = { 'Content-Type': 'application/json' };

export const deviceHeaders = () => ({
  'app-version': getAppVersion(),
  platform: device.system,
  'platform-version': device.version,
});

export function sessionHeaders(): Record<string, string> {
  const token = storage.getString('token');
  return token ? { 'x-access-token': token, 'user-id': storage.getString('userID') ?? '' } : {};
}
