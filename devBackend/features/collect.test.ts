import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');
const callApi = (username: string, path: string, body: object) =>
  backend.callApi(username, `${path}?gps_lat=54.7&gps_lng=25.3`, body);

const vehicle_uuid = '123-456';
const task = (task_type: string, state = 'opened') => ({task_type, state});
const patchTestVehicle = (vehicle: object) => backend.controls.patchState({vehicles: {11: vehicle}});
const getTestVehicle = () => backend.controls.getState().vehicles[11]!;

beforeEach(() => patchTestVehicle({uuid: vehicle_uuid, state: 'lost', iot_id: 131075}));

it('assigns a collected vehicle to the worker, and restores everything if collecting is canceled', async () => {
  const vehicle_tasks = [task('collect'), task('rebalance'), task('search'), task('battery_swap')];
  patchTestVehicle({vehicle_tasks, missing_spare_part_report: {items: [{item_id: 'bell', quantity: 1}]}});
  const before = getTestVehicle();
  const getList = async () =>
    (await callApi('contractor', '/charger/getVehiclesByCity', {request_cluster_info: false, filter_values_v2: {}}))
      .data;
  expect(await getList()).toMatchObject({vehicles: [{vehicle_id: 11}], lost_vehicles: {131075: {vehicle_id: 11}}});

  expect(await callApi('contractor', '/collect/collect', {vehicle_uuid})).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({
    state: 'collected',
    vehicle_tasks: [
      task('collect', 'in_progress'),
      task('rebalance', 'in_progress'),
      task('search', 'closed'),
      task('battery_swap'),
    ],
  });
  expect(await getList()).toEqual({vehicles: [], lost_vehicles: {}});
  const getWork = () =>
    Object.values(backend.controls.liveState.task_sessions)
      .filter(({vehicle_id}) => vehicle_id === 11)
      .map(({task_type, task_status, charger_id}) => [task_type, task_status, charger_id]);
  expect(getWork()).toEqual([
    ['collect', 'IN_PROGRESS', 101],
    ['rebalance', 'IN_PROGRESS', 101],
    ['search', 'COMPLETED', 101],
  ]);

  expect(await callApi('patrol', '/collect/collect', {vehicle_uuid})).toMatchObject({
    message: 'VEHICLE_WAS_COLLECTED_NOT_BY_CHARGER',
  });
  expect(await callApi('patrol', '/collect/cancel', {vehicle_uuid})).toMatchObject({
    message: 'VEHICLE_IS_NOT_IN_COLLECTED_STATE',
  });
  expect(await callApi('contractor', '/collect/cancel', {vehicle_uuid})).toMatchObject({code: 0});
  expect(getTestVehicle()).toEqual(before);
  expect(getWork()).toEqual([]);
});

it.each([
  ['that needs a safety check', {state: 'operational', safety_check_required: true}, {code: 10503}],
  ['that was sold', {state: 'sold'}, {message: 'SCOOTER_CANNOT_BE_COLLECTED'}],
])('does not let a worker collect a vehicle %s', async (_name, vehicle, expectedError) => {
  patchTestVehicle(vehicle);
  expect(await callApi('contractor', '/collect/collect', {vehicle_uuid})).toMatchObject(expectedError);
  expect(getTestVehicle()).toMatchObject(vehicle);
});

it('returns the last scan with the vehicle details, and missing parts only with the vehicle state', async () => {
  const vehicle_handle = {type: 'uuid', value: vehicle_uuid};
  const missing_spare_part_report = {items: [{item_id: 'bell', quantity: 1}]};
  patchTestVehicle({missing_spare_part_report});
  const getDetails = async (scan: object) =>
    (await callApi('mechanic', '/vehicle/getDetailsByIdentifier', {vehicle_handle, ...scan})).data;

  expect(await getDetails({is_scanned: false, is_scanned_by_bluetooth: false})).not.toHaveProperty('last_scanned_ts');
  const scanned = await getDetails({is_scanned: false, is_scanned_by_bluetooth: true});
  expect(scanned).toMatchObject({
    iot_id: 131075,
    last_scanned_ts: expect.any(Number),
    last_scanned_lat: 54.7,
    last_scanned_lng: 25.3,
  });
  expect(scanned).not.toHaveProperty('missing_spare_part_report');
  expect((await callApi('mechanic', '/service/getVehicleState', {vehicle_handle})).data).toMatchObject({
    vehicle: {uuid: vehicle_uuid, state: 'lost', charge: 80},
    missing_spare_part_report,
  });
});
