import {createSessionAdapters} from './createSessionAdapters';
import type {RentalChargerApiClient} from './RentalChargerApiClient';

const credentials = {username: ' u ', password: 'p'};
const createServerError = (message: string, serverMessage?: string) =>
  Object.assign(new Error(message), {response: {code: 1, message: serverMessage}});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function createCredentialsAuthAdapter(call: jest.Mock) {
  const api = {
    rentalOperationUserNoAuth: {chargerAuthenticate: call, chargerGetAccessToken: call},
    rentalOperationUser: {chargerLogout: call},
  } as unknown as RentalChargerApiClient;
  return createSessionAdapters(api).credentialsAuth;
}

test('tries a failing login three times, with delays of 1 s and 4 s', async () => {
  const call = jest.fn().mockRejectedValue(createServerError('x', 'OPERATION_USER_IS_BLOCKED'));
  const failure = createCredentialsAuthAdapter(call)
    .getRefreshToken(credentials)
    .catch((error: unknown) => error);
  for (const [wait, calls] of [
    [999, 1],
    [1, 2],
    [3999, 2],
    [1, 3],
  ]) {
    await jest.advanceTimersByTimeAsync(wait);
    expect(call).toHaveBeenCalledTimes(calls);
  }
  expect(await failure).toMatchObject({response: {message: 'OPERATION_USER_IS_BLOCKED'}});
  expect(call).toHaveBeenLastCalledWith({}, credentials);
});

test.each([
  createServerError('x', 'INVALID_CREDENTIALS'),
  createServerError('x', 'CHARGER_NOT_ACTIVE'),
  createServerError('INVALID_CREDENTIALS', ''),
])('does not retry a rejected login: %s', async error => {
  const call = jest.fn().mockRejectedValue(error);
  await expect(createCredentialsAuthAdapter(call).getRefreshToken(credentials)).rejects.toBe(error);
  expect(call).toHaveBeenCalledTimes(1);
});

test.each(['getAccessToken', 'logout'] as const)('%s retries after any failure', async name => {
  const call = jest.fn().mockRejectedValueOnce(createServerError('x', 'INVALID_CREDENTIALS')).mockResolvedValue('done');
  const response = createCredentialsAuthAdapter(call)[name]({refresh_token: 'r'});
  await jest.advanceTimersByTimeAsync(1000);
  await expect(response).resolves.toBe('done');
  expect(call).toHaveBeenLastCalledWith({refresh_token: 'r'});
});
