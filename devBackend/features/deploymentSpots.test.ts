import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');
const {callApi} = backend;
const getSpot = (id: number) => backend.controls.getState().deployment_spots[id]!;
const patchFirstSpot = (fields: object) => backend.controls.patchState({deployment_spots: {1011: fields}});

it('returns the spots of the city, grouped by responsibility area', async () => {
  const {data} = await callApi('contractor', '/deploymentSpot/getSpots', {request_cluster_info: true});
  expect(data.list).toHaveLength(10);
  const {clusters, non_clustered_spot_ids} = data.cluster_info;
  expect(non_clustered_spot_ids).toEqual([1011]);
  expect(clusters.flatMap(({spot_ids}: {spot_ids: number[]}) => spot_ids)).toHaveLength(9);
  const ebikes = await callApi('contractor', '/deploymentSpot/getSpots', {
    filters: {vehicle_types: ['ebike']},
    request_cluster_info: true,
  });
  expect(ebikes.data.list).toHaveLength(9);
});

it('lets one worker lock a spot until they unlock it, the spot is full or the lock expires', async () => {
  const spot = {spot_id: 1011};
  const lock = '/deploymentSpot/lockSpotForCharger';
  expect((await callApi('contractor', lock, spot)).data.spot_block).toMatchObject({initiator_id: 101});
  expect(await callApi('mechanic', lock, spot)).toMatchObject({message: 'SPOT_ALREADY_BLOCKED'});
  expect(await callApi('mechanic', '/deploymentSpot/unlockSpotForCharger', spot)).toMatchObject({
    message: 'SPOT_BLOCK_NOT_FOUND',
  });
  expect(await callApi('contractor', '/deploymentSpot/unlockSpotForCharger', spot)).toMatchObject({code: 0});
  expect(await callApi('mechanic', lock, spot)).toMatchObject({code: 0});
  patchFirstSpot({spot_block: {active_until: Date.now() / 1000 - 1}});
  expect(await callApi('contractor', lock, spot)).toMatchObject({code: 0});
  await callApi('mechanic', '/deploymentSpot/blockSpotAsOccupied', spot);
  expect(getSpot(1011)).toMatchObject({vehicles_to_deploy: 0});
  expect(getSpot(1011)).not.toHaveProperty('spot_block');
});

it('counts the vehicles deployed to a spot, and rejects more than it needs', async () => {
  const codes = ['111-111', '222-222'];
  backend.controls.patchState({
    deployment_spots: {1011: {vehicles_to_deploy: 1}},
    vehicles: Object.fromEntries(codes.map((uuid, index) => [index + 1, {uuid, state: 'collected'}])),
  });
  const checkedOut = await callApi('contractor', '/deploySession/checkOut', {vehicle_uuid: codes[0], is_scanned: true});
  expect(checkedOut.data).toEqual({vehicle_charge: 80, unlocked_for_sec: 60});
  expect(backend.controls.getState().vehicles[1]!.vehicle_tasks).toMatchObject([
    {task_type: 'collect'},
    {task_type: 'deploy', state: 'in_progress'},
  ]);
  await callApi('contractor', '/deploySession/prepare', {vehicle_uuid: codes[1], is_scanned: true});
  const finish = () =>
    callApi('contractor', '/deploySession/finish', {
      vehicle_uuids: codes,
      photo_url: 'a.jpg',
      deploy_options: {ignore_failures: false, support_generic_fail_reasons: true},
    });
  expect((await finish()).data).toMatchObject({
    session_fail_reason: 'slots_limit_reached',
    session_fail_reason_message: expect.any(String),
  });
  patchFirstSpot({vehicles_to_deploy: 6});
  expect((await finish()).data).toMatchObject({session_fail_reason: null});
  expect(getSpot(1011)).toMatchObject({vehicles_to_deploy: 4, vehicles_deployed: 6});
});

it('checks in a vehicle only once', async () => {
  backend.controls.patchState({vehicles: {1: {uuid: '111-111', iot_errors: [5]}}});
  const scan = (value: string) =>
    callApi('contractor', '/checkIn/scan', {vehicle_handle: {type: 'uuid', value}, is_scanned: true});
  expect((await scan('111-111')).data).toEqual({vehicle_has_critical_error: true});
  expect(await scan('111-111')).toMatchObject({code: 10016});
  expect(await scan('999-999')).toMatchObject({message: 'VEHICLE_NOT_FOUND'});
});
