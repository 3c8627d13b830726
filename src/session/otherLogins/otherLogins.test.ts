import {applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer} from 'redux';
import {combineEpics} from 'redux-observable';
import {persistReducer, persistStore} from 'redux-persist';

import {HttpClientError} from '../../http/HttpClientError';
import {HttpResponseErrorZelvoServer} from '../../http/HttpResponseErrorZelvoServer';
import type {AppEpic} from '../../rdx/helpers/epics';
import {createEpicMiddleware} from '../../rdx/store/createEpicMiddleware';
import {createSessionStorage} from '../../rdx/store/sessionStorage';
import {asyncStorage} from '../../utils/asyncStorage/asyncStorage';
import {waitForAccessTokenUpdate} from '../accessTokenUpdateBridge';
import {createGenericSessionReducer} from '../createGenericSessionReducer';
import {SessionActions} from '../SessionActions';
import type {SessionAdapters} from '../SessionAdapters';
import {sessionEpic} from '../sessionEpic';
import {SessionSelectors} from '../SessionSelectors';
import type {SessionRootState, SessionState} from '../sessionState';
import {BasicAuthActions} from './BasicAuthActions';
import {BasicAuthSelectors} from './BasicAuthSelectors';
import {basicEpic} from './basicEpic';
import {createBasicReducer} from './createBasicReducer';
import {createPhoneReducer} from './createPhoneReducer';
import {createTokenReducer} from './createTokenReducer';
import {PhoneAuthActions} from './PhoneAuthActions';
import {phoneEpic} from './phoneEpic';
import {TokenAuthActions} from './TokenAuthActions';
import {tokenEpic} from './tokenEpic';

const jwt = (id: number) => `e30.${Buffer.from(JSON.stringify({id})).toString('base64url')}.s`;

const flushPromises = () => new Promise(resolve => setTimeout(resolve));

/** Creates a store with login types that this app doesn't use. */
async function createStoreWithLoginTypes(
  logins: Record<string, unknown>,
  epic: AppEpic,
  adapters: Partial<SessionAdapters>,
) {
  const secrets = new Map<string, string>();
  const storage = createSessionStorage(asyncStorage, {
    getItem: async key => secrets.get(key) ?? null,
    setItem: async (key, value) => void secrets.set(key, value),
    removeItem: async key => void secrets.delete(key),
  });
  const generic = createGenericSessionReducer({
    sessionIdValiditySeconds: 3600,
    userType: 'rider',
    deviceId: 'device',
    getUserIdFromAccessToken: payload => (payload as {id: number}).id,
  });
  const session = combineReducers({...logins, generic} as never) as unknown as Reducer<SessionState>;
  const middleware = createEpicMiddleware({dependencies: {sessionAdapters: adapters}});
  const root = persistReducer({key: 'session', storage, timeout: 0}, combineReducers({session}) as never);
  const store = createStore(root as never, applyMiddleware(middleware as never));
  middleware.run(combineEpics(epic, sessionEpic) as never);
  const persistor = persistStore(store);
  await flushPromises();
  const getState = () => store.getState() as SessionRootState;
  return {
    store,
    getState,
    session: () => getState().session,
    /** Dispatches the action and waits until its requests have finished. */
    async send(action: {type: string}) {
      store.dispatch(action as never);
      await flushPromises();
    },
    async stored() {
      await persistor.flush();
      return {plain: await asyncStorage.getItem('persist:session'), secret: [...secrets.values()].sort()};
    },
  };
}

beforeEach(() => asyncStorage.clear());

