import type {Feature} from 'geojson';

const getStackingOrder = ({properties}: Feature): number =>
  properties?.cluster ? Infinity : (properties?.sortKey ?? 0);

/** What a press on the vehicles meant. A phone's engine tells the features of the lowest layer first. */
export const findTopFeature = (features: readonly Feature[]): Feature | undefined =>
  features.reduce<Feature | undefined>(
    (top, feature) => (top && getStackingOrder(top) >= getStackingOrder(feature) ? top : feature),
    undefined,
  );
