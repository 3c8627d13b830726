import type {FeatureCollection, Point} from 'geojson';

import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';

export const getCityAreaIconsGeometry = (areas: readonly CityArea[]): FeatureCollection<Point> => ({
  type: 'FeatureCollection',
  features: areas.flatMap(({type, icon}) =>
    icon?.image_url
      ? [
          {
            type: 'Feature',
            properties: {icon: `city-areas-icon-${type}`, cityAreaType: type},
            geometry: {type: 'Point', coordinates: [icon.lng, icon.lat]},
          },
        ]
      : [],
  ),
});
