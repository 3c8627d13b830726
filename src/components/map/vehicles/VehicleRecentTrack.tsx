import type {SymbolLayerSpecification} from '@maplibre/maplibre-gl-style-spec';
import type {FeatureCollection} from 'geojson';
import {memo, useMemo} from 'react';

import {MapLayer} from '../../../platform/map/MapLayer';
import {MapSource} from '../../../platform/map/MapSource';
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

const areValidCoordinates = (lat: unknown, lng: unknown) => Number.isFinite(lat) && Number.isFinite(lng);

function TrackMarker({name, icon, lat, lng}: {name: string; icon: string; lat: number; lng: number}) {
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
  const {last_finished_order_user_dropoff_lat: dropOffLat, last_finished_order_user_dropoff_lng: dropOffLng} =
    vehicleDetails;
  const {last_scanned_lat: scanLat, last_scanned_lng: scanLng} = vehicleDetails;
  const hasDropOff =
    Boolean(vehicleDetails.last_finished_order_time) &&
    areValidCoordinates(dropOffLat, dropOffLng) &&
    areCoordinatesDifferent({lat: dropOffLat, lng: dropOffLng}, vehicleDetails);
  const hasScan = Boolean(vehicleDetails.last_scanned_ts) && areValidCoordinates(scanLat, scanLng);
  return (
    <>
      {hasDropOff && (
        <TrackMarker name="vehicleDropOffMarker" icon="marker-ride-finish" lat={dropOffLat!} lng={dropOffLng!} />
      )}
      {hasScan && <TrackMarker name="vehicleLastScannedMarker" icon="marker-ride-scan" lat={scanLat!} lng={scanLng!} />}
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
