import {encode} from '@mapbox/polyline';
import {z} from 'zod';

import {RentalCityAreaType} from '../../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {CityArea} from '../../src/gen/didodoVazaz/records/CityArea';
import {endpoints} from '../../src/gen/didodoVazaz/rentalCityArea/endpoints';
import {cities, type City, findCity} from '../cities';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {BACKEND_ORIGIN} from '../origin';
import type {GeoPosition} from '../seededRandom';

export interface StoredCityArea extends CityArea {
  city_id: number;
  vehicle_types: VehicleType[];
  /** Maximum number of vehicles in the area. Areas without a maximum aren't part of the area statistics. */
  allowed_vehicle_count?: number;
}

/** Distance from the city center in meters. `x` points east and `y` points north. */
type PointInMeters = [x: number, y: number];

const METERS_PER_DEGREE = 111_320;

const toGeoPosition = ({lat, lng}: GeoPosition, [x, y]: PointInMeters): GeoPosition => ({
  lat: lat + y / METERS_PER_DEGREE,
  lng: lng + x / (METERS_PER_DEGREE * Math.cos((lat * Math.PI) / 180)),
});

const polarToPoint = (angle: number, distance: number): PointInMeters => [
  distance * Math.cos(angle),
  distance * Math.sin(angle),
];

const createCirclePoints = ([x, y]: PointInMeters, radius: number, corners = 24): PointInMeters[] =>
  Array.from({length: corners}, (_, index) => {
    const [dx, dy] = polarToPoint((index / corners) * 2 * Math.PI, radius * (1 + 0.12 * Math.sin(index * 1.7)));
    return [x + dx, y + dy];
  });

/** Returns the outline of a ring sector around the city center. Angles are in radians, radii in meters. */
function createRingSectorPoints(from: number, to: number, inner: number, outer: number): PointInMeters[] {
  const arc = (radius: number) =>
    Array.from({length: 9}, (_, step) => polarToPoint(from + ((to - from) * step) / 8, radius));
  return [...arc(outer), ...arc(inner).reverse()];
}

interface AreaTemplate {
  type: RentalCityAreaType;
  name: string;
  /** Six hex digits, without a leading "#". */
  color: string;
  /** Alpha channel as two hex digits. */
  opacity?: string;
  polygons: {ring: PointInMeters[]; holes?: PointInMeters[][]}[];
  iconAt?: PointInMeters;
  hasIconImage?: boolean;
  index?: number;
  vehicleTypes?: VehicleType[];
  allowedVehicles?: number;
}

const AreaType = RentalCityAreaType;
const districtNames = ['Harbourside', 'Northfield', 'Mill Quarter', 'Eastgate', 'Hillcrest', 'Southbank'];

const responsibilityAreas = districtNames.map((name, index): [number, AreaTemplate] => {
  const [from, to] = [(index / 6) * 2 * Math.PI, ((index + 1) / 6) * 2 * Math.PI];
  return [
    1 + index,
    {
      type: AreaType.CHARGER_RESPONSIBILITY,
      name,
      color: ['8E44AD', '2E86C1', '16A085', 'D68910', 'CB4335', '5D6D7E'][index]!,
      opacity: '1f',
      index: index + 1,
      polygons: [{ring: createRingSectorPoints(from, to, 300, 4200)}],
      iconAt: polarToPoint((from + to) / 2, 2300),
      allowedVehicles: [38, 49, 60, 30, 45, 50][index],
    },
  ];
});

const deploymentSpotAreaTemplates = Array.from({length: 10}, (_, index): [number, AreaTemplate] => {
  // The first spot is in the city center, where tests place the worker by default. Spot 8 (e-bikes) is in the same
  // place as spot 4 (scooters).
  const place = index === 7 ? 3 : index;
  const middle = polarToPoint(place * 2.4, place && 350 + place * 260);
  return [
    11 + index,
    {
      type: AreaType.DEPLOYMENT_SPOT,
      name: `Spot ${index + 1}`,
      color: '1E8449',
      polygons: [{ring: createCirclePoints(middle, 45, 8)}],
      iconAt: middle,
      hasIconImage: true,
      vehicleTypes: index === 3 ? [VehicleType.SCOOTER] : index === 7 ? [VehicleType.EBIKE] : undefined,
    },
  ];
});

const createRoundAreaTemplate = (
  type: RentalCityAreaType,
  name: string,
  color: string,
  middle: PointInMeters,
  radius: number,
): AreaTemplate => ({
  type,
  name,
  color,
  polygons: [{ring: createCirclePoints(middle, radius)}],
  iconAt: middle,
  hasIconImage: true,
});

