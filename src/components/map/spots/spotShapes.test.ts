import {RentalAreaDeploymentSpotPriorities as Priorities} from '../../../gen/didodoVazaz/enums/RentalAreaDeploymentSpotPriorities';
import {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';
import type {DeploymentSpot} from '../../../gen/didodoVazaz/records/DeploymentSpot';
import {getFeatureFromSpot, getSpotMarker, type LocatedSpot, resolveSpotsOverlapping} from './spotShapes';

const {HIGH, MEDIUM, LOW} = Priorities;
const place = {lat: 54.6872, lng: 25.2797};
const overfullSpotFields = {vehicles_to_deploy: 0, vehicles_deployed: 12, vehicle_amount: 10};
const ebikeSpotFields = {vehicle_types: [VehicleType.EBIKE, VehicleType.SCOOTER], vehicle_type: VehicleType.SCOOTER};

it.each<[Partial<DeploymentSpot>, zoom: number, selected: boolean, icon: string, properties: object]>([
  [
    {priority: HIGH, vehicles_to_deploy: 4},
    12,
    true,
    'scooter-large-high-counter',
    {textField: '4', textSize: 22, textOffset: [0, -0.8], anchorPosition: 'bottom', sortKey: 2_000_007},
  ],
  [
    {priority: HIGH, vehicles_to_deploy: 120},
    12,
    true,
    'scooter-large-high-counter',
    {textField: '120', textSize: 19, textOffset: [0, -1]},
  ],
  [
    overfullSpotFields,
    16,
    false,
    'scooter-medium-critical',
    {textField: '!2', textSize: 14, textOffset: [-0.05, -0.7], sortKey: 3_000_007},
  ],
  [{...overfullSpotFields, ...ebikeSpotFields}, 16, true, 'ebike-large-critical-counter', {textField: '!2'}],
  [
    {...overfullSpotFields, vehicle_amount: undefined},
    16,
    true,
    'scooter-large-booked',
    {textField: undefined, sortKey: 7},
  ],
  [
    {priority: MEDIUM, vehicles_to_deploy: 120},
    14.99,
    false,
    'scooter-small-medium',
    {textSize: 10, textOffset: [-0.05, 0], anchorPosition: 'center', sortKey: 1_000_007},
  ],
  [
    {vehicles_to_deploy: 2, vehicle_type: VehicleType.EBIKE},
    15,
    false,
    'ebike-medium-medium',
    {textField: '2', sortKey: 7},
  ],
  [{priority: 'unknown' as never, vehicles_to_deploy: 2}, 15, false, 'scooter-medium-medium', {textField: '2'}],
  [{priority: LOW}, 15, true, 'scooter-large-low-normal', {textField: undefined, sortKey: 7}],
])('shows %j at zoom %d, selected: %s, as %s', (fields, zoomLevel, isSelected, icon, properties) => {
  const spot = {id: 1, ...place, ...fields};
  const name = getSpotMarker({spot, isSelected, zoomLevel});
  expect(name).toBe(`deployment-spot-${icon}`);
  expect({textField: undefined, ...getFeatureFromSpot(spot, name, 7).properties}).toMatchObject(properties);
});

it('spreads out spots that share a position, clockwise from the north, and leaves the others alone', () => {
  const spots: LocatedSpot[] = [
    {id: 1, ...place},
    {id: 2, lat: place.lat + 0.00001, lng: place.lng},
    {id: 3, lat: place.lat + 0.000004, lng: place.lng},
    {id: 4, ...place},
  ];
  const metres = resolveSpotsOverlapping(spots).map(({id, lat, lng}) => [
    id,
    Math.round((lat - place.lat) * 111_111 * 10) / 10,
    Math.round((lng - place.lng) * 111_111 * Math.cos((place.lat * Math.PI) / 180) * 10) / 10,
  ]);
  expect(metres).toEqual([
    [1, 5, 0],
    [3, -2.5, 4.3],
    [4, -2.5, -4.3],
    [2, 1.1, 0],
  ]);
});
