import {RentalCityAreaType} from '../src/gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleTaskState} from '../src/gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../src/gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../src/gen/didodoVazaz/enums/VehicleType';
import {defaultCity} from './cities';
import {makeCityAreas} from './features/cityAreas';
import type {StoredDeploySession} from './features/deploySession';
import {getNowInSeconds} from './getNowInSeconds';
import {BACKEND_ORIGIN} from './origin';
import type {GeoPosition, SeededRandom} from './seededRandom';

const SECONDS_PER_HOUR = 3600;
const sampleWorkers = [
  {charger_id: 201, charger_first_name: 'Milda', charger_last_name: 'Rask'},
  {charger_id: 202, charger_first_name: 'Tomas', charger_last_name: 'Verne'},
  {charger_id: 203, charger_first_name: 'Greta', charger_last_name: 'Moss'},
];
const namelessWorker = {charger_id: 4711, charger_first_name: '', charger_last_name: ''};
const {CLOSED, FAILED} = VehicleTaskState;

interface DeploySessionPlace extends Partial<GeoPosition> {
  city_area_id?: number;
}

/** Creates about 20 finished deploy sessions in the default city. The newest one is a few hours old. */
export function makeDeploySessions(random: SeededRandom): StoredDeploySession[] {
  const {id: city_id, center} = defaultCity;
  const atSpots: DeploySessionPlace[] = makeCityAreas()
    .filter(area => area.city_id === city_id && area.type === RentalCityAreaType.DEPLOYMENT_SPOT && area.icon)
    .slice(0, 8)
    .map(({id, icon}) => ({city_area_id: id, lat: icon!.lat, lng: icon!.lng}));
  const beside = (lat: number, lng: number): DeploySessionPlace => ({lat: center.lat + lat, lng: center.lng + lng});
  const places: DeploySessionPlace[] = [
    ...atSpots,
    ...Array.from({length: 7}, () => beside((random.next() - 0.5) * 0.02, (random.next() - 0.5) * 0.03)),
    // Four sessions within a few meters of each other, so the app shows their photos as a group.
    ...[0, 1, 2, 3].map(step => beside(0.0012 + step * 0.00003, 0.0015)),
    {},
  ];
  return places.map((place, index) => ({
    id: index + 1,
    city_id,
    ...place,
    photo_url: `${BACKEND_ORIGIN}/__photos/deploy-${index + 1}.png`,
    created: getNowInSeconds() - (3 + index * 5) * SECONDS_PER_HOUR,
    ...(index === 1 ? namelessWorker : sampleWorkers[index % sampleWorkers.length]!),
    vehicles: Array.from({length: 1 + (index % 4)}, (_, vehicle) => ({
      vehicle_uuid: `${random.integer(100, 999)}-${random.integer(100, 999)}`,
      vehicle_type: index % 3 === 2 ? VehicleType.EBIKE : VehicleType.SCOOTER,
      task_type: vehicle % 2 ? VehicleTaskType.REBALANCE : VehicleTaskType.DEPLOY,
      task_state: vehicle === 2 ? FAILED : CLOSED,
    })),
  }));
}
