import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend();
const positionQuery = 'gps_lat=54.6872&gps_lng=25.2797';

it('returns the areas of the given or nearest city, filtered by vehicle type and IDs', async () => {
  const idsOf = async (query: string, filters?: object) => {
    const {data} = await backend.callApi('mechanic', `/charger/cityArea/getList/v2?${query}`, {filters});
    return data.areas.map(({id}: {id: number}) => id);
  };
  const all = await idsOf(positionQuery);
  expect(all).toHaveLength(30);
  expect(await idsOf(`${positionQuery}&city_id=2`)).toEqual(all.map((id: number) => id + 1000));
  const scooterAreas = await idsOf(positionQuery, {vehicle_types: ['scooter']});
  expect(scooterAreas).not.toContain(1018);
  expect(scooterAreas).toContain(1014);
  expect(await idsOf(positionQuery, {ids: [1001, 1014], vehicle_types: ['ebike']})).toEqual([1001]);
});

it('shows the uploaded position of a worker to co-workers in the same city', async () => {
  const find = async (query: string) => {
    const {data} = await backend.callApi('mechanic', `/charger/getChargerLocations?${query}`);
    return data.locations.find(({charger_id}: {charger_id: number}) => charger_id === 108);
  };
  expect(await find(positionQuery)).toBeUndefined();
  const device = {
    language: 'en-US',
    version: '1',
    device_uid: 'a',
    device_name: 'b',
    device_type: 'c',
    device_os_version: 'd',
  };
  const {data} = await backend.callApi('city_official', '/charger/storeLocation', {
    ...device,
    gps_lat: 54.69,
    gps_lng: 25.28,
  });
  expect(data.next_update_in_seconds).toBeGreaterThan(0);
  expect(await find(positionQuery)).toMatchObject({
    lat: 54.69,
    lng: 25.28,
    is_online: true,
    first_name: {short: 'Pavel'},
  });
  expect(await find('city_id=2')).toBeUndefined();
});
