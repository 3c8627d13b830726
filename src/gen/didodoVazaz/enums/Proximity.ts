/**
 * Rough distance steps, from farthest to closest. `SIGNAL_LOST` isn't a distance, so handle it
 * separately.
 */
export const Proximity = {
  VERY_FAR: 'VERY_FAR',
  FAR: 'FAR',
  NEARBY: 'NEARBY',
  CLOSE: 'CLOSE',
  VERY_CLOSE: 'VERY_CLOSE',
  SIGNAL_LOST: 'SIGNAL_LOST',
} as const;
export type Proximity = (typeof Proximity)[keyof typeof Proximity];
