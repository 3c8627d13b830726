import {type DevBackend, startDevBackend} from '../startDevBackend';

let backend: DevBackend;
beforeAll(async () => {
  backend = await startDevBackend({webRoot: 'no-build'});
});
afterAll(() => backend.close());

it('logs search attempts for each vehicle and rejects invalid ones', async () => {
  let token = '';
  const call = async (path: string, body: object) => {
    const response = await fetch(`${backend.url}/__virtual/didodovazaz${path}`, {
      method: 'POST',
      headers: token ? {authorization: `Bearer ${token}`} : {},
      body: JSON.stringify(body),
    });
    return response.json();
  };
  const log = (vehicle_id: number, proximity: string) =>
    call('/charger/bluetoothSearch/attemptLog', {vehicle_id, proximity});

  backend.controls.patchState({vehicles: {900001: {}}});
  expect(await log(900001, 'FAR')).not.toMatchObject({code: 0});
  const {data} = await call('/charger/authenticate', {username: 'mechanic', password: 'Password1'});
  token = (await call('/charger/getAccessToken', data)).data.access_token;
  expect(await log(900001, 'FAR')).toMatchObject({code: 0, data: {}});
  await log(900001, 'CLOSE');
  expect(await log(900001, 'HERE')).not.toMatchObject({code: 0});
  expect(await log(900002, 'FAR')).toMatchObject({message: 'VEHICLE_NOT_FOUND'});
  expect(backend.controls.getState().bluetooth_search_attempts).toEqual({
    900001: [expect.objectContaining({proximity: 'FAR'}), expect.objectContaining({proximity: 'CLOSE'})],
  });
});
