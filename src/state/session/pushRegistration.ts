import { Platform } from 'react-native';
import { deleteDevice, regDevice } from '@/api/devices';
import { captureException } from '@/platform/device/crash';
import { device } from '@/platform/device/device';
import { askForNotifications, getDeviceToken, notificationsAreDecided, onNewDeviceToken } from '@/platform/device/push';
import { storage } from '@/platform/storage/storage';
import { loadRealtime } from './realtimeSession';

// A sign-out waits for the running registration, and no new one begins after it: it would bring pushes for a member who has left.
let registering: Promise<void> = Promise.resolve();
let isLeaving = false;

async function register(uid: string, devicetoken: string) {
  const { Data: registered } = await regDevice(uid, devicetoken, device.system);
  storage.setObject('device', { devicetoken, ...registered });
}

/** Waits until the member is signed in to the realtime database. */
async function registerDevice(patience: number, findToken: () => string | Promise<string>) {
  const session = storage.getString('token');
  const uid = session && (await (await loadRealtime()).realtimeUser(patience));
  const devicetoken = uid && (await findToken());
  if (!devicetoken || isLeaving || session !== storage.getString('token')) return;
  registering = register(uid, devicetoken);
  await registering;
}

/** Android waits here for the member's answer. A refusal doesn't matter. */
export async function requestPushPermission() {
  if (Platform.OS === 'web') return; // lets the build leave out the rest
  const asked = (await notificationsAreDecided()) ? Promise.resolve() : askForNotifications();
  asked.then(() => registerDevice(60000, getDeviceToken)).catch(captureException);
}

export async function notificationsUnsubscribe() {
  if (Platform.OS === 'web') return;
  isLeaving = true;
  try {
    await registering.catch(() => {});
    const { devicetoken } = storage.getObject<{ devicetoken?: string }>('device') ?? {};
    if (devicetoken) await deleteDevice(devicetoken);
  } catch (error) {
    console.warn('ERROR ON DELETE DEVICE : ', error);
  } finally {
    isLeaving = false;
  }
}

/** From time to time, the messaging service gives a device a new token. */
export function keepDeviceRegistered() {
  if (Platform.OS !== 'web') onNewDeviceToken((devicetoken) => registerDevice(5000, () => devicetoken).catch(captureException));
}
