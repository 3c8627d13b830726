import * as ExpoDevice from 'expo-device';

declare global {
  interface Performance {
    /** Some browsers do not tell. */
    memory?: {usedJSHeapSize?: number};
  }
}

/** What a report says of the device; null where it does not tell. Memory is in bytes. */
export const getDeviceInfo = () => ({
  manufacturer: ExpoDevice.manufacturer,
  model: ExpoDevice.modelName,
  totalMemory: ExpoDevice.totalMemory,
  usedMemory: performance.memory?.usedJSHeapSize ?? null,
});
