import { deleteDevice, regDevice } from '@/api/devices';
import { captureException } from '@/platform/crash';
import { device } from '@/platform/device';
import { askForNotifications, getDeviceToken, notificationsAreDecided, onNewDeviceToken, receivesPushes } from '@/platform/push';
import { storage } from '@/platform/storage';
import { loadRealtime } from './realtimeSession';

const realtimeUser = async (patience: number) => (await loadRealtime()).realtimeUser(patience);

/** Registers once the member is signed in to the realtime database, which may still be under way. A refused permission doesn't matter. */
async function registerDevice() {
  const uid = await realtimeUser(60000);
  if (!uid || !storage.getString('token')) return;
  const { Data: registered } = await regDevice(uid, await getDeviceToken(), device.system);
  storage.setObject('device', registered);
}

/** Android waits here for the member's answer to the system's question. */
export async function requestPushPermission() {
  if (!receivesPushes) return;
  const asked = (await notificationsAreDecided()) ? Promise.resolve() : askForNotifications();
  asked.then(registerDevice).catch(captureException);
}

export async function notificationsUnsubscribe() {
  try {
    const { devicetoken } = storage.getObject<{ devicetoken?: string }>('device') ?? {};
    if (devicetoken) await deleteDevice(devicetoken);
  } catch (error) {
    console.warn('ERROR ON DELETE DEVICE : ', error);
  }
}

/** The messaging service gives a device a new token from time to time. */
export const keepDeviceRegistered = () =>
  onNewDeviceToken(async (devicetoken) => {
    try {
      const uid = storage.getString('token') && (await realtimeUser(5000));
      if (!uid) return;
      await regDevice(uid, devicetoken, device.system);
      storage.setObject('device', { devicetoken });
    } catch (error) {
      captureException(error);
    }
  });
