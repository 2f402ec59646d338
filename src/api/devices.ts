import { path } from './address';
import { client } from './client';
import { directRequest } from './directRequest';

export interface DeviceRegistration {
  /** The member's id in the realtime database. */
  uid: string;
  devicetoken: string;
  devicetype: string;
}

export const regDevice = (uid: string, devicetoken: string, devicetype: string) =>
  directRequest<Partial<DeviceRegistration>>('POST', '/v2/device', { body: { uid, devicetoken, devicetype }, timeout: 20000 });

export const deleteDevice = (devicetoken: string) => client.delete<unknown>(path`/v2/device/${devicetoken}`, { quiet: true });
