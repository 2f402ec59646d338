import type { DeviceRegistration } from '../../src/api/devices';

/** Where pushes would go; its id is the device's token. */
interface Device extends DeviceRegistration {
  _id: string;
}

export const newDevice = ({ devicetoken = '', uid = '', devicetype = '' }: Partial<Device>): Device => ({
  _id: devicetoken,
  uid,
  devicetoken,
  devicetype,
});
