import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import {type AppFlags, FlagsService} from './flagsService';

const defaultFlags = {
  bugReporter: {is_bug_button_enabled: false, service_desk_token: ''},
  areasStatistics: {enabled: false},
  passwordReset: {enabled: true},
} as AppFlags;

function start() {
  const fetch = jest.fn<Promise<{parameters: unknown}>, [{event_key: string}]>();
  const service = new FlagsService(defaultFlags);
  const listener = jest.fn();
  service.onSync(listener);
  service.initFlagsService(
    {} as never,
    {
      rentalOperationUser: {targetGetRentalChargerAppParameters: fetch},
    } as unknown as RentalChargerApiClient,
  );
  const mockResponses = (withoutAuth: unknown, withAuth: unknown = {}) =>
    fetch.mockImplementation(async ({event_key}) => ({
      parameters: event_key === 'charger_flags_without_auth' ? withoutAuth : withAuth,
    }));
  return {service, fetch, listener, mockResponses};
}

const reset = {flagsToSync: 'no_auth_only', shouldResetPreviouslyFetchedFlags: true} as const;

it('prefers groups from the authenticated response, and merges them with the current flags', async () => {
  const {service, mockResponses} = start();
  mockResponses(
    {bugReporter: {is_bug_button_enabled: true}},
    {bugReporter: {service_desk_token: 't'}, areasStatistics: {enabled: true}},
  );
  await service.syncFlags();
  expect(service.getFlags()).toEqual({
    ...defaultFlags,
    bugReporter: {is_bug_button_enabled: false, service_desk_token: 't'},
    areasStatistics: {enabled: true},
  });
  mockResponses({passwordReset: {enabled: false}});
  await service.syncFlags(reset);
  expect(service.getFlags()).toEqual({...defaultFlags, passwordReset: {enabled: false}});
});

it('keeps the flags of a group that the server sends as null', async () => {
  const {service, mockResponses} = start();
  mockResponses({passwordReset: null, areasStatistics: {enabled: true}} as never);
  await service.syncFlags(reset);
  expect(service.getFlags()).toEqual({...defaultFlags, areasStatistics: {enabled: true}});
});

it('tries three times, then keeps the flags and does not notify listeners', async () => {
  const {service, fetch, listener, mockResponses} = start();
  mockResponses({passwordReset: {enabled: false}});
  fetch.mockRejectedValueOnce(new Error('1')).mockRejectedValueOnce(new Error('2'));
  await service.syncFlags(reset);
  expect(listener).toHaveBeenCalledTimes(1);
  fetch.mockReset().mockRejectedValue(new Error('no'));
  await expect(service.syncFlags(reset)).rejects.toThrow('no');
  expect(fetch).toHaveBeenCalledTimes(3);
  expect(listener).toHaveBeenCalledTimes(1);
  expect(service.getFlags().passwordReset.enabled).toBe(false);
});

it('fails before it is initialized', async () => {
  await expect(new FlagsService(defaultFlags).syncFlags()).rejects.toThrow('required to call .init()');
});
