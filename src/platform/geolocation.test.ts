import {getCurrentPositionAsync, watchPositionAsync} from 'expo-location';

import {geolocation} from './geolocation';

jest.mock('expo-location', () => ({
  LocationAccuracy: {High: 4},
  getCurrentPositionAsync: jest.fn(async () => ({})),
  watchPositionAsync: jest.fn(async () => ({remove() {}})),
}));

it('lets Android ask only once to turn on location', async () => {
  await geolocation.getCurrentPosition();
  geolocation.watchPosition({distanceFilter: 1, interval: 1, fastestInterval: 1, timeout: 1}, jest.fn(), jest.fn());
  await geolocation.getCurrentPosition();
  const mayAsk = expect.objectContaining({mayShowUserSettingsDialog: true});
  const mayNotAsk = expect.objectContaining({mayShowUserSettingsDialog: false});
  expect(jest.mocked(getCurrentPositionAsync).mock.calls).toEqual([[mayAsk], [mayNotAsk]]);
  expect(watchPositionAsync).toHaveBeenCalledWith(mayNotAsk, expect.anything(), expect.anything());
});
