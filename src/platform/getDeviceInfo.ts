import * as ExpoDevice from 'expo-device';

declare global {
  interface Performance {
    /** Not available in all browsers. */
    memory?: {usedJSHeapSize?: number};
  }
}

/** Returns device information for bug reports. Unknown values are null. Memory is in bytes. */
export const getDeviceInfo = () => ({
  manufacturer: ExpoDevice.manufacturer,
  model: ExpoDevice.modelName,
  totalMemory: ExpoDevice.totalMemory,
  usedMemory: performance.memory?.usedJSHeapSize ?? null,
});
