import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';

import type {Device} from './device.types';

function required(value: string | null, what: string): string {
  if (!value) throw new Error(`The device has no ${what}`);
  return value;
}

export const device: Device = {
  getUniqueId: () => required(Application.getAndroidId(), 'id'),
  getName: () => required(ExpoDevice.deviceName, 'name'),
  getOSVersion: () => required(ExpoDevice.osVersion, 'version'),
};
