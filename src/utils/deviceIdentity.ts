import {device} from '../platform/device';
import {randomUuid} from './randomUuid';

export const DeviceType = {iOS: 'ios', Android: 'android'} as const;
export type DeviceType = (typeof DeviceType)[keyof typeof DeviceType];

function readWithFallback(read: () => string, fallback: () => string): string {
  try {
    return read();
  } catch {
    return fallback();
  }
}

const getUnknownLabel = () => 'Unknown';

let deviceId: string | undefined;
let deviceName: string | undefined;

/** Returns the device ID. If the device has none, generates a random one and keeps it until the app restarts. */
export const getDeviceId = (): string => (deviceId ??= readWithFallback(device.getUniqueId, randomUuid));

export const getDeviceName = (): string => (deviceName ??= readWithFallback(device.getName, getUnknownLabel));

export const getDeviceOSVersion = (): string => readWithFallback(device.getOSVersion, getUnknownLabel);

export const getTimezone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const getDeviceType = (): DeviceType => DeviceType.Android;

export const isDeviceiOS = (): boolean => false;

export const isDeviceAndroid = (): boolean => true;
