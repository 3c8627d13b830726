import {combineReducers, legacy_createStore as createStore, type Reducer} from 'redux';
import {persistReducer, persistStore} from 'redux-persist';

import {asyncStorage} from '../../utils/asyncStorage/asyncStorage';
import {NetworkRequestState} from '../helpers/requestState';
import {persistConfig} from './persistConfig';
import {persistSlice} from './persistSlice';
import {createSessionStorage} from './sessionStorage';

const mockSecrets = new Map<string, string>();
const mockSecureStorage = {
  getItem: async (key: string) => mockSecrets.get(key) ?? null,
  async setItem(key: string, value: string) {
    // Android's key store has the same restriction.
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key: ${key}`);
    mockSecrets.set(key, value);
  },
  removeItem: async (key: string) => void mockSecrets.delete(key),
};

interface State {
  session: {credentials: {accessToken?: string; refreshToken?: string; authRequestState: string}; generic: object};
  cityArea: {areas: string[]; isVisible: boolean; filters: string[]; list?: object};
}

const createSettableReducer =
  <Slice>(initial: Slice): Reducer<Slice> =>
  (state = initial, action) =>
    action.type === 'SET' ? ({...state, ...(action as unknown as {slice: Slice}).slice} as Slice) : state;

const initialSession: State['session'] = {credentials: {authRequestState: 'unset'}, generic: {}};

/** Creates a store that restores the data stored by earlier calls. */
async function start() {
  const storage = createSessionStorage(asyncStorage, mockSecureStorage);
  const reducer = combineReducers({
    session: (state: State['session'] = initialSession, action: {type: string; session?: State['session']}) =>
      action.session ?? state,
    cityArea: persistSlice<State['cityArea']>(
      'cityArea',
      createSettableReducer<State['cityArea']>({areas: [], isVisible: true, filters: []}),
      ['isVisible', 'filters'],
    ),
  });
  const config = {...persistConfig, storage} as never;
  const store = createStore(persistReducer(config, reducer as never) as never);
  const persistor = await new Promise<ReturnType<typeof persistStore>>(resolve => {
    const created = persistStore(store, null, () => setTimeout(() => resolve(created)));
  });
  await persistor.flush();
  return {state: () => store.getState() as State, store, persistor};
}

const readUnencryptedSessionRecord = () => asyncStorage.getItem('persist:session');

beforeEach(async () => {
  mockSecrets.clear();
  await asyncStorage.clear();
});

it('migrates the flat session of an old app version, and moves its tokens out of the plain storage', async () => {
  const flat = {accessToken: 'old-access', refreshToken: 'old-refresh', authRequestState: 'success', userId: 7};
  await asyncStorage.setItem('persist:session', JSON.stringify({session: JSON.stringify(flat)}));
  const {state} = await start();
  expect(state().session).toMatchObject({
    credentials: {accessToken: 'old-access', refreshToken: 'old-refresh', authRequestState: 'success'},
    generic: {activeSessionType: 'credentials', userId: 7},
  });
  expect(await readUnencryptedSessionRecord()).toContain('userId');
  expect(await readUnencryptedSessionRecord()).not.toContain('old-');
  expect((await start()).state().session.credentials.accessToken).toBe('old-access');
  // Installed apps use these keys. Changing them would log out every worker after an update.
  expect(Object.fromEntries(mockSecrets)).toEqual({
    'persist.session.credentials.refreshToken': 'old-refresh',
    'persist.session.credentials.accessToken': 'old-access',
  });
});

it.each([
  ['no session', {cityArea: JSON.stringify({isVisible: false})}],
  ['an invalid session', {session: JSON.stringify('x')}],
])('starts without a session if the record contains %s', async (_name, record) => {
  await asyncStorage.setItem('persist:session', JSON.stringify(record));
  expect((await start()).state().session).toEqual(initialSession);
});

it('treats an unreadable token as missing', async () => {
  const {store, persistor} = await start();
  const credentials = {accessToken: 'a', refreshToken: 'r', authRequestState: 'success'};
  store.dispatch({type: 'LOGIN', session: {credentials, generic: {}}} as never);
  await persistor.flush();
  const broken = {...mockSecureStorage, getItem: () => Promise.reject(new Error('locked'))};
  const stored = JSON.parse((await createSessionStorage(asyncStorage, broken).getItem('persist:session')) as string);
  expect(JSON.parse(stored.session).credentials).toEqual({authRequestState: 'success'});
});

it('does not restore the error of a failed login', async () => {
  const {store, persistor} = await start();
  const credentials = {authRequestState: 'failure', authError: {message: 'INVALID_CREDENTIALS'}};
  store.dispatch({type: 'LOGIN', session: {credentials, generic: {}}} as never);
  await persistor.flush();
  expect((await start()).state().session.credentials).toEqual({authRequestState: 'failure'});
});

it('stores the city areas with the session, and their filters in a separate record', async () => {
  const {store, persistor} = await start();
  store.dispatch({type: 'SET', slice: {areas: ['a'], filters: ['parking']}} as never);
  await persistor.flush();
  expect(await readUnencryptedSessionRecord()).not.toContain('parking');
  const next = await start();
  expect(next.state().cityArea).toMatchObject({areas: ['a'], filters: ['parking']});
  // Changes to the slice must still be written to the separate record.
  next.store.dispatch({type: 'SET', slice: {filters: ['riding']}} as never);
  await next.persistor.flush();
  expect(await asyncStorage.getItem('persist:cityArea')).toContain('riding');
});

it('resets a request that was in flight when the app was closed', async () => {
  const {store, persistor} = await start();
  store.dispatch({type: 'SET', slice: {list: {data: [1], requestState: NetworkRequestState.STARTED}}} as never);
  await persistor.flush();
  expect((await start()).state().cityArea.list).toEqual({data: [1], requestState: NetworkRequestState.NOT_REQUESTED});
});

it('stores the latest state even if an older write takes longer', async () => {
  const slow = {
    ...mockSecureStorage,
    setItem: async (key: string, value: string) => {
      await new Promise(resolve => setTimeout(resolve, 20));
      mockSecrets.set(key, value);
    },
  };
  const storage = createSessionStorage(asyncStorage, slow);
  const record = (credentials: object) => JSON.stringify({session: JSON.stringify({credentials})});
  await storage.setItem('persist:session', record({}));
  const login = storage.setItem('persist:session', record({refreshToken: 'r'}));
  await Promise.all([login, storage.setItem('persist:session', record({}))]);
  expect(mockSecrets.size).toBe(0);
});

it('restores city areas that an old app version stored with the session', async () => {
  const record = {cityArea: JSON.stringify({areas: ['a']}), session: JSON.stringify(initialSession)};
  await asyncStorage.setItem('persist:session', JSON.stringify(record));
  expect((await start()).state().cityArea.areas).toEqual(['a']);
  expect((await start()).state().cityArea.areas).toEqual(['a']);
});

describe('after a failed read', () => {
  const record = (credentials: object) => JSON.stringify({session: JSON.stringify({credentials})});
  const login = {refreshToken: 'r', accessToken: 'a', authRequestState: 'success'};
  const locked = {...mockSecureStorage, getItem: () => Promise.reject(new Error('locked'))};
  const tooBig = {...asyncStorage, getItem: () => Promise.reject(new Error('Row too big'))};

  it.each([
    ['of the record', tooBig, mockSecureStorage],
    ['of a token', asyncStorage, locked],
  ])('%s, keeps the stored login until the next login or logout', async (_name, plain, secure) => {
    await createSessionStorage(asyncStorage, mockSecureStorage).setItem('persist:session', record(login));
    const storage = createSessionStorage(plain, secure);
    await storage.getItem('persist:session')?.catch(() => undefined);
    await storage.setItem('persist:session', record({authRequestState: 'unset'}));
    await storage.setItem('persist:session', record({authRequestState: 'failure'}));
    expect([...mockSecrets.values()]).toEqual(['r', 'a']);
    await storage.setItem('persist:session', record({...login, refreshToken: 'new'}));
    expect([...mockSecrets.values()]).toEqual(['new', 'a']);
    await storage.setItem('persist:session', record({authRequestState: 'unset'}));
    expect(mockSecrets.size).toBe(0);
  });
});