it('logs in by phone and logs out again', async () => {
  const phoneAuth = {
    startAuthentication: jest.fn(async () => ({verification_code_hash_token: 'hash'})),
    sendCodeThroughVoice: jest.fn(async () => undefined),
    confirmAuthentication: jest.fn(async () => ({refresh_token: 'refresh'})),
    getAccessToken: jest.fn(async () => ({access_token: jwt(7)})),
    logout: jest.fn(async () => undefined),
  };
  const {store, send, session, getState, stored} = await createStoreWithLoginTypes(
    {phone: createPhoneReducer()},
    phoneEpic,
    {
      phoneAuth,
    },
  );

  await send(PhoneAuthActions.phoneAuthConfirmCodeAsync.request('1234'));
  expect(session().phone).toEqual({authError: {message: 'phone or verification_code_hash_token are missing'}});
  expect(phoneAuth.confirmAuthentication).not.toHaveBeenCalled();

  await send(PhoneAuthActions.phoneAuthRequestCodeAsync.request('+49 1'));
  expect(session()).toMatchObject({
    phone: {phone: '+49 1', verificationCodeHashToken: 'hash'},
    generic: {activeSessionType: 'phone'},
  });
  await send(PhoneAuthActions.phoneAuthVoiceCallAsync.request());
  const sentCode = {phone: '+49 1', verification_code_hash_token: 'hash'};
  expect(phoneAuth.sendCodeThroughVoice).toHaveBeenCalledWith(sentCode);

  await send(PhoneAuthActions.phoneAuthConfirmCodeAsync.request('1234'));
  expect(phoneAuth.confirmAuthentication).toHaveBeenCalledWith({...sentCode, verification_code: '1234'});
  expect(session().phone).toEqual({phone: '+49 1', refreshToken: 'refresh', accessToken: jwt(7)});
  expect(session().generic).toMatchObject({userId: 7, sessionId: expect.stringMatching(/^7rider/)});
  expect(SessionSelectors.selectIsUserLoggedIn(getState())).toBe(true);
  const {plain, secret} = await stored();
  expect(secret).toEqual([jwt(7), 'refresh']);
  expect(plain).toContain('+49 1');
  expect(plain).not.toMatch(/refresh|e30/);

  phoneAuth.getAccessToken.mockResolvedValue({access_token: jwt(8)});
  await expect(waitForAccessTokenUpdate(store)).resolves.toBe(jwt(8));
  await flushPromises();
  expect(SessionSelectors.selectAccessToken(getState())).toBe(jwt(8));

  await send(SessionActions.logoutAsync.request({shouldResetToken: true}));
  expect(phoneAuth.logout).toHaveBeenCalledWith({refresh_token: 'refresh'});
  expect(session().phone).toEqual({});
  expect((await stored()).secret).toEqual([]);
});

it('removes a phone session if its refresh token is rejected, and ends the pending restore', async () => {
  const rejectionError = new HttpResponseErrorZelvoServer.ServerResponseError(
    {code: 210, message: 'REFUSED'} as never,
    '',
  );
  const getAccessToken = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockRejectedValue(rejectionError);
  const {store, send, session} = await createStoreWithLoginTypes({phone: createPhoneReducer()}, phoneEpic, {
    phoneAuth: {getAccessToken} as never,
  });
  await send(PhoneAuthActions.phoneAuthConfirmCodeAsync.success({refreshToken: 'refresh', accessToken: jwt(7)}));
  await send(SessionActions.setSessionType({type: 'phone'}));
  await send(SessionActions.restoreSessionAsync.request());
  await expect(waitForAccessTokenUpdate(store)).rejects.toBe(rejectionError);
  await flushPromises();
  expect(session().phone).toEqual({authError: {message: 'REFUSED', response: {code: 210, message: 'REFUSED'}}});
  expect(session().generic).toEqual({activeSessionType: 'phone', userActivityTimestamp: expect.any(Number)});
});

