/*
 * Adds and removes device records for push registration, and answers the update check with a fixed
 * no, without a login.
 */
import type { DeviceRegistration } from '../../src/api/devices';
import { bare } from '../server/answers';
import { open, post, remove } from '../server/router';

export const deviceRoutes = [
  post('/v2/device', ({ data, sent }) => data.devices.add(sent<DeviceRegistration>())),
  remove('/v2/device/:token', ({ data, params }) => data.devices.remove(params.token)),
  open.post('/v4/check-for-updates', () => bare({ isNeeded: false })),
];
