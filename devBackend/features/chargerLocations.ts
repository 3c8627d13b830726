import {z} from 'zod';

import {endpoints} from '../../src/gen/didodoVazaz/rentalOperationUser/endpoints';
import {defaultCity, findCity, findNearestCity} from '../cities';
import {type BackendFeature, createEndpointHandler} from '../feature';

export interface StoredWorkerLocation {
  lat: number;
  lng: number;
  stored_at: string;
  /** The worker is shown as offline after this time, unless the worker's app has uploaded a new position by then. */
  online_until: string;
}

const LOCATION_UPLOAD_INTERVAL_SECONDS = 10;
const ONLINE_DURATION_SECONDS = 60;

const getIsoTimeAfter = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

const SEEDED_LOCATION_TIME = '2025-01-01T08:00:00.000Z';
/**
 * IDs of simulated workers who walk around a block every four minutes. A worker stops walking when somebody logs in as
 * that worker and the app uploads a real position.
 */
const walkingWorkerIds = [101, 102];
const WALKING_LOOP_DURATION_MS = 240_000;

function getCurrentWorkerPosition(id: number, place: StoredWorkerLocation): {lat: number; lng: number} {
  const {lat, lng} = place;
  if (!walkingWorkerIds.includes(id) || place.stored_at !== SEEDED_LOCATION_TIME) return {lat, lng};
  const angle = (Date.now() / WALKING_LOOP_DURATION_MS + id / 7) * 2 * Math.PI;
  return {lat: lat + 0.0009 * Math.sin(angle), lng: lng + 0.0016 * Math.cos(angle)};
}

export const chargerLocations: BackendFeature = {
  seed: random => ({
    // Simulated co-workers: two of them walk, the others stay in place. The last one is offline.
    charger_locations: Object.fromEntries(
      [101, 102, 103, 104, 105, 106, 107].map(id => [
        id,
        {
          ...random.pickPositionNear(defaultCity.center, walkingWorkerIds.includes(id) ? 400 : 1500),
          stored_at: SEEDED_LOCATION_TIME,
          online_until: id === 107 ? '2025-01-01T08:01:00.000Z' : '2100-01-01T00:00:00.000Z',
        },
      ]),
    ),
  }),
  handlers: [
    createEndpointHandler(endpoints.chargerStoreLocation, {
      body: z.object({
        language: z.string(),
        version: z.string(),
        device_uid: z.string(),
        device_name: z.string(),
        device_type: z.string(),
        device_os_version: z.string(),
        city_id: z.union([z.number(), z.string()]).optional(),
        gps_lat: z.number().min(-90).max(90),
        gps_lng: z.number().min(-180).max(180),
      }),
      handle: ({state, user, body}) => {
        state.charger_locations[user.id] = {
          lat: body.gps_lat,
          lng: body.gps_lng,
          stored_at: getIsoTimeAfter(0),
          online_until: getIsoTimeAfter(ONLINE_DURATION_SECONDS),
        };
        return {next_update_in_seconds: LOCATION_UPLOAD_INTERVAL_SECONDS};
      },
    }),
    createEndpointHandler(endpoints.chargerGetChargerLocations, {
      handle: ({state, query}) => {
        const city = findCity(query);
        const locations = Object.values(state.users).flatMap(({id, first_name, last_name}) => {
          const place = state.charger_locations[id];
          if (!place || findNearestCity(place) !== city) return [];
          return [
            {
              charger_id: id,
              first_name: {short: first_name},
              last_name: {short: `${last_name.charAt(0)}.`},
              is_online: new Date(place.online_until) > new Date(),
              ...getCurrentWorkerPosition(id, place),
            },
          ];
        });
        return {locations};
      },
    }),
  ],
};
