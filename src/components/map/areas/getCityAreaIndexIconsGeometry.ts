import type {FeatureCollection, Point} from 'geojson';

import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';

export const getCityAreaIndexIconsGeometry = (areas: readonly CityArea[]): FeatureCollection<Point> => ({
  type: 'FeatureCollection',
  features: areas.flatMap(({type, icon, index, display_style: style}) =>
    icon && index
      ? [
          {
            type: 'Feature',
            properties: {index, fillColor: style.icon_color, cityAreaType: type},
            geometry: {type: 'Point', coordinates: [icon.lng, icon.lat]},
          },
        ]
      : [],
  ),
});
