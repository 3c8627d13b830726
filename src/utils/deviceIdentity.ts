import {device} from '../platform/device';
import {randomUuid} from './randomUuid';

export const DeviceType = {iOS: 'ios', Android: 'android'} as const;
export type DeviceType = (typeof DeviceType)[keyof typeof DeviceType];

function attempt(read: () => string, fallback: () => string): string {
  try {
    return read();
  } catch {
    return fallback();
  }
}

const unknown = () => 'Unknown';

let deviceId: string | undefined;
let deviceName: string | undefined;

/** Stays the same for the whole run, also when the device has no id of its own. */
export const getDeviceId = (): string => (deviceId ??= attempt(device.getUniqueId, randomUuid));

export const getDeviceName = (): string => (deviceName ??= attempt(device.getName, unknown));

export const getDeviceOSVersion = (): string => attempt(device.getOSVersion, unknown);

export const getTimezone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const getDeviceType = (): DeviceType => DeviceType.Android;

export const isDeviceiOS = (): boolean => false;

export const isDeviceAndroid = (): boolean => true;
