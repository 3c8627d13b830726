import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';

import type {Device} from './device.types';

function requireValue(value: string | null, valueName: string): string {
  if (!value) throw new Error(`The device has no ${valueName}`);
  return value;
}

export const device: Device = {
  getUniqueId: () => requireValue(Application.getAndroidId(), 'id'),
  getName: () => requireValue(ExpoDevice.deviceName, 'name'),
  getOSVersion: () => requireValue(ExpoDevice.osVersion, 'version'),
};
