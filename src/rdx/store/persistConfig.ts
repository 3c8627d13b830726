import {createMigrate, createTransform, type PersistConfig} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import {secureStorage} from '../../platform/secureStorage';
import {asyncStorage} from '../../utils/asyncStorage/asyncStorage';
import type {CityAreaSlice} from '../cityArea/reducer';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';
import {persistMigrationV1} from './persistMigrationV1';
import {createSessionStorage} from './sessionStorage';

type StoredCityArea = Partial<CityAreaSlice> & {_persist?: unknown};

const cityAreaTransform = createTransform(
  // The slice has a record of its own as well. With that record's marker in the outer copy, the
  // inner one would count as already read.
  ({_persist: _, ...slice}: StoredCityArea) => slice,
  ({_persist: _, ...slice}: StoredCityArea) => {
    const {list} = slice;
    if (list?.requestState !== NetworkRequestState.STARTED) return slice;
    // The app was closed before the answer came.
    return {...slice, list: {...list, requestState: NetworkRequestState.NOT_REQUESTED}};
  },
  {whitelist: ['cityArea']},
);

export const persistConfig: PersistConfig<RootState> = {
  key: 'session',
  version: 1,
  storage: createSessionStorage(asyncStorage, secureStorage),
  whitelist: ['session', 'cityArea'],
  transforms: [cityAreaTransform],
  migrate: createMigrate({1: persistMigrationV1}, {debug: false}),
  // Merges field by field, so that the inner record's marker stays.
  stateReconciler: autoMergeLevel2,
  // A slow storage must never count as an empty one: the next write would drop the login.
  timeout: 0,
  debug: false,
};
