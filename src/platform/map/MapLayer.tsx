import {Layer, type LayerProps} from '@maplibre/maplibre-react-native';
import {useContext} from 'react';

import type {MapLayerProps} from './map.types';
import {MapSourceIdContext} from './MapSourceIdContext';

export function MapLayer(props: MapLayerProps) {
  const source = useContext(MapSourceIdContext);
  return <Layer {...({...props, source} as LayerProps)} />;
}
