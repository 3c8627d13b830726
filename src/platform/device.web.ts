import type {Device} from './device.types';

function throwUnavailable(): never {
  throw new Error('A browser does not tell');
}

export const device: Device = {
  getUniqueId: throwUnavailable,
  getName: throwUnavailable,
  getOSVersion: throwUnavailable,
};
