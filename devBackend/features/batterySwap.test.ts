import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');
const vehicle_uuid = '123-456';
const callApi = (path: string, body: object = {vehicle_uuid}) => backend.callApi('contractor', path, body);
const openCompartmentApiPath = '/vehicle/openBatteryCompartment';
const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

const patchTestVehicle = (vehicle: object) => backend.controls.patchState({vehicles: {11: vehicle}});
const getTestVehicle = () => backend.controls.getState().vehicles[11]!;

beforeEach(() =>
  patchTestVehicle({
    uuid: vehicle_uuid,
    vehicle_tasks: [{task_type: 'battery_swap'}],
    battery_compartment: {opens_after_seconds: 0.05, closes_after_seconds: 0.1},
  }),
);

it('opens the compartment and closes it with a full battery, unless the swap was canceled', async () => {
  expect(await callApi(openCompartmentApiPath)).toMatchObject({
    code: 0,
    data: {vehicle_uuid, should_block_screen: true},
  });
  expect(getTestVehicle()).toMatchObject({is_battery_compartment_open: false, vehicle_tasks: [{state: 'in_progress'}]});
  await callApi('/vehicle/failBatterySwap');
  expect(getTestVehicle().vehicle_tasks).toMatchObject([{state: 'opened'}]);
  await wait(300);
  expect(getTestVehicle()).toMatchObject({is_battery_compartment_open: false, charge: 80});
  await callApi(openCompartmentApiPath);
  await wait(300);
  expect(getTestVehicle()).toMatchObject({charge: 100, vehicle_tasks: [{state: 'closed'}]});
  expect(backend.controls.getState().battery_swap_sessions[101]).toEqual({batteries_left: 18, is_expired: false});
});

it('keeps the compartment state that a test has set', async () => {
  await callApi(openCompartmentApiPath);
  patchTestVehicle({is_battery_compartment_open: true});
  await wait(300);
  expect(getTestVehicle()).toMatchObject({is_battery_compartment_open: true, charge: 80});
});

it('unlocks a vehicle for a test only through the endpoint for its state', async () => {
  const wrongState = {message: 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION'};
  expect(await callApi('/service/unlockForTest')).toMatchObject(wrongState);
  const {data} = await callApi('/vehicle/unlockForTest', {vehicle_uuid, to_park: true});
  expect(getTestVehicle().unlocked_for_test_until).toBe(data.unlocked_for_test_until);
  patchTestVehicle({state: 'collected'});
  expect(await callApi('/vehicle/lockAfterTest')).toMatchObject(wrongState);
  await callApi('/service/lockAfterTest');
  expect(getTestVehicle()).not.toHaveProperty('unlocked_for_test_until');
  patchTestVehicle({iot: null});
  expect(await callApi('/vehicle/ring', {vehicle_id: 11})).toMatchObject({message: 'VEHICLE_IOT_DETACHED'});
});
