import type {Device} from './device.types';

function throwDeviceValueUnavailable(): never {
  throw new Error('A browser does not tell');
}

export const device: Device = {
  getUniqueId: throwDeviceValueUnavailable,
  getName: throwDeviceValueUnavailable,
  getOSVersion: throwDeviceValueUnavailable,
};
