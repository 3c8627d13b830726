import type {Feature} from 'geojson';

const getStackingOrder = ({properties}: Feature): number =>
  properties?.cluster ? Infinity : (properties?.sortKey ?? 0);

/**
 * Returns the topmost of the pressed features. Compares sort keys instead of taking the first feature, because on
 * Android the features of the lowest layer come first.
 */
export const findTopMapFeature = (features: readonly Feature[]): Feature | undefined =>
  features.reduce<Feature | undefined>(
    (top, feature) => (top && getStackingOrder(top) >= getStackingOrder(feature) ? top : feature),
    undefined,
  );
