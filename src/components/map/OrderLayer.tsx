import type {FeatureCollection} from 'geojson';
import {memo} from 'react';

import {MapLayer} from '../../platform/map/MapLayer';
import {MapSource} from '../../platform/map/MapSource';
import {OrderLayerIndex} from './OrderLayerIndex';

const orderLayerIds = Object.values(OrderLayerIndex);
const anchorData: FeatureCollection = {
  type: 'FeatureCollection',
  features: [{type: 'Feature', properties: {}, geometry: {type: 'Point', coordinates: [0, 0]}}],
};
const anchorLayout = {'text-size': 12};

/**
 * Renders an empty layer for each anchor in `OrderLayerIndex`. Other layers refer to these anchors, so the drawing
 * order doesn't depend on which layer is added first.
 */
export const OrderLayer = memo(function OrderLayer() {
  return orderLayerIds.map((id, index) => (
    <MapSource key={id} id={id} data={anchorData}>
      <MapLayer id={id} type="symbol" layout={anchorLayout} beforeId={orderLayerIds[index - 1]} />
    </MapSource>
  ));
});
