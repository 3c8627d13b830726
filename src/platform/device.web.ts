import type {Device} from './device.types';

function unavailable(): never {
  throw new Error('A browser does not tell');
}

export const device: Device = {getUniqueId: unavailable, getName: unavailable, getOSVersion: unavailable};
