import type {
  CircleLayerSpecification,
  FillLayerSpecification,
  LineLayerSpecification,
  SymbolLayerSpecification,
} from '@maplibre/maplibre-gl-style-spec';
import type {Feature} from 'geojson';
import {memo, useCallback, useMemo} from 'react';

import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';
import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import {Colors} from '../../../uikit';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {OrderLayerIndex} from '../OrderLayerIndex';
import {zoomBorderConfiguration} from '../vehicles/zoomLevels';
import {getCityAreaIconsGeometry} from './getCityAreaIconsGeometry';
import {getCityAreaIndexIconsGeometry} from './getCityAreaIndexIconsGeometry';
import {getCityAreasGeometry} from './getCityAreasGeometry';

interface CityAreasComponentProps {
  cityAreas: readonly CityArea[];
  onPress?(id: number): void;
  showIndexIcons?: boolean;
}

const areaBorderPaint: LineLayerSpecification['paint'] = {
  'line-width': ['get', 'borderWidth'],
  'line-color': ['get', 'borderColor'],
  'line-opacity': ['get', 'borderOpacity'],
};
const areaFillPaint: FillLayerSpecification['paint'] = {
  'fill-color': ['get', 'fillColor'],
  'fill-opacity': ['get', 'fillOpacity'],
};
const areaIconLayout: SymbolLayerSpecification['layout'] = {'icon-image': ['get', 'icon'], 'icon-size': 0.5};
const areaBadgePaint: CircleLayerSpecification['paint'] = {'circle-radius': 10, 'circle-color': ['get', 'fillColor']};
const areaNumberLayout: SymbolLayerSpecification['layout'] = {
  'text-field': ['to-string', ['get', 'index']],
  'text-font': ['Open Sans Bold'],
  'text-size': 14,
  'text-pitch-alignment': 'map',
  'text-allow-overlap': true,
};
const areaNumberPaint = {'text-color': Colors.neutral900};

export const CityAreasComponent = memo(function CityAreasComponent({
  cityAreas,
  onPress,
  showIndexIcons,
}: CityAreasComponentProps) {
  const shapes = useMemo(() => getCityAreasGeometry(cityAreas), [cityAreas]);
  const icons = useMemo(() => getCityAreaIconsGeometry(cityAreas), [cityAreas]);
  const indexes = useMemo(() => getCityAreaIndexIconsGeometry(cityAreas), [cityAreas]);

  const latest = useLatestRef(onPress);
  const press = useCallback(
    ([feature]: Feature[]) => {
      const id = Number(feature?.properties?.id);
      if (id) latest.current?.(id);
    },
    [latest],
  );

  return (
    <>
      {shapes.map(shape => {
        const id = shape.features[0]?.properties?.id as number | undefined;
        return id === undefined ? null : (
          <MapSource key={id} id={`cityArea${id}`} data={shape} tolerance={0.75} onPress={onPress && press}>
            <MapLayer
              id={`cityAreaLine${id}`}
              type="line"
              paint={areaBorderPaint}
              beforeId={OrderLayerIndex.CITY_AREAS}
            />
            <MapLayer
              id={`cityAreaFill${id}`}
              type="fill"
              paint={areaFillPaint}
              beforeId={OrderLayerIndex.CITY_AREAS}
            />
          </MapSource>
        );
      })}
      <MapSource id="cityAreaIconsSource" data={icons}>
        <MapLayer
          id="cityAreaIconSymbolLayer"
          type="symbol"
          minzoom={zoomBorderConfiguration}
          maxzoom={23}
          layout={areaIconLayout}
          beforeId={OrderLayerIndex.CITY_AREAS_ICONS}
        />
      </MapSource>
      {showIndexIcons && (
        <MapSource id="cityAreaIndexIconsSource" data={indexes}>
          <MapLayer
            id="cityAreaIconIndexCicleLayer"
            type="circle"
            paint={areaBadgePaint}
            beforeId={OrderLayerIndex.CITY_AREAS_ICONS}
          />
          <MapLayer
            id="cityAreaIconIndexSymbolLayer"
            type="symbol"
            layout={areaNumberLayout}
            paint={areaNumberPaint}
            beforeId={OrderLayerIndex.CITY_AREAS_ICONS}
          />
        </MapSource>
      )}
    </>
  );
});
