import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {VehicleTaskPriority} from '../../../gen/didodoVazaz/enums/VehicleTaskPriority';
import {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';
import {findTopMapFeature} from './findTopMapFeature';
import {getTaskIconOffset} from './markerStyles';
import {getVehiclesShape, getVehicleTasksShape, getVehicleWithTasksMarker, type MapVehicle} from './vehicleShapes';

const {LOW, NORMAL, HIGH, CRITICAL} = VehicleTaskPriority;
const {COLLECT, SEARCH, DEPLOY, PARK, BATTERY_SWAP, REBALANCE} = VehicleTaskType;

const lostScooterOptions = {vehicleType: VehicleType.SCOOTER, vehicleState: VehicleState.LOST};

it.each([
  [{...lostScooterOptions, zoomLvl: 13.9}, 'vehicle-scooter-small-normal'],
  [{...lostScooterOptions, zoomLvl: 14}, 'vehicle-lostscooter-medium-normal'],
  [{...lostScooterOptions, zoomLvl: 13, isSelected: true}, 'vehicle-lostscooter-large-normal'],
  [{vehicleType: VehicleType.EBIKE, zoomLvl: 14, vehiclePriority: CRITICAL}, 'vehicle-ebike-medium-critical'],
  [{vehicleType: VehicleType.MOPED, zoomLvl: 14, vehiclePriority: LOW}, 'vehicle-scooter-medium-low'],
  [{zoomLvl: 14, vehiclePriority: 9 as VehicleTaskPriority}, 'vehicle-scooter-medium-normal'],
])('returns the icon name for %j', (options, name) => {
  expect(getVehicleWithTasksMarker(options)).toBe(name);
});

const place = {lat: 54, lng: 25};
const task = (task_type: VehicleTaskType, priority: VehicleTaskPriority) => ({task_type, priority});

it('chooses icons by the most urgent task, and leaves out vehicles without a position', () => {
  const vehicles: MapVehicle[] = [
    {vehicle_id: 1, ...place, tasks: [task(COLLECT, LOW), task(SEARCH, HIGH)]},
    {vehicle_id: 2, lng: 25},
    {vehicle_id: 3, ...place, vehicle_type: VehicleType.EBIKE},
  ];
  const addFeatureProperties = ({vehicle_id: id}: MapVehicle) => ({opacity: id === 3 ? 0.5 : 1});
  const {features} = getVehiclesShape({vehicles, zoomLevel: 15, addFeatureProperties});
  expect(features.map(({properties}) => properties)).toEqual([
    {icon: 'vehicle-scooter-medium-high', vehicleId: 1, vehicleKey: '1', sortKey: 2036, opacity: 1},
    {icon: 'vehicle-ebike-medium-normal', vehicleId: 3, vehicleKey: '3', sortKey: 1036, opacity: 0.5},
  ]);
  expect(features[0]!.geometry).toEqual({type: 'Point', coordinates: [25, 54]});
});

it('returns the topmost of the pressed vehicles, regardless of their order', () => {
  const vehicles: MapVehicle[] = [
    {vehicle_id: 1, ...place, tasks: [task(COLLECT, LOW)]},
    {vehicle_id: 2, ...place, lat: 54.1, tasks: [task(COLLECT, HIGH)]},
    {vehicle_id: 3, ...place, tasks: [task(COLLECT, HIGH)]},
  ];
  const {features} = getVehiclesShape({vehicles, zoomLevel: 15});
  expect(findTopMapFeature(features)?.id).toBe(3);
  expect(findTopMapFeature([...features].reverse())?.id).toBe(3);
  const cluster = {...features[0]!, id: 9, properties: {cluster: true}};
  expect(findTopMapFeature([...features, cluster])?.id).toBe(9);
  expect(findTopMapFeature([])).toBeUndefined();
});

it('sorts tasks by priority and keeps the order of equally urgent ones', () => {
  const tasks = [
    task(COLLECT, NORMAL),
    task(SEARCH, LOW),
    task(DEPLOY, CRITICAL),
    task(PARK, NORMAL),
    task(BATTERY_SWAP, CRITICAL),
    task(REBALANCE, HIGH),
  ];
  const shape = (zoomLevel: number) => getVehicleTasksShape({vehicles: [{vehicle_id: 1, ...place, tasks}], zoomLevel});
  expect(shape(14).features.map(({properties}) => [properties?.place, properties?.icon])).toEqual([
    ['0', 'task-deploy'],
    ['1', 'task-battery_swap'],
    ['2', 'task-rebalance'],
    ['3', 'task-collect'],
    ['4', 'task-park'],
    ['5', 'task-search'],
  ]);
  expect(shape(13.99).features).toEqual([]);
});

it.each([
  [0, -17.68, -22.68],
  [1, 0, -30],
  [2, 17.68, -22.68],
  [3, 25, -5],
])('places task %i around the pin', (index, x, y) => {
  const offset = getTaskIconOffset(index);
  expect(offset[0]).toBeCloseTo(x, 2);
  expect(offset[1]).toBeCloseTo(y, 2);
});
