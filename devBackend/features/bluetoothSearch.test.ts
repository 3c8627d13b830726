import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');

it('logs search attempts for each vehicle and rejects invalid ones', async () => {
  const log = (vehicle_id: number, proximity: string, username?: string) =>
    backend.callApi(username, '/charger/bluetoothSearch/attemptLog', {vehicle_id, proximity});

  backend.controls.patchState({vehicles: {900001: {}}});
  expect(await log(900001, 'FAR')).not.toMatchObject({code: 0});
  expect(await log(900001, 'FAR', 'mechanic')).toMatchObject({code: 0, data: {}});
  await log(900001, 'CLOSE', 'mechanic');
  expect(await log(900001, 'HERE', 'mechanic')).not.toMatchObject({code: 0});
  expect(await log(900002, 'FAR', 'mechanic')).toMatchObject({message: 'VEHICLE_NOT_FOUND'});
  expect(backend.controls.getState().bluetooth_search_attempts).toEqual({
    900001: [expect.objectContaining({proximity: 'FAR'}), expect.objectContaining({proximity: 'CLOSE'})],
  });
});
