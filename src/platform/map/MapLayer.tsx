import {Layer, type LayerProps} from '@maplibre/maplibre-react-native';
import {useContext} from 'react';

import type {MapLayerProps} from './map.types';
import {MapSourceContext} from './MapSourceContext';

export function MapLayer(props: MapLayerProps) {
  const source = useContext(MapSourceContext);
  return <Layer {...({...props, source} as LayerProps)} />;
}
