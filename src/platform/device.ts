import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';

import type {Device} from './device.types';

function requireDeviceValue(value: string | null, valueName: string): string {
  if (!value) throw new Error(`The device has no ${valueName}`);
  return value;
}

export const device: Device = {
  getUniqueId: () => requireDeviceValue(Application.getAndroidId(), 'id'),
  getName: () => requireDeviceValue(ExpoDevice.deviceName, 'name'),
  getOSVersion: () => requireDeviceValue(ExpoDevice.osVersion, 'version'),
};
