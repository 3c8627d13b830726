import {defaultCity} from '../cities';
import type {GeoPosition} from '../seededRandom';
import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');
const callApi = (username: string, path: string, body?: object, {lat, lng}: GeoPosition = defaultCity.center) =>
  backend.callApi(username, `${path}?gps_lat=${lat}&gps_lng=${lng}`, body);

const uuid = '123-456';
const rebalanceTask = {task_type: 'rebalance', state: 'in_progress'} as const;
const patchTestVehicle = (fields: object) =>
  backend.controls.patchState({
    vehicles: {11: {uuid, state: 'collected', vehicle_tasks: [rebalanceTask], ...fields}},
  });
const getTestVehicle = () => backend.controls.getState().vehicles[11]!;

it.each([
  ['inside a spot', defaultCity.center, {failTaskOutsideOfSpot: false, failTaskDeployNearby: false}, 'closed'],
  [
    'outside all spots',
    {...defaultCity.center, lat: 54.6892},
    {failTaskOutsideOfSpot: true, failTaskDeployNearby: false},
    'failed',
  ],
  [
    'close to where it was collected',
    {...defaultCity.center, lat: 54.6882},
    {failTaskOutsideOfSpot: true, failTaskDeployNearby: true},
    'failed',
  ],
])('deploys a vehicle %s', async (_name, place, conditions, taskState) => {
  patchTestVehicle({held_by: 101});
  expect((await callApi('contractor', '/vehicle/getCollectedList')).data.vehicles).toEqual([
    expect.objectContaining({vehicle_id: 11}),
  ]);
  expect((await callApi('mechanic', '/vehicle/getCollectedList')).data.vehicles).toEqual([]);

  const evaluate = '/deploy/evaluateRebalanceTaskFailConditions';
  expect((await callApi('contractor', evaluate, {vehicle_uuid: uuid, is_scanned: true}, place)).data).toEqual(
    conditions,
  );
  expect(await callApi('mechanic', '/deploy/bookForDeployment', {vehicle_uuid: uuid})).toMatchObject({
    message: 'VEHICLE_IS_NOT_IN_COLLECTED_STATE',
  });
  expect(await callApi('contractor', '/deploy/deployed', {vehicle_uuid: uuid}, place)).toMatchObject({
    message: 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION',
  });
  expect(await callApi('contractor', '/deploy/bookForDeployment', {vehicle_uuid: uuid})).toMatchObject({code: 0});
  expect(await callApi('contractor', '/deploy/deployed', {vehicle_uuid: uuid}, place)).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({...place, state: 'operational', vehicle_tasks: [{state: taskState}]});
  expect(getTestVehicle()).not.toHaveProperty('held_by');
});

it('does not book a vehicle whose location is more than a day old', async () => {
  patchTestVehicle({last_location_ts: Date.now() / 1000 - 25 * 3600});
  expect(await callApi('contractor', '/deploy/bookForDeployment', {vehicle_uuid: uuid})).toMatchObject({
    message: 'CANT_DEPLOY_TOO_OLD_LOCATION',
  });
});

it('deploys the prepared vehicles of a session, but outside of spots only if failures are ignored', async () => {
  patchTestVehicle({charge: 12});
  const outside = {...defaultCity.center, lat: 54.6892};
  const finish = (ignore_failures: boolean, fields: object = {}) =>
    callApi(
      'contractor',
      '/deploySession/finish',
      {
        vehicle_uuids: [uuid, '000-000'],
        photo_url: 'a.jpg',
        deploy_options: {ignore_failures, support_generic_fail_reasons: true},
        ...fields,
      },
      outside,
    );
  expect(
    (await callApi('contractor', '/deploySession/prepare', {vehicle_uuid: uuid, is_scanned: true})).data,
  ).toMatchObject({
    unlocked_for_sec: 60,
    vehicle_charge: 12,
    warnings: [{title: 'Low battery'}],
  });
  expect(getTestVehicle().unlocked_for_test_until).toBeGreaterThan(Date.now() / 1000);
  expect(await finish(false, {vehicle_uuids: []})).toMatchObject({message: 'SPOT_NO_VEHICLES_PREPARED'});
  expect(await finish(false, {photo_url: ''})).toMatchObject({message: 'INVALID_REQUEST'});
  expect((await finish(false)).data).toMatchObject({session_fail_reason: 'outside_deployment_area'});
  expect(getTestVehicle().state).toBe('collected');

  expect((await finish(true)).data).toMatchObject({
    session_fail_reason: null,
    failed_deploys: [{vehicle_uuid: '000-000'}],
  });
  expect(getTestVehicle()).toMatchObject({...outside, state: 'operational'});
  expect(Object.values(backend.controls.getState().deploy_sessions).slice(-1)).toMatchObject([
    {
      photo_url: 'a.jpg',
      charger_id: 101,
      vehicles: [{vehicle_uuid: uuid, task_type: 'rebalance', task_state: 'failed'}],
    },
  ]);
  expect(await callApi('contractor', '/deploySession/prepare', {vehicle_uuid: uuid, is_scanned: true})).toMatchObject({
    message: 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION',
  });
});
