import {getCurrentPositionAsync, hasServicesEnabledAsync, watchPositionAsync} from 'expo-location';

import {geolocation} from './geolocation';

jest.mock('expo-location', () => ({
  LocationAccuracy: {High: 4},
  getCurrentPositionAsync: jest.fn(async () => ({})),
  hasServicesEnabledAsync: jest.fn(),
  watchPositionAsync: jest.fn(async () => ({remove() {}})),
}));

it('lets Android ask to turn on location at the start, and when it was turned on or off', async () => {
  for (const isLocationOn of [true, true, false, false, true, false]) {
    jest.mocked(hasServicesEnabledAsync).mockResolvedValueOnce(isLocationOn);
    await geolocation.getCurrentPosition();
  }
  geolocation.watchPosition({distanceFilter: 1, interval: 1, fastestInterval: 1, timeout: 1}, jest.fn(), jest.fn());
  const mayAsk = {mayShowUserSettingsDialog: true};
  const mayNotAsk = {mayShowUserSettingsDialog: false};
  const requests = jest.mocked(getCurrentPositionAsync).mock.calls.map(([options]) => options);
  expect(requests).toEqual([mayAsk, mayNotAsk, mayAsk, mayNotAsk, mayAsk, mayAsk]);
  const watchOptions = expect.objectContaining(mayNotAsk);
  expect(watchPositionAsync).toHaveBeenCalledWith(watchOptions, expect.anything(), expect.anything());
});
