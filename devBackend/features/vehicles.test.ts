import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');
const callApi = (path: string, body?: object) => backend.callApi('mechanic', path, body);

const positionQuery = 'gps_lat=54.6872&gps_lng=25.2797';
const listVehicles = async (isGrouped = false, query = positionQuery) =>
  (await callApi(`/charger/getVehiclesByCity?${query}`, {request_cluster_info: isGrouped, filter_values_v2: {}})).data;
const getVehicleIds = (vehicles: {vehicle_id: number}[]) => vehicles.map(({vehicle_id}) => vehicle_id);

it('adds default values to a partial vehicle, and returns its details, track and photo', async () => {
  backend.controls.patchState({
    vehicles: {11: {vehicle_id: 11, uuid: '123-456', name: 'V1', charge: 42, frame_vin: null}},
  });
  const {vehicles} = await listVehicles();
  expect(vehicles).toEqual([
    expect.objectContaining({
      vehicle_id: 11,
      type: 'scooter',
      charge: 42,
      tasks: [{task_type: 'collect', priority: 1}],
    }),
  ]);
  const find = (type: string, value: string | number) =>
    callApi('/vehicle/getDetailsByIdentifier', {vehicle_handle: {type, value}});
  const {data} = await find('uuid', '123-456');
  expect(data).toMatchObject({vehicle_id: 11, name: 'V1', city_name: 'Velmora', vehicle_tasks: [{vehicle_id: 11}]});
  expect(data).not.toHaveProperty('frame_vin');
  expect((await find('id', 11)).data).toEqual(data);
  expect(await find('frame_vin', 'nobody')).toMatchObject({message: 'VEHICLE_NOT_FOUND'});
  expect((await callApi('/vehicle/getRecentTrack?vehicle_id=11')).data).toEqual({vehicle_recent_track: []});
  expect((await callApi('/charger/getVehicleParkingPhoto', {vehicle_id: 11})).data).toEqual({});
});

it.each([
  [60, true],
  [-1, false],
])('a vehicle whose test ends in %d seconds is unlocked: %s', async (seconds, isUnlocked) => {
  backend.controls.patchState({vehicles: {11: {unlocked_for_test_until: Date.now() / 1000 + seconds}}});
  const {data} = await callApi('/vehicle/getDetailsByIdentifier', {vehicle_handle: {type: 'id', value: 11}});
  expect('unlocked_for_test_until' in data).toBe(isUnlocked);
});

it('lists the vehicles of the city with open tasks, except collected ones', async () => {
  const task = {task_type: 'battery_swap', state: 'closed'} as const;
  backend.controls.patchState({
    vehicles: {
      1: {},
      2: {state: 'collected'},
      3: {vehicle_tasks: []},
      4: {vehicle_tasks: [task]},
      5: {lat: 54.9, lng: 23.9},
      6: {state: 'lost', iot_id: 65543},
    },
  });
  const {vehicles, lost_vehicles} = await listVehicles();
  expect(getVehicleIds(vehicles)).toEqual([1, 6]);
  expect(lost_vehicles).toMatchObject({65543: {vehicle_id: 6, state: 'lost'}});
  expect(getVehicleIds((await listVehicles(false, `${positionQuery}&city_id=2`)).vehicles)).toEqual([5]);
  const {data} = await callApi('/vehicle/getDetailsByIdentifier', {vehicle_handle: {type: 'id', value: 4}});
  expect(data).toMatchObject({vehicle_id: 4, vehicle_tasks: []});
});

it('groups vehicles by the area that they are in', async () => {
  // The first area starts 300 m east of the city center. Vehicle 2 is closer to the center, so it isn't in any area.
  backend.controls.patchState({vehicles: {1: {lat: 54.69, lng: 25.3}, 2: {}, 3: {lat: 54.69, lng: 25.31}}});
  const {cluster_info} = await listVehicles(true);
  expect(cluster_info.clusters).toEqual([
    {area_id: 1001, centroid: expect.anything(), vehicle_count: 2, vehicles: expect.anything()},
  ]);
  expect(getVehicleIds(cluster_info.clusters[0].vehicles)).toEqual([1, 3]);
  expect(getVehicleIds(cluster_info.non_clustered_vehicles)).toEqual([2]);
});

it('generates the same data set after every reset', () => {
  const ids = () =>
    Object.values(backend.controls.liveState.vehicles).map(({vehicle_id, lat, uuid}) => [vehicle_id, lat, uuid]);
  backend.controls.reset({scenario: 'vehicles-500'});
  const first = ids();
  expect(first).toHaveLength(500);
  const uuids = first.map(([, , uuid]) => uuid).filter(Boolean);
  expect(new Set(uuids).size).toBe(uuids.length);
  backend.controls.reset({scenario: 'vehicles-500'});
  expect(ids()).toEqual(first);
});

it('lists vehicles with a task that matches at least one choice in every filter group', async () => {
  const now = Math.floor(Date.now() / 1000);
  const task = (task_type: 'battery_swap' | 'collect' | 'search', priority: 0 | 3, hours: number) => ({
    task_type,
    priority,
    created: now - hours * 3600,
    vehicle_id: 0,
    state: 'opened' as const,
  });
  backend.controls.patchState({
    vehicles: {
      1: {charge: 10, vehicle_tasks: [task('battery_swap', 3, 1), task('collect', 0, 9)]},
      2: {charge: 90, vehicle_tasks: [task('battery_swap', 0, 9)]},
      3: {vehicle_type: 'ebike', vehicle_tasks: [task('search', 3, 9)]},
      4: {state: 'lost', iot_id: 65540, vehicle_tasks: [task('search', 0, 9)]},
    },
  });
  const group = (id: string, ...items: string[]) => ({
    [id]: {id, items: Object.fromEntries(items.map(item => [item, {id: item, value: true}]))},
  });
  const type = (...types: string[]) => group('vehicle_task_types', ...types);
  const swapBelow20 = {id: 'battery_swap', value: true, items: {'0_20': {id: '0_20', value: true}}};
  const older = {vehicle_task_availability_time: {id: 'vehicle_task_availability_time', range: {max: now - 7200}}};
  for (const [values, ids] of [
    [type('battery_swap', 'search'), [1, 2, 3, 4]],
    [{...type('battery_swap'), ...group('vehicle_task_priorities', '0')}, [2]],
    [{...type('battery_swap'), ...older}, [2]],
    [{vehicle_task_types: {id: 'vehicle_task_types', items: {battery_swap: swapBelow20}}}, [1]],
    [{...group('vehicle_model', 'okai_ebike'), ...group('battery_charge', '51_100')}, [3]],
  ] as const) {
    const {data} = await callApi(`/charger/getVehiclesByCity?${positionQuery}`, {
      request_cluster_info: false,
      filter_values_v2: values,
    });
    expect(getVehicleIds(data.vehicles)).toEqual(ids);
    expect(Object.keys(data.lost_vehicles)).toEqual(['65540']);
  }
  const {data} = await callApi(`/charger/getVehiclesFilters?${positionQuery}`, {filter_values: type('collect')});
  const tree: {id: string; items?: {id: string; count: number}[]}[] = data.filters;
  expect(tree).toHaveLength(6);
  const countOf = (id: string, child: string) =>
    tree.find(node => node.id === id)?.items?.find(item => item.id === child)?.count;
  expect([countOf('vehicle_task_types', 'search'), countOf('vehicle_task_priorities', '0')]).toEqual([2, 1]);
});