const otherAreaTemplates = [
  {
    type: AreaType.ALLOWED,
    name: 'Riding area',
    color: '58D68D',
    opacity: '14',
    // The hole in the center is the old town, where riding isn't allowed.
    polygons: [{ring: createCirclePoints([0, 0], 5200, 48), holes: [createCirclePoints([0, 0], 240)]}],
  },
  {
    type: AreaType.NO_PARKING,
    name: 'Both banks of the river',
    color: 'E74C3C',
    polygons: [{ring: createCirclePoints([-900, 1100], 260)}, {ring: createCirclePoints([-300, 1350], 220)}],
    iconAt: [-900, 1100] satisfies PointInMeters,
    hasIconImage: true,
  },
  createRoundAreaTemplate(AreaType.NO_PARKING, 'Station forecourt', 'E74C3C', [1100, -600], 160),
  createRoundAreaTemplate(AreaType.NO_PARKING, 'Hospital', 'E74C3C', [-2100, -900], 190),
  createRoundAreaTemplate(AreaType.NO_GO_ZONE, 'Cemetery', '7B241C', [2200, 1500], 300),
  createRoundAreaTemplate(AreaType.NO_GO_ZONE, 'Freight yard', '7B241C', [-2800, 1900], 340),
  createRoundAreaTemplate(AreaType.SPEED_LIMITED, 'Market square', 'F4D03F', [420, 380], 170),
  createRoundAreaTemplate(AreaType.SPEED_LIMITED, 'Lakeside walk', 'F4D03F', [1800, -2200], 380),
  createRoundAreaTemplate(AreaType.MANDATORY_PARKING, 'Castle hill', '5DADE2', [-500, -450], 210),
  createRoundAreaTemplate(AreaType.PREFERRED_PARKING, 'University', '48C9B0', [900, 1500], 180),
  createRoundAreaTemplate(AreaType.PREFERRED_PARKING, 'Concert hall', '48C9B0', [-1400, -1900], 150),
  createRoundAreaTemplate(AreaType.WAREHOUSE, 'Warehouse', '566573', [3000, -500], 130),
  {
    ...createRoundAreaTemplate(AreaType.RESTRICTED, 'Tram lanes', 'A04000', [150, -1300], 200),
    vehicleTypes: [VehicleType.SCOOTER],
  },
  {
    ...createRoundAreaTemplate(AreaType.RESTRICTED, 'Forest trails', 'A04000', [-3200, -2100], 420),
    vehicleTypes: [VehicleType.EBIKE],
  },
].map((template, index): [number, AreaTemplate] => [21 + index, template]);

function toStoredArea(city: City, number: number, template: AreaTemplate): StoredCityArea {
  const {
    type,
    name,
    color,
    opacity = '40',
    polygons,
    iconAt,
    hasIconImage,
    index,
    vehicleTypes,
    allowedVehicles,
  } = template;
  const encodeRing = (ring: PointInMeters[]) =>
    encode([...ring, ring[0]!].map(point => toGeoPosition(city.center, point)).map(({lat, lng}) => [lat, lng]));
  return {
    id: city.id * 1000 + number,
    city_id: city.id,
    vehicle_types: vehicleTypes ?? [VehicleType.SCOOTER, VehicleType.EBIKE],
    name,
    type,
    ...(index && {index}),
    ...(allowedVehicles !== undefined && {allowed_vehicle_count: allowedVehicles}),
    display_style: {
      fill_color: `#${color}${opacity}`,
      border_color: `#${color}cc`,
      border_width: 2,
      icon_color: `#${color}`,
    },
    ...(iconAt && {
      icon: {
        ...toGeoPosition(city.center, iconAt),
        ...(hasIconImage && {image_url: `${BACKEND_ORIGIN}/__photos/${type}.png`}),
      },
    }),
    polygon: polygons.map(({ring, holes}) => ({
      locations: encodeRing(ring),
      ...(holes && {holes: holes.map(encodeRing)}),
    })),
  };
}

export const makeCityAreas = (): StoredCityArea[] =>
  cities.flatMap(city =>
    [...responsibilityAreas, ...deploymentSpotAreaTemplates, ...otherAreaTemplates].map(([number, template]) =>
      toStoredArea(city, number, template),
    ),
  );

export const cityAreas: BackendFeature = {
  seed: () => ({city_areas: Object.fromEntries(makeCityAreas().map(area => [area.id, area]))}),
  handlers: [
    createEndpointHandler(endpoints.chargerCityAreaGetListV2, {
      body: z.object({
        filters: z
          .object({ids: z.array(z.number()).optional(), vehicle_types: z.array(z.enum(VehicleType)).optional()})
          .optional(),
      }),
      handle: ({state, query, body: {filters: {ids, vehicle_types} = {}}}) => {
        const city = findCity(query);
        return {
          areas: Object.values(state.city_areas)
            .filter(area => area.city_id === city.id)
            .filter(area => !ids || ids.includes(area.id))
            .filter(area => !vehicle_types?.length || vehicle_types.some(type => area.vehicle_types.includes(type)))
            .map(({city_id: _city, vehicle_types: _types, allowed_vehicle_count: _allowed, ...area}) => area),
        };
      },
    }),
  ],
};
