import type {Feature, Point} from 'geojson';
import groupBy from 'lodash/groupBy';

import {RentalAreaDeploymentSpotPriorities} from '../../../gen/didodoVazaz/enums/RentalAreaDeploymentSpotPriorities';
import {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';
import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';

export type LocatedSpot = DeploymentSpot & {lat: number; lng: number};

const {HIGH, MEDIUM, LOW} = RentalAreaDeploymentSpotPriorities;

/** From this zoom level on, the spots' icons are larger. */
export const MEDIUM_SPOT_ICON_MIN_ZOOM = 15;

const SPREAD_SPOTS_CIRCLE_RADIUS_METERS = 5;
const METERS_PER_DEGREE = 111_111;

export const hasSpotLocation = (spot: DeploymentSpot): spot is LocatedSpot => spot.lat != null && spot.lng != null;

const roundCoordinate = (degrees: number) => Math.round(degrees * 100_000) / 100_000;

/** If several spots share a position, spreads them out in a small circle, so that each of them can be pressed. */
export function resolveSpotsOverlapping(spots: readonly LocatedSpot[]): LocatedSpot[] {
  const spotsByPosition = groupBy(spots, ({lat, lng}) => `${roundCoordinate(lat)}:${roundCoordinate(lng)}`);
  return Object.values(spotsByPosition).flatMap(group => {
    if (group.length === 1) return group;
    const lat = roundCoordinate(group[0]!.lat);
    const lng = roundCoordinate(group[0]!.lng);
    const latRadius = SPREAD_SPOTS_CIRCLE_RADIUS_METERS / METERS_PER_DEGREE;
    // Degrees of longitude get shorter toward the poles.
    const lngRadius = latRadius / Math.cos((lat * Math.PI) / 180);
    return group.map((spot, index) => {
      const angle = (index * 2 * Math.PI) / group.length;
      return {...spot, lat: lat + latRadius * Math.cos(angle), lng: lng + lngRadius * Math.sin(angle)};
    });
  });
}

/** Returns how many vehicles a spot has beyond its capacity, or 0 if it still needs vehicles. */
function getExcessVehicleCount({
  vehicles_to_deploy: wanted,
  vehicles_deployed: deployed,
  vehicle_amount: capacity,
}: DeploymentSpot) {
  if (wanted !== 0 || deployed == null || capacity == null) return 0;
  return Math.max(0, deployed - capacity);
}

const sortLevelByPriority: Partial<Record<string, number>> = {[HIGH]: 2, [MEDIUM]: 1, [LOW]: 0};

/** Returns the parts of the icon's name that depend on how many vehicles the spot needs. */
function getIconNameParts(spot: DeploymentSpot): {state: string; largeIconSuffix: string} {
  if (getExcessVehicleCount(spot)) return {state: 'critical', largeIconSuffix: '-counter'};
  const {vehicles_to_deploy: wanted, priority} = spot;
  if (wanted === 0) return {state: 'booked', largeIconSuffix: ''};
  // There are no icons for priorities that the server adds later.
  const state = priority && priority in sortLevelByPriority ? priority : MEDIUM;
  return {state, largeIconSuffix: wanted == null ? '-normal' : '-counter'};
}

interface SpotMarkerOptions {
  spot: DeploymentSpot;
  isSelected: boolean;
  zoomLevel: number;
}

/** Returns the name of the spot's icon in the map style. */
export function getSpotMarker({spot, isSelected, zoomLevel}: SpotMarkerOptions): string {
  const type = spot.vehicle_types ? spot.vehicle_types[0] : spot.vehicle_type;
  const kind = type === VehicleType.EBIKE ? 'ebike' : 'scooter';
  const size = isSelected ? 'large' : zoomLevel >= MEDIUM_SPOT_ICON_MIN_ZOOM ? 'medium' : 'small';
  const {state, largeIconSuffix} = getIconNameParts(spot);
  return `deployment-spot-${kind}-${size}-${state}${isSelected ? largeIconSuffix : ''}`;
}

function getCounterText(spot: DeploymentSpot): string | undefined {
  const excess = getExcessVehicleCount(spot);
  if (excess) return `!${excess}`;
  return spot.vehicles_to_deploy ? String(spot.vehicles_to_deploy) : undefined;
}

/** Text offsets that place the counter in the head of the pin icon. Keyed by text size. */
export const counterOffsetByTextSize: Record<number, [x: number, y: number]> = {
  22: [0, -0.8],
  19: [0, -1],
  14: [-0.05, -0.7],
  12: [-0.05, -0.8],
  11: [-0.05, 0],
  10: [-0.05, 0],
};

/** Counters with more than two characters are wide and need a smaller text size. */
function getCounterTextSize(icon: string, isWide: boolean): number {
  if (icon.includes('large')) return isWide ? 19 : 22;
  // Check for both hyphens to find only the size "medium". The priority "medium" is at the end of the name, so no
  // hyphen follows it.
  if (icon.includes('-medium-')) return isWide ? 12 : 14;
  return isWide ? 10 : 11;
}

export function getFeatureFromSpot(spot: LocatedSpot, icon: string, index: number): Feature<Point> {
  const textField = getCounterText(spot);
  const textSize = getCounterTextSize(icon, (textField?.length ?? 0) > 2);
  const level = getExcessVehicleCount(spot) ? 3 : (sortLevelByPriority[spot.priority ?? LOW] ?? 0);
  return {
    type: 'Feature',
    id: spot.id,
    geometry: {type: 'Point', coordinates: [spot.lng, spot.lat]},
    properties: {
      spotId: spot.id,
      spotName: spot.name ?? '',
      icon,
      anchorPosition: icon.includes('small') ? 'center' : 'bottom',
      sortKey: level * 1_000_000 + index,
      ...(textField !== undefined && {textField}),
      textSize,
      textOffset: counterOffsetByTextSize[textSize],
    },
  };
}
