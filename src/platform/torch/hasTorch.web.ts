import type {HasTorch} from './hasTorch.types';

/** A browser tells of a light only once its camera runs, and hardly any has one. */
export const hasTorch: HasTorch = async () => false;
