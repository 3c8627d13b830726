import type {Feature} from 'geojson';
import {memo, useCallback, useMemo} from 'react';

import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';
import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import {Colors} from '../../../uikit';
import {useLatest} from '../../../utils/hooks/useLatest';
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

const linePaint = {
  'line-width': ['get', 'borderWidth'],
  'line-color': ['get', 'borderColor'],
  'line-opacity': ['get', 'borderOpacity'],
} as const;
const fillPaint = {'fill-color': ['get', 'fillColor'], 'fill-opacity': ['get', 'fillOpacity']} as const;
const iconLayout = {'icon-image': ['get', 'icon'], 'icon-size': 0.5} as const;
const badgePaint = {'circle-radius': 10, 'circle-color': ['get', 'fillColor']} as const;
const indexLayout = {
  'text-field': ['to-string', ['get', 'index']],
  'text-font': ['Open Sans Bold'],
  'text-size': 14,
  'text-pitch-alignment': 'map',
  'text-allow-overlap': true,
} as const;
const indexPaint = {'text-color': Colors.neutral900};

export const CityAreasComponent = memo(function CityAreasComponent({
  cityAreas,
  onPress,
  showIndexIcons,
}: CityAreasComponentProps) {
  const shapes = useMemo(() => getCityAreasGeometry(cityAreas), [cityAreas]);
  const icons = useMemo(() => getCityAreaIconsGeometry(cityAreas), [cityAreas]);
  const indexes = useMemo(() => getCityAreaIndexIconsGeometry(cityAreas), [cityAreas]);

  const latest = useLatest(onPress);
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
              paint={linePaint as never}
              beforeId={OrderLayerIndex.CITY_AREAS}
            />
            <MapLayer
              id={`cityAreaFill${id}`}
              type="fill"
              paint={fillPaint as never}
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
          layout={iconLayout as never}
          beforeId={OrderLayerIndex.CITY_AREAS_ICONS}
        />
      </MapSource>
      {showIndexIcons && (
        <MapSource id="cityAreaIndexIconsSource" data={indexes}>
          <MapLayer
            id="cityAreaIconIndexCicleLayer"
            type="circle"
            paint={badgePaint as never}
            beforeId={OrderLayerIndex.CITY_AREAS_ICONS}
          />
          <MapLayer
            id="cityAreaIconIndexSymbolLayer"
            type="symbol"
            layout={indexLayout as never}
            paint={indexPaint}
            beforeId={OrderLayerIndex.CITY_AREAS_ICONS}
          />
        </MapSource>
      )}
    </>
  );
});
