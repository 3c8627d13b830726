import type {SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {FeatureCollection} from 'geojson';
import {memo, useMemo} from 'react';

import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
import type {Coordinates} from '../../../utils/calculateDistance';
import {areCoordinatesDifferent} from '../../../utils/geo/areCoordinatesDifferent';
import {transformLatLngToArray} from '../../../utils/geo/transformLatLngToArray';
import {useIsDarkMode} from '../../screen/useIsDarkMode';

interface VehicleRecentTrackProps {
  vehicleDetails?: {
    lat?: number;
    lng?: number;
    last_finished_order_time?: number | string | null;
    last_finished_order_user_dropoff_lat?: number | null;
    last_finished_order_user_dropoff_lng?: number | null;
    last_scanned_ts?: number | string | null;
    last_scanned_lat?: number | null;
    last_scanned_lng?: number | null;
  } | null;
  vehicleRecentTrack?: readonly {lat?: number; lng?: number}[];
}

const markerLayout: SymbolLayerSpecification['layout'] = {
  'icon-image': ['get', 'icon'],
  'icon-anchor': 'bottom',
  'icon-allow-overlap': true,
};
const markerPaint = {'icon-opacity': 0.85};
const lineLayout = {'line-join': 'round', 'line-cap': 'round'} as const;
const linePaintByTheme = {
  light: {'line-width': 4, 'line-opacity': 0.5, 'line-color': '#000000'},
  dark: {'line-width': 4, 'line-opacity': 0.5, 'line-color': '#ffffff'},
};
const emptyTrack: NonNullable<VehicleRecentTrackProps['vehicleRecentTrack']> = [];

const isNumber = (value: unknown): value is number => Number.isFinite(value);
const toCoordinates = (lat: unknown, lng: unknown): Coordinates | undefined =>
  isNumber(lat) && isNumber(lng) ? {lat, lng} : undefined;

function TrackMarker({name, icon, lat, lng}: {name: string; icon: string} & Coordinates) {
  const data = useMemo(
    (): FeatureCollection => ({
      type: 'FeatureCollection',
      features: [{type: 'Feature', properties: {icon}, geometry: {type: 'Point', coordinates: [lng, lat]}}],
    }),
    [icon, lat, lng],
  );
  return (
    <MapSource id={`${name}Source`} data={data}>
      <MapLayer id={name} type="symbol" layout={markerLayout} paint={markerPaint} />
    </MapSource>
  );
}

/** Shows the vehicle's recent route, where its last ride ended, and where it was last scanned. */
export const VehicleRecentTrack = memo(function VehicleRecentTrack({
  vehicleDetails,
  vehicleRecentTrack = emptyTrack,
}: VehicleRecentTrackProps) {
  const isDarkMode = useIsDarkMode();
  const track = useMemo((): FeatureCollection | undefined => {
    const coordinates = transformLatLngToArray(vehicleRecentTrack);
    if (coordinates.length < 2) return undefined;
    return {
      type: 'FeatureCollection',
      features: [{type: 'Feature', properties: {}, geometry: {type: 'LineString', coordinates}}],
    };
  }, [vehicleRecentTrack]);

  if (!vehicleDetails) return null;
  const dropOff = vehicleDetails.last_finished_order_time
    ? toCoordinates(
        vehicleDetails.last_finished_order_user_dropoff_lat,
        vehicleDetails.last_finished_order_user_dropoff_lng,
      )
    : undefined;
  const lastScan = vehicleDetails.last_scanned_ts
    ? toCoordinates(vehicleDetails.last_scanned_lat, vehicleDetails.last_scanned_lng)
    : undefined;
  return (
    <>
      {dropOff && areCoordinatesDifferent(dropOff, vehicleDetails) && (
        <TrackMarker name="vehicleDropOffMarker" icon="marker-ride-finish" {...dropOff} />
      )}
      {lastScan && <TrackMarker name="vehicleLastScannedMarker" icon="marker-ride-scan" {...lastScan} />}
      {track && (
        <MapSource id="vehicleRecentTrackLineSource" data={track}>
          <MapLayer
            id="vehicleRecentTrackLine"
            type="line"
            layout={lineLayout}
            paint={isDarkMode ? linePaintByTheme.dark : linePaintByTheme.light}
          />
        </MapSource>
      )}
    </>
  );
});
