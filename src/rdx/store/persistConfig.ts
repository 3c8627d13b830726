import omit from 'lodash/omit';
import {createMigrate, createTransform, type PersistConfig} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import {secureStorage} from '../../platform/secureStorage';
import type {SessionState} from '../../session/sessionState';
import {asyncStorage} from '../../utils/asyncStorage/asyncStorage';
import type {CityAreaSlice} from '../cityArea/reducer';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';
import {persistMigrationV1} from './persistMigrationV1';
import {createSessionStorage} from './sessionStorage';

type PersistedCityAreaSlice = Partial<CityAreaSlice> & {_persist?: unknown};

const cityAreaPersistTransform = createTransform(
  // This slice is also persisted separately, with its own `_persist` marker. If the marker were copied to this record,
  // the separate record would count as already restored.
  ({_persist: _, ...slice}: PersistedCityAreaSlice) => slice,
  ({_persist: _, ...slice}: PersistedCityAreaSlice) => {
    const {list} = slice;
    if (list?.requestState !== NetworkRequestState.STARTED) return slice;
    // The app was closed before the response arrived, so the request is no longer in flight.
    return {...slice, list: {...list, requestState: NetworkRequestState.NOT_REQUESTED}};
  },
  {whitelist: ['cityArea']},
);

/** Omits the error of the last login attempt. Otherwise, the login screen would show it again at the next start. */
const sessionPersistTransform = createTransform(
  (session: SessionState) => omit(session, 'credentials.authError'),
  null,
  {whitelist: ['session']},
);

export const persistConfig: PersistConfig<RootState> = {
  key: 'session',
  version: 1,
  storage: createSessionStorage(asyncStorage, secureStorage),
  whitelist: ['session', 'cityArea'],
  transforms: [cityAreaPersistTransform, sessionPersistTransform],
  migrate: createMigrate({1: persistMigrationV1}, {debug: false}),
  // Merge the state field by field to keep the `_persist` marker from the separate record.
  stateReconciler: autoMergeLevel2,
  // No timeout: after a timeout, the storage would count as empty, and the next write would delete the login.
  timeout: 0,
  debug: false,
};
