import type {FeatureCollection, Point} from 'geojson';

import type {ChargerLocation} from '../../../gen/didodoVazaz/records/ChargerLocation';

interface ChargerLocationsGeometryOptions {
  locations: readonly ChargerLocation[];
  zoomLevel: number;
}

/** Above this zoom level, the pins of colleagues are large and show their names. */
export const CHARGER_NAME_MIN_ZOOM = 15;

export function getChargerLocationsGeometry({
  locations,
  zoomLevel,
}: ChargerLocationsGeometryOptions): FeatureCollection<Point> {
  const isNear = zoomLevel > CHARGER_NAME_MIN_ZOOM;
  return {
    type: 'FeatureCollection',
    features: locations.map(({charger_id: id, first_name: first, last_name: last, is_online: isOnline, lat, lng}) => {
      const opacity = isOnline ? 1 : 0.5;
      return {
        type: 'Feature',
        id,
        geometry: {type: 'Point', coordinates: [lng, lat]},
        properties: {
          id,
          label: `${first?.short ?? ''}\n${last?.short ?? ''}`,
          opacity,
          textOpacity: isNear ? opacity : 0,
          sortKey: id,
          iconName: isNear ? 'charger_location' : 'charger_location_small',
        },
      };
    }),
  };
}
