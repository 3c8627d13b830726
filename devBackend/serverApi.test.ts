import {applyMiddleware, combineReducers, legacy_createStore as createStore, type Store} from 'redux';
import {combineEpics, createEpicMiddleware} from 'redux-observable';

import {HttpResponseErrorZelvoServer as Errors} from '../src/http/HttpResponseErrorZelvoServer';
import {activeCityReducer} from '../src/rdx/activeCity/reducer';
import {createSessionAdapters} from '../src/rdx/api/createSessionAdapters';
import {getErrorType} from '../src/rdx/api/ErrorResponse';
import {RentalChargerApiClient} from '../src/rdx/api/RentalChargerApiClient';
import {positionReducer} from '../src/rdx/position/reducer';
import type {RootState} from '../src/rdx/rootState';
import {createCredentialsReducer} from '../src/session/createCredentialsReducer';
import {createGenericSessionReducer} from '../src/session/createGenericSessionReducer';
import {CredentialsAuthActions} from '../src/session/CredentialsAuthActions';
import {credentialsEpic} from '../src/session/credentialsEpic';
import {sessionEpic} from '../src/session/sessionEpic';
import {startTestBackend} from './startTestBackend';

const credentials = {username: 'mechanic', password: 'Password1'};
const backend = startTestBackend();
let serverApi: RentalChargerApiClient;
let store: Store<RootState>;

/** Creates the API client and the session store in the same way as the app does at startup. */
function createApiClientAndStore() {
  const {host} = new URL(backend.url);
  const api = new RentalChargerApiClient({
    baseUrl: backend.url,
    localDevelopment: {hosts: [host], gatewayHost: host},
  });
  const session = combineReducers({
    credentials: createCredentialsReducer(),
    generic: createGenericSessionReducer({
      sessionIdValiditySeconds: 3600,
      userType: 'charger',
      deviceId: 'phone',
      getUserIdFromAccessToken: () => undefined,
    }),
  });
  const epicMiddleware = createEpicMiddleware({dependencies: {sessionAdapters: createSessionAdapters(api)}});
  const store = createStore(
    combineReducers({
      session,
      position: positionReducer,
      activeCity: activeCityReducer,
      locale: () => ({locale: 'en-US'}),
    }),
    applyMiddleware(epicMiddleware as never),
  ) as unknown as Store<RootState>;
  epicMiddleware.run(combineEpics(credentialsEpic, sessionEpic) as never);
  // Call `init` twice, as the app does at every start.
  api.init({store, config: {version: '1.2.3', userIdKey: 'charger_id'}});
  api.init({store, config: {version: '1.2.3', userIdKey: 'charger_id'}});
  return {api, store};
}

beforeEach(() => {
  ({api: serverApi, store} = createApiClientAndStore());
});

const logIn = () =>
  new Promise<void>(resolve => {
    store.subscribe(() => store.getState().session.credentials?.accessToken && resolve());
    store.dispatch(CredentialsAuthActions.authenticateAsync.request(credentials));
  });

const getRejection = (promise: Promise<unknown>) =>
  promise.then(
    () => undefined,
    (error: unknown) => error,
  );

test('login fetches a refresh token and an access token, and the profile request sends the access token', async () => {
  await logIn();
  const {profile} = await serverApi.rentalOperationUser.chargerProfile();
  expect(profile).toMatchObject({username: 'mechanic', roles: ['mechanic']});
  const [authenticate, getAccessToken, getProfile] = backend.controls.getRequests();
  expect(authenticate).toMatchObject({path: '/charger/authenticate', body: credentials});
  expect(authenticate.headers).not.toHaveProperty('authorization');
  expect(getAccessToken).toMatchObject({path: '/charger/getAccessToken', body: {refresh_token: expect.any(String)}});
  expect(getProfile.headers.authorization).toMatch(/^Bearer .+\..+\..+$/);
  expect(getProfile.query).toEqual({
    language: 'en-US',
    version: '1.2.3',
    device_uid: expect.any(String),
    device_name: expect.any(String),
    device_type: 'android',
    device_os_version: expect.any(String),
    gps_lat: '0',
    gps_lng: '0',
  });
});

test('renews a token that the server rejects as expired, and retries the request only once', async () => {
  await logIn();
  const expiredTokenResponse = {
    path: '/charger/profile',
    reply: {code: 503, message: 'NOT_AUTHORIZED', error_data: {expiredAt: 1}},
  };
  backend.controls.clearRequests();
  backend.controls.scriptResponse(expiredTokenResponse);
  await serverApi.rentalOperationUser.chargerProfile();
  const [first, renewal, second] = backend.controls.getRequests();
  expect(renewal.path).toBe('/charger/getAccessToken');
  expect(second.query).toEqual(first.query);
  expect(second.headers.authorization).not.toBe(first.headers.authorization);

  backend.controls.clearRequests();
  backend.controls.scriptResponse({...expiredTokenResponse, times: 3});
  expect(await getRejection(serverApi.rentalOperationUser.chargerProfile())).toBeInstanceOf(
    Errors.AuthTokenExpiredError,
  );
  expect(backend.controls.getRequests('/charger/profile')).toHaveLength(2);
});

test('concurrent requests renew a token that is about to expire only once', async () => {
  backend.controls.setTokenLifetimes([5, 3600]);
  await logIn();
  backend.controls.clearRequests();
  await Promise.all([1, 2, 3].map(() => serverApi.rentalOperationUser.chargerProfile()));
  expect(backend.controls.getRequests('/charger/getAccessToken')).toHaveLength(1);
  expect(new Set(backend.controls.getRequests('/charger/profile').map(({headers}) => headers.authorization)).size).toBe(
    1,
  );
});

test('uploads a photo as one multipart part with its name, type and size', async () => {
  await logIn();
  const uri = URL.createObjectURL(new Blob(['x'.repeat(1234)]));
  const file = {uri, name: 'bike 1.jpg', type: 'image/jpeg'};
  await serverApi.rentalOrderCharger.searchReportUploadPhoto({file}).catch(() => undefined);
  const [{body, headers}] = backend.controls.getRequests('/searchReport/uploadPhoto');
  expect(headers['content-type']).toMatch('multipart/form-data; boundary=');
  expect(body).toEqual([{name: 'file', fileName: 'bike 1.jpg', type: 'image/jpeg', size: 1234}]);
});

test('an error contains the message that the server sent for the user', async () => {
  const error_data = {title: 'Hold on', text: 'Try tomorrow', type: 'warning'};
  backend.controls.scriptResponse({path: '/charger/profile', reply: {code: 900, error_data}});
  const error = await getRejection(serverApi.rentalOperationUser.chargerProfile());
  expect(error).toMatchObject({response: {code: 900, error_data}});
  expect(getErrorType(error)).toBe('warning');
});

test.each([
  ['an HTML response', {text: '<html></html>'}, 'HttpResponseBodyParseError'],
  ['a dropped connection', {drop: true}, 'HttpRequestNetworkError'],
  ['an error status without a body', {status: 502, text: ''}, 'unknownServerError'],
])('reports a specific error for %s', async (_name, answer, message) => {
  backend.controls.scriptResponse({path: '/charger/profile', ...answer});
  expect(await getRejection(serverApi.rentalOperationUser.chargerProfile())).toMatchObject({message});
});
