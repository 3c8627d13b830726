import {z} from 'zod';

import {RentalAreaDeploymentSpotPriorities} from '../../src/gen/didodoVazaz/enums/RentalAreaDeploymentSpotPriorities';
import {RentalCityAreaType} from '../../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {DeploymentSpot} from '../../src/gen/didodoVazaz/records/DeploymentSpot';
import {endpoints} from '../../src/gen/didodoVazaz/rentalOpsDeploymentSpot/endpoints';
import {throwApiError} from '../apiError';
import {cities, type City, defaultCity, findCity} from '../cities';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNowInSeconds} from '../getNowInSeconds';
import {groupByResponsibilityArea} from '../groupByResponsibilityArea';
import {BACKEND_ORIGIN} from '../origin';
import {makeCityAreas} from './cityAreas';

export interface StoredSpot extends DeploymentSpot {
  city_id: number;
  lat: number;
  lng: number;
  images?: string[];
}

const {HIGH, MEDIUM, LOW} = RentalAreaDeploymentSpotPriorities;
const SPOT_LOCK_SECONDS = 900;

type SpotTemplate = Omit<StoredSpot, 'id' | 'city_id' | 'lat' | 'lng'>;
const toPhotoUrls = (...names: string[]) => names.map(name => `${BACKEND_ORIGIN}/__photos/${name}.png`);

/** Sample data for a city's spots, in the order of their IDs. The first spot is in the city center. */
const spotTemplates: SpotTemplate[] = [
  {
    priority: HIGH,
    vehicles_to_deploy: 6,
    vehicles_deployed: 4,
    vehicle_amount: 10,
    description:
      'In front of the town hall, between the bicycle stands and the fountain. Leave the tactile paving free.',
    images: toPhotoUrls('town-hall', 'town-hall-stands', 'town-hall-from-above'),
  },
  {priority: MEDIUM, vehicles_to_deploy: 120, vehicles_deployed: 15, vehicle_amount: 135},
  {priority: LOW, vehicles_to_deploy: 3, vehicles_deployed: 2, vehicle_amount: 5},
  {priority: HIGH, vehicles_to_deploy: 4, vehicles_deployed: 1, vehicle_amount: 5, images: toPhotoUrls('corner-shop')},
  {vehicles_to_deploy: 2, vehicles_deployed: 0, description: 'Along the wall of the school'},
  {priority: MEDIUM, vehicles_to_deploy: 0, vehicles_deployed: 12, vehicle_amount: 10},
  {priority: LOW, vehicles_to_deploy: 0, vehicles_deployed: 8, vehicle_amount: 8},
  {priority: MEDIUM, vehicles_to_deploy: 5, vehicles_deployed: 0, vehicle_amount: 5},
  {priority: HIGH, vehicles_to_deploy: 12, vehicles_deployed: 3, vehicle_amount: 15},
  {priority: LOW, vehicles_deployed: 1, vehicle_amount: 6},
];

function makeSpots(): StoredSpot[] {
  const areas = makeCityAreas().filter(({type}) => type === RentalCityAreaType.DEPLOYMENT_SPOT);
  return cities.flatMap(city =>
    areas
      .filter(({city_id}) => city_id === city.id)
      .map(({id, name, city_id, vehicle_types, icon}, index) => ({
        id,
        name,
        city_id,
        vehicle_types,
        lat: icon!.lat,
        lng: icon!.lng,
        ...spotTemplates[index % spotTemplates.length],
      })),
  );
}

/** Converts a spot to the record that the API returns. Expired locks are left out. */
function toListedSpot({city_id: _city, images: _images, spot_block: block, ...spot}: StoredSpot): DeploymentSpot {
  return {...spot, ...((block?.active_until ?? 0) > getNowInSeconds() && {spot_block: block})};
}

function createSpotClusterInfo(state: DevState, city: City, spots: StoredSpot[]) {
  const {groups, outside} = groupByResponsibilityArea(state, city, spots);
  const clusters = groups.map(({area, centroid, items}) => ({
    area_id: area.id,
    centroid,
    spot_ids: items.map(({id}) => id),
    name: area.name.charAt(0),
    color: area.display_style.icon_color,
  }));
  return {clusters, non_clustered_spot_ids: outside.map(({id}) => id)};
}

const getSpotById = ({deployment_spots}: DevState, id: number) =>
  deployment_spots[id] ?? throwApiError(404, 'SPOT_NOT_FOUND', {title: 'No such spot', text: 'This spot is gone'});
const body = z.object({spot_id: z.number()});

export const deploymentSpots: BackendFeature = {
  seed: () => ({deployment_spots: Object.fromEntries(makeSpots().map(spot => [spot.id, spot]))}),
  completeRecord: {
    deployment_spots(id, given, known) {
      if (known) return given;
      return {
        id: Number(id),
        city_id: defaultCity.id,
        lat: defaultCity.center.lat + (Number(id) % 10) * 0.0002,
        lng: defaultCity.center.lng + 0.0005,
        vehicle_types: [VehicleType.SCOOTER, VehicleType.EBIKE],
        ...given,
      };
    },
  },
  handlers: [
    createEndpointHandler(endpoints.deploymentSpotGetSpots, {
      body: z.object({
        filters: z.object({vehicle_types: z.array(z.enum(VehicleType)).optional()}).optional(),
        request_cluster_info: z.boolean(),
      }),
      handle: ({state, query, body: {filters, request_cluster_info}}) => {
        const city = findCity(query);
        const requestedTypes = filters?.vehicle_types ?? [];
        const spots = Object.values(state.deployment_spots)
          .filter(({city_id}) => city_id === city.id)
          .filter(
            ({vehicle_types: types = []}) =>
              !requestedTypes.length || requestedTypes.some(type => types.includes(type)),
          );
        return {
          list: spots.map(toListedSpot),
          ...(request_cluster_info && {cluster_info: createSpotClusterInfo(state, city, spots)}),
        };
      },
    }),
    createEndpointHandler(endpoints.deploymentSpotLockSpotForCharger, {
      body,
      handle: ({state, user, body: {spot_id}}) => {
        const spot = getSpotById(state, spot_id);
        if (toListedSpot(spot).spot_block) {
          throwApiError(400, 'SPOT_ALREADY_BLOCKED', {
            title: 'Spot is taken',
            text: 'Another worker has locked this spot',
          });
        }
        spot.spot_block = {active_until: getNowInSeconds() + SPOT_LOCK_SECONDS, initiator_id: user.id};
        return {spot_block: spot.spot_block};
      },
    }),
    createEndpointHandler(endpoints.deploymentSpotUnlockSpotForCharger, {
      body,
      handle: ({state, user, body: {spot_id}}) => {
        const spot = getSpotById(state, spot_id);
        if (toListedSpot(spot).spot_block?.initiator_id !== user.id) {
          throwApiError(400, 'SPOT_BLOCK_NOT_FOUND', {title: 'Not your lock', text: 'You have not locked this spot'});
        }
        delete spot.spot_block;
      },
    }),
    createEndpointHandler(endpoints.deploymentSpotBlockSpotAsOccupied, {
      body,
      handle: ({state, body: {spot_id}}) => {
        const spot = getSpotById(state, spot_id);
        spot.vehicles_to_deploy = 0;
        delete spot.spot_block;
      },
    }),
    createEndpointHandler(endpoints.deploymentSpotGetSpotImages, {
      body,
      handle: ({state, body: {spot_id}}) => ({images: getSpotById(state, spot_id).images ?? []}),
    }),
  ],
};
