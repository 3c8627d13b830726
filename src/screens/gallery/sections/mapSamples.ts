import {encode} from '@mapbox/polyline';

import type {MapVehicle} from '../../../components/map/vehicles/vehicleShapes';
import {RentalCityAreaType} from '../../../gen/didodoVazaz/enums/RentalCityAreaType';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';
import type {ChargerLocation} from '../../../gen/didodoVazaz/records/ChargerLocation';
import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';

export const sampleCenter = {lat: 54.6872, lng: 25.2797};

/** Returns a position on a grid with cells of about 90 meters. */
const getGridPosition = (column: number, row: number) => ({
  lat: sampleCenter.lat - row * 0.0008,
  lng: sampleCenter.lng + column * 0.0014,
});

const {LOW, NORMAL, HIGH, CRITICAL} = VehicleTaskPriority;
const taskPriorities = [LOW, NORMAL, HIGH, CRITICAL];
const taskTypes = Object.values(VehicleTaskType);

const vehicleVariants = [VehicleType.SCOOTER, VehicleType.EBIKE].flatMap(type =>
  [VehicleState.OPERATIONAL, VehicleState.LOST].map(state => ({type, state})),
);

/**
 * A grid with one row for each kind of vehicle and one column for each priority. The last row has a vehicle without
 * tasks and one with six.
 */
export const sampleVehicles: MapVehicle[] = [
  ...vehicleVariants.flatMap(({type, state}, row) =>
    taskPriorities.map((priority, column) => {
      const firstTask = row + column;
      const taskCount = column + 1;
      return {
        vehicle_id: row * 10 + column + 1,
        type,
        state,
        ...getGridPosition(column - 1.5, row - 3),
        tasks: taskTypes.slice(firstTask, firstTask + taskCount).map(task_type => ({task_type, priority})),
      };
    }),
  ),
  {vehicle_id: 101, type: VehicleType.EBIKE, state: VehicleState.OPERATIONAL, ...getGridPosition(-1, 1.6), tasks: []},
  {
    vehicle_id: 106,
    type: VehicleType.SCOOTER,
    state: VehicleState.OPERATIONAL,
    ...getGridPosition(1, 1.6),
    tasks: taskTypes.slice(0, 6).map((task_type, index) => ({task_type, priority: taskPriorities[index % 4]})),
  },
];

/** Returns a rectangle as an encoded polyline. */
const encodeRectangle = (column: number, row: number, width: number, height: number) =>
  encode(
    [
      getGridPosition(column, row),
      getGridPosition(column + width, row),
      getGridPosition(column + width, row + height),
      getGridPosition(column, row + height),
    ].map(({lat, lng}): [number, number] => [lat, lng]),
  );

const createArea = (
  id: number,
  type: RentalCityAreaType,
  color: string,
  [column, row, width, height]: [number, number, number, number],
  index?: number | string,
): CityArea => ({
  id,
  type,
  index,
  name: `${type} ${id}`,
  display_style: {fill_color: `${color}40`, border_color: `${color}ff`, border_width: 3, icon_color: `${color}b0`},
  icon: {...getGridPosition(column + width / 2, row + height / 2), image_url: 'https://example.com/icon.png'},
  polygon: [{locations: encodeRectangle(column, row, width, height)}],
});

const noParkingArea = createArea(2, RentalCityAreaType.NO_PARKING, '#d81f30', [-2.3, 2.3, 2, 1.2]);

export const sampleAreas: CityArea[] = [
  createArea(1, RentalCityAreaType.CHARGER_RESPONSIBILITY, '#8d7bff', [-2.4, -3.6, 4.8, 4.2], 7),
  {...noParkingArea, polygon: [{...noParkingArea.polygon[0]!, holes: [encodeRectangle(-2, 2.5, 0.5, 0.8)]}]},
  createArea(3, RentalCityAreaType.ALLOWED, '#2a9c64', [0.3, 2.3, 2, 1.2]),
  createArea(4, RentalCityAreaType.CHARGER_RESPONSIBILITY, '#ffb020', [-2.4, -6.4, 4.8, 2.2], 'B2'),
];

export const sampleClusters = [
  {area_id: 1, centroid: getGridPosition(-2, 3.9), name: '7', color: '#8d7bff', count: 9},
  {area_id: 2, centroid: getGridPosition(-0.8, 3.9), name: '8', color: '#ffb020', count: 99},
  {area_id: 3, centroid: getGridPosition(0.6, 3.9), name: '9', color: '#3ddc97', count: 499},
  {area_id: 4, centroid: getGridPosition(2, 3.9), name: '10', count: 5000},
  {area_id: 5, centroid: getGridPosition(0, 0), name: 'empty', count: 0},
];

export const sampleWorkerLocations: ChargerLocation[] = [
  {
    charger_id: 1,
    first_name: {short: 'Ana'},
    last_name: {short: 'Kov.'},
    is_online: true,
    ...getGridPosition(-2.2, 0.9),
  },
  {
    charger_id: 2,
    first_name: {short: 'Jūrė'},
    last_name: {short: 'Жук'},
    is_online: false,
    ...getGridPosition(2.3, 0.9),
  },
];
