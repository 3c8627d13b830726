import {HttpClientError} from './HttpClientError';
import type {HttpClientInitOptionsZelvoServer} from './HttpClientExtensionZelvoServer';
import {HttpClientZelvoServer} from './HttpClientZelvoServer';
import {HttpErrorUtils} from './HttpErrorUtils';
import type {HttpRequestArgsZelvoServer} from './HttpRequestArgs';
import {HttpResponseErrorZelvoServer as Errors} from './HttpResponseErrorZelvoServer';

type FetchInit = Omit<RequestInit, 'headers'> & {headers: Headers};

const fetchMock = jest.fn<Promise<unknown>, [string, FetchInit]>();
const createFetchResponder =
  (body: unknown, status = 200) =>
  async () => ({
    status,
    headers: new Headers(),
    text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
  });

beforeEach(() => {
  fetchMock.mockReset();
  fetchMock.mockImplementation(createFetchResponder({code: 0, data: 'ok'}));
  globalThis.fetch = fetchMock as unknown as typeof fetch;
  jest.useFakeTimers({now: 1_700_000_000_000});
});
afterEach(() => jest.useRealTimers());

const vehicleDetailsRequestArgs: HttpRequestArgsZelvoServer = {
  path: '/vehicle/getDetails',
  service_id: 'rental-order-charger',
  subdomain: 'didodovazaz',
  http_method: 'GET',
  meta: {auth: {enabled: true, strategy: 'JWT'}, virtualPaths: {enabled: true}},
};
const createTestHttpClient = (options: HttpClientInitOptionsZelvoServer = {}, baseUrl = 'https://api.test:8443/base') =>
  new HttpClientZelvoServer({
    baseUrl,
    localDevelopment: {hosts: ['localhost:4000', '10.0.2.2:4000'], gatewayHost: '10.0.2.2:4000'},
  }).init(options);
const getRejectionError = (promise: Promise<unknown>) =>
  promise.then(
    value => {
      throw new Error(`No failure but ${JSON.stringify(value)}`);
    },
    (error: unknown) => error,
  );

describe('URL', () => {
  it.each([
    [
      'https://api.test:8443/base',
      vehicleDetailsRequestArgs,
      'https://didodovazaz.api.test:8443/base/vehicle/getDetails',
    ],
    [
      'http://localhost:4000',
      vehicleDetailsRequestArgs,
      'http://10.0.2.2:4000/__virtual/didodovazaz/vehicle/getDetails',
    ],
    [
      'https://api.test',
      {...vehicleDetailsRequestArgs, service_id: 'rental-uploader', path: '/rental-uploader/x'},
      'https://didodovazaz.api.test/rental-uploader/x',
    ],
    [
      'https://api.test',
      {...vehicleDetailsRequestArgs, subdomain: ''},
      'https://api.test/rental-order-charger/vehicle/getDetails',
    ],
  ])('is correct for base URL %s', async (baseUrl, args, expected) => {
    await createTestHttpClient({}, baseUrl).sendRequest(args);
    expect(fetchMock.mock.calls[0][0]).toBe(expected);
  });

  it("appends the standard parameters after the request's own, and omits missing values", async () => {
    const standardRequestStrategy = {getStandardRequest: () => ({language: 'pl-PL', city_id: undefined, gps_lat: 0})};
    const query = {language: 'a b', ids: [1, 2], ratio: 52.5, flag: false, none: null, text: ''};
    await createTestHttpClient({standardRequestStrategy}).sendRequest({...vehicleDetailsRequestArgs, query});
    expect(new URL(fetchMock.mock.calls[0][0]).search).toBe(
      '?language=a+b&ids=1%2C2&ratio=52.5&flag=false&text=&language=pl-PL&gps_lat=0',
    );
  });
});