it('exchanges an external token, and stores no tokens if the second request fails', async () => {
  const tokenAuth = {
    getRefreshToken: jest.fn(async () => ({refresh_token: 'refresh'})),
    getAccessToken: jest.fn(async () => ({access_token: jwt(7)})),
    logout: jest.fn(),
  };
  const {store, send, session, getState} = await createStoreWithLoginTypes({token: createTokenReducer()}, tokenEpic, {
    tokenAuth,
  });
  const request = TokenAuthActions.exchangeTokenAsync.request({ticket: 1});
  store.dispatch(request as never);
  expect(session()).toMatchObject({token: {authRequestState: 'waiting'}, generic: {activeSessionType: 'token'}});
  await flushPromises();
  expect(tokenAuth.getRefreshToken).toHaveBeenCalledWith({ticket: 1});
  expect(SessionSelectors.selectIsUserLoggedIn(getState())).toBe(true);
  expect(session().generic.userId).toBe(7);

  tokenAuth.getAccessToken.mockRejectedValue(new Error('no'));
  await send(request);
  expect(session().token).toEqual({authRequestState: 'failure', authError: {message: 'no'}});
});

describe('basic login', () => {
  const basicAuth = {
    requestLogin: jest.fn(),
    verifyLogin: jest.fn(),
    identifyUserByPhone: jest.fn(),
    startVerification: jest.fn(),
    confirmVerification: jest.fn(),
    signup: jest.fn(),
    logout: jest.fn(),
  };
  const start = (adapter: object = basicAuth) =>
    createStoreWithLoginTypes({basic: createBasicReducer()}, basicEpic, {basicAuth: adapter as never});
  const initial = {identifyUserNetworkState: 'unset', confirmVerificationNetworkState: 'unset'};
  const tokenOf = (phone: string, deviceId?: string) => Buffer.from(`${phone}:${deviceId}`).toString('base64');

  beforeEach(() => {
    basicAuth.requestLogin.mockReset().mockResolvedValue({});
    basicAuth.verifyLogin.mockReset().mockResolvedValue({id: 7});
    basicAuth.identifyUserByPhone.mockReset().mockResolvedValue({id: 8});
    basicAuth.startVerification.mockReset().mockResolvedValue({normalised_phone_number: '+491'});
    basicAuth.confirmVerification.mockReset().mockResolvedValue({type: 'signup_needed'});
    basicAuth.signup.mockReset().mockResolvedValue({auth: {id: 7, phone: '+492'}});
    basicAuth.logout.mockReset().mockResolvedValue(undefined);
  });

  async function logIn(adapter?: object) {
    const started = await start(adapter);
    await started.send(BasicAuthActions.requestLogin.request({phone: '+491'}));
    await started.send(BasicAuthActions.verifyLoginAsync.request({code: '1234'}));
    return started;
  }

  it('signs up a new user after the verification, and logs out again', async () => {
    const {send, session, getState, stored} = await start();
    const {startVerificationAsync, confirmVerificationAsync, signupAsyncAction, logoutAction} = BasicAuthActions;
    await send(startVerificationAsync.request({phone: '01', android_hash_string: 'hash', device_token: 'push'}));
    const password = BasicAuthSelectors.selectDeviceId(getState()) as string;
    expect(basicAuth.startVerification).toHaveBeenCalledWith('01', password, 'sms', 'hash', 'push');
    expect(session().generic.activeSessionType).toBe('basic');

    await send(confirmVerificationAsync.request({code: '1234'}));
    expect(basicAuth.confirmVerification).toHaveBeenCalledWith('+491', password, '1234');
    expect(session().basic).toMatchObject({authToken: tokenOf('+491', password), code: '1234'});
    expect(session().generic).toMatchObject({userId: undefined, sessionId: expect.stringMatching(/^devicerider/)});

    await send(signupAsyncAction.request({registrationCode: 'reg', email: 'a@b.c'}));
    expect(basicAuth.signup).toHaveBeenCalledWith({
      phone_number: '+491',
      password,
      email: 'a@b.c',
      bypass_duplicated_email_check: true,
      registration_code: 'reg',
    });
    expect(session().basic).toMatchObject({authToken: tokenOf('+492', password), phone: '+492', code: 'reg'});
    expect(session().generic.userId).toBe(7);
    const {plain, secret} = await stored();
    expect(secret).toEqual([tokenOf('+492', password), password].sort());
    expect(plain).not.toContain(password);

    await send(logoutAction());
    expect(basicAuth.logout).toHaveBeenCalledWith('+492', password);
    expect(session().basic).toEqual(initial);
    expect((await stored()).secret).toEqual([]);
  });

  it.each<[string, unknown, object, boolean]>([
    ['network error keeps the session', new HttpClientError.RequestNetworkError(), {}, true],
    ['request timeout keeps the session', new HttpClientError.RequestAbortError(), {}, true],
    ['timeout on the server keeps the session', new Error('Gateway timeout'), {}, true],
    ['unknown user ends the session', new Error('USER_NOT_FOUND'), {}, false],
    [
      'unknown user keeps the session if the app says so',
      new Error('USER_NOT_FOUND'),
      {shouldCallIdentifyUserFailureAction: () => false},
      true,
    ],
  ])('handles a failed identify request: %s', async (_name, error, hooks, isKept) => {
    const {send, session} = await logIn({...basicAuth, ...hooks});
    const {basic, generic} = session();
    expect(basic?.authToken).toBe(tokenOf('+491', basic?.deviceId));
    basicAuth.identifyUserByPhone.mockRejectedValue(error);
    await send(BasicAuthActions.identifyUserAsync.request());
    expect(session().basic).toEqual(
      isKept ? basic : {...initial, identifyUserNetworkState: 'failure', authError: {message: 'USER_NOT_FOUND'}},
    );
    expect(session().generic.userId).toBe(isKept ? generic.userId : undefined);
  });

  it('ignores responses for the previous session after a new login', async () => {
    const {store, send, session} = await logIn();
    let rejectIdentify = (_error: Error) => {};
    let endLogout = (_response?: unknown) => {};
    basicAuth.identifyUserByPhone.mockReturnValue(new Promise((_resolve, reject) => (rejectIdentify = reject)));
    basicAuth.logout.mockReturnValue(new Promise(resolve => (endLogout = resolve)));
    store.dispatch(BasicAuthActions.identifyUserAsync.request() as never);
    store.dispatch(BasicAuthActions.logoutAction() as never);
    await send(BasicAuthActions.requestLogin.request({phone: '+493'}));
    await send(BasicAuthActions.verifyLoginAsync.request({code: '1234'}));
    const {basic, generic} = session();
    rejectIdentify(new Error('USER_NOT_FOUND'));
    endLogout();
    await flushPromises();
    expect(session().basic).toEqual({...basic, identifyUserNetworkState: 'unset'});
    expect(session().generic.userId).toBe(generic.userId);
  });

  it.each([
    ['code without a login', BasicAuthActions.verifyLoginAsync.request({code: '1'}), /device ID missing/],
    [
      'missing endpoint, even if values are missing too',
      BasicAuthActions.confirmVerificationAsync.request({code: ''}),
      '"confirmVerification" endpoint is not enabled in your application',
    ],
  ])('fails without sending a request: %s', async (_name, request, message) => {
    const {send, session} = await start({...basicAuth, confirmVerification: undefined});
    await send(request);
    expect(session().basic?.authError?.message).toMatch(message);
    expect(basicAuth.verifyLogin).not.toHaveBeenCalled();
  });

  it.each([
    ['no user ID', 'verifyLogin', BasicAuthActions.verifyLoginAsync.request({code: '1'})],
    ['no user after a sign-up', 'signup', BasicAuthActions.signupAsyncAction.request({registrationCode: 'r'})],
  ] as const)('fails if the response contains %s', async (_name, operation, request) => {
    const {send, session} = await start();
    await send(BasicAuthActions.requestLogin.request({phone: '+491'}));
    basicAuth[operation].mockResolvedValue({});
    await send(request);
    expect(session().basic).toMatchObject({phone: '+491', authError: {message: 'HttpResponseBodyParseError'}});
  });
});
