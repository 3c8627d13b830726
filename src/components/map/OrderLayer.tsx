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

/** Empty layers that fix the drawing order, whenever the layers of the features come. */
export const OrderLayer = memo(function OrderLayer() {
  return orderLayerIds.map((id, index) => (
    <MapSource key={id} id={id} data={anchorData}>
      <MapLayer id={id} type="symbol" layout={anchorLayout} beforeId={orderLayerIds[index - 1]} />
    </MapSource>
  ));
});