describe('request body', () => {
  const post = {...vehicleDetailsRequestArgs, http_method: 'POST' as const};
  it.each([
    ['ignores the body of a GET request', {...vehicleDetailsRequestArgs, body: {a: 1}}, undefined, null],
    ['sends a POST request without a payload', post, undefined, null],
    ['sends a POST request with an empty object', {...post, body: {}}, '{}', 'application/json'],
    [
      'omits undefined fields of a POST request',
      {...post, body: {a: undefined, b: null}},
      '{"b":null}',
      'application/json',
    ],
  ])('%s', async (_name, args, body, contentType) => {
    await createTestHttpClient().sendRequest(args);
    const [, init] = fetchMock.mock.calls[0];
    expect(init.body).toBe(body);
    expect(init.headers.get('content-type')).toBe(contentType);
  });

  it('puts files before the other fields of a form', async () => {
    const append = jest.spyOn(FormData.prototype, 'append').mockImplementation(() => undefined);
    const file = {uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg'};
    await createTestHttpClient().sendRequest({...post, body: {vehicle_id: 5}, files: {file}});
    expect(append.mock.calls).toEqual([
      ['file', file],
      ['vehicle_id', '5'],
    ]);
    expect(fetchMock.mock.calls[0][1].body).toBeInstanceOf(FormData);
    expect(fetchMock.mock.calls[0][1].headers.get('content-type')).toBeNull();
    append.mockRestore();
  });
});

describe('response', () => {
  it.each([
    ['an envelope without data', {code: 0}, 200, undefined],
    ['null data', {code: 0, data: null}, 200, null],
    ['null fields', {code: 0, data: {list: [{tasks: null}, null]}}, 200, {list: [{}, null]}],
    ['code 0 with status 500', {code: 0, data: 1}, 500, 1],
    ['a response without an envelope', [1, 2], 200, [1, 2]],
    ['an empty response', '', 204, undefined],
  ])('returns the data of %s', async (_name, body, status, expected) => {
    fetchMock.mockImplementation(createFetchResponder(body, status));
    await expect(createTestHttpClient().sendRequest(vehicleDetailsRequestArgs)).resolves.toEqual(expected);
  });

  it.each([
    [{code: '0'}, 200, Errors.ServerResponseError, {}],
    [{code: 1005, message: 'TOO_MANY'}, 200, Errors.ServerResponseError, {message: 'TOO_MANY'}],
    [{code: 702}, 200, Errors.ServerResponseError, {response: {code: 702}}],
    [
      {code: 702, validation_errors: [{property: 'email', error: 'is not known'}]},
      200,
      Errors.ValidationError,
      {message: 'ValidationError', validatorResults: [{property: 'email', error: 'is not known'}]},
    ],
    [{code: 702, validation_errors: 'odd'}, 200, Errors.ValidationError, {validatorResults: []}],
    [{code: 400, message: 'NOT_EXISTS'}, 200, Errors.EntityNotFoundError, {message: 'NOT_EXISTS'}],
    [{code: 400, message: 'OTHER'}, 200, Errors.ServerResponseError, {message: 'OTHER'}],
    [
      {code: 503, error_data: {requiredPermissions: ['a', 'b'], expiredAt: 1}},
      200,
      Errors.MissingPermissionsError,
      {type: 'all', permissions: ['a', 'b'], message: 'NOT_AUTHORIZED'},
    ],
    [
      {code: 503, error_data: {requiredOneOfPermissions: [], requiredPermission: 'a'}},
      200,
      Errors.MissingPermissionsError,
      {type: 'oneOf', permissions: []},
    ],
    [{code: 503, error_data: {requiredPermission: 'a'}}, 200, Errors.MissingPermissionsError, {permissions: ['a']}],
    [{code: 503, error_data: {requiredPermission: null}}, 200, Errors.MissingPermissionsError, {permissions: []}],
    [{code: 503, error_data: null}, 200, Errors.ServerResponseError, {}],
    [{code: 503, message: 'M', error_data: 'expiredAt'}, 200, Errors.ServerResponseError, {message: 'M'}],
    [{code: 1006, error_data: {permissions: ['a']}}, 200, Errors.ServerResponseError, {}],
    [
      {code: 1006, message: 'NO', error_data: {permissions: ['a'], type: 'oneOf'}},
      200,
      Errors.MissingPermissionsError,
      {type: 'oneOf', permissions: ['a'], message: 'NO'},
    ],
    [{error: 'x'}, 404, Errors.HttpStatusError, {response: {status: 404}}],
    ['', 200, HttpClientError.ResponseBodyParseError, {message: 'HttpResponseBodyParseError'}],
    ['', 502, Errors.HttpStatusError, {response: {status: 502}}],
    ['<html>', 502, HttpClientError.ResponseBodyParseError, {message: 'HttpResponseBodyParseError'}],
  ])('throws an error for %j with status %i', async (body, status, errorClass, fields) => {
    fetchMock.mockImplementation(createFetchResponder(body, status));
    const error = await getRejectionError(createTestHttpClient().sendRequest(vehicleDetailsRequestArgs));
    expect(error).toBeInstanceOf(errorClass);
    expect(error).toMatchObject(fields);
  });

  it('hides the URL of a rejected request when the error is copied', async () => {
    fetchMock.mockImplementation(createFetchResponder({code: 900}));
    const error = await getRejectionError(
      createTestHttpClient().sendRequest({...vehicleDetailsRequestArgs, query: {gps_lat: 52.1}}),
    );
    expect((error as {url: string}).url).toContain('gps_lat=52.1');
    expect(JSON.stringify({...(error as object)})).not.toContain('gps_lat');
  });

  it('distinguishes a timeout, also while reading the body, from a network failure', async () => {
    fetchMock.mockImplementation(async (_url, {signal}) => ({
      status: 200,
      text: () => new Promise((_, reject) => signal?.addEventListener('abort', () => reject(new Error('aborted')))),
    }));
    const timedOut = getRejectionError(createTestHttpClient().sendRequest(vehicleDetailsRequestArgs, {timeout: 0}));
    await jest.advanceTimersByTimeAsync(29_999);
    expect(jest.getTimerCount()).toBe(1);
    await jest.advanceTimersByTimeAsync(1);
    expect(await timedOut).toBeInstanceOf(HttpClientError.RequestAbortError);

    fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
    const error = await getRejectionError(createTestHttpClient().sendRequest(vehicleDetailsRequestArgs));
    expect(error).toMatchObject({message: 'HttpRequestNetworkError'});
    expect(HttpErrorUtils.isInstanceOf(error, HttpClientError.RequestError)).toBe(true);
    expect(HttpErrorUtils.isInstanceOf(error, HttpClientError.RequestAbortError)).toBe(false);
    expect(HttpErrorUtils.isInstanceOf(new Error('plain'), HttpClientError.RequestError)).toBe(false);
    expect(HttpErrorUtils.isInstanceOf(error, Error)).toBe(false);
  });
});

describe('access token', () => {
  const tokenFor = (seconds: number) => `h.${btoa(JSON.stringify({exp: Date.now() / 1000 + seconds, n: seconds}))}.s`;
  const expired = {code: 503, message: 'NOT_AUTHORIZED', error_data: {expiredAt: 1}};
  const authorizations = () => fetchMock.mock.calls.map(([, {headers}]) => headers.get('authorization'));

  function createAuthClient(token: string | undefined, updateAuthToken = jest.fn(async () => 'new')) {
    const jwt = {getAuthToken: () => token, getExtraConfig: () => ({updateAuthToken})};
    const standardRequestStrategy = {getStandardRequest: () => ({language: 'en-US'})};
    return {client: createTestHttpClient({authStrategy: {jwt}, standardRequestStrategy}), updateAuthToken};
  }

  it.each([
    [400, 0, 'old'],
    [200, 1, 'old'],
    [5, 1, 'new'],
    [-60, 1, 'new'],
  ])('with %i seconds left causes %i renewals, and the request uses the %s token', async (seconds, updates, sent) => {
    const token = tokenFor(seconds);
    const {client, updateAuthToken} = createAuthClient(token);
    await client.sendRequest(vehicleDetailsRequestArgs);
    expect(updateAuthToken).toHaveBeenCalledTimes(updates);
    expect(authorizations()).toEqual([`Bearer ${sent === 'old' ? token : 'new'}`]);
  });

  it.each([
    ['a missing token', undefined, vehicleDetailsRequestArgs, null],
    ['an unreadable token', 'odd', vehicleDetailsRequestArgs, 'Bearer odd'],
    ['a request without auth', tokenFor(5), {...vehicleDetailsRequestArgs, meta: {auth: {enabled: false}}}, null],
    [
      'basic auth',
      tokenFor(5),
      {...vehicleDetailsRequestArgs, meta: {auth: {enabled: true, strategy: 'BASIC' as const}}},
      null,
    ],
  ])('is not renewed for %s', async (_name, token, args, authorization) => {
    const {client, updateAuthToken} = createAuthClient(token);
    await client.sendRequest(args);
    expect(authorizations()).toEqual([authorization]);
    expect(updateAuthToken).not.toHaveBeenCalled();
  });

  it('is renewed once for all waiting requests', async () => {
    const {client, updateAuthToken} = createAuthClient(tokenFor(5));
    await Promise.all([1, 2, 3, 4, 5].map(() => client.sendRequest(vehicleDetailsRequestArgs)));
    expect(updateAuthToken).toHaveBeenCalledTimes(1);
    expect(authorizations()).toEqual(Array(5).fill('Bearer new'));
  });

  it('is renewed by the next request if a renewal has failed', async () => {
    const update = jest.fn<Promise<string>, []>().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('new');
    const {client} = createAuthClient(tokenFor(5), update);
    await expect(client.sendRequest(vehicleDetailsRequestArgs)).rejects.toThrow('offline');
    await expect(client.sendRequest(vehicleDetailsRequestArgs)).resolves.toBe('ok');

    const background = createAuthClient(tokenFor(200), jest.fn().mockRejectedValue(new Error('offline')));
    await expect(background.client.sendRequest(vehicleDetailsRequestArgs)).resolves.toBe('ok');
  });

  it('is renewed when the server reports it as expired, and the request is resent once', async () => {
    const {client, updateAuthToken} = createAuthClient(tokenFor(400));
    fetchMock.mockImplementationOnce(createFetchResponder(expired));
    await expect(client.sendRequest(vehicleDetailsRequestArgs)).resolves.toBe('ok');
    expect(updateAuthToken).toHaveBeenCalledTimes(1);
    expect(authorizations()[1]).toBe('Bearer new');
    expect(fetchMock.mock.calls[1][0]).toBe(fetchMock.mock.calls[0][0]);

    fetchMock.mockClear().mockImplementation(createFetchResponder(expired));
    expect(await getRejectionError(client.sendRequest(vehicleDetailsRequestArgs))).toBeInstanceOf(
      Errors.AuthTokenExpiredError,
    );
    expect(fetchMock).toHaveBeenCalledTimes(2);

    fetchMock.mockClear().mockImplementation(createFetchResponder({code: 503, message: 'NOT_AUTHORIZED'}));
    await getRejectionError(client.sendRequest(vehicleDetailsRequestArgs));
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });

  it('of the next user is never sent with a request of the previous user', async () => {
    let userId = 1;
    const changeUser = async () => {
      userId = 2;
      return 'new';
    };
    const send = (token: string) =>
      void createTestHttpClient({
        getUserId: () => userId,
        authStrategy: {jwt: {getAuthToken: () => token, getExtraConfig: () => ({updateAuthToken: changeUser})}},
      }).sendRequest(vehicleDetailsRequestArgs);
    send(tokenFor(5));
    await jest.advanceTimersByTimeAsync(1000);
    expect(fetchMock).toHaveBeenCalledTimes(0);

    userId = 1;
    fetchMock.mockImplementation(createFetchResponder(expired));
    send(tokenFor(400));
    await jest.advanceTimersByTimeAsync(1000);
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });
});
