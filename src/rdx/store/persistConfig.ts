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
  // This slice is also persisted separately, with its own `_persist` marker. If the marker were copied to this record,
  // the separate one would count as already restored.
  ({_persist: _, ...slice}: StoredCityArea) => slice,
  ({_persist: _, ...slice}: StoredCityArea) => {
    const {list} = slice;
    if (list?.requestState !== NetworkRequestState.STARTED) return slice;
    // The app was closed before the response arrived.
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
  // Merges the state field by field, so that the marker of the separate record is kept.
  stateReconciler: autoMergeLevel2,
  // No timeout: if slow storage counted as empty, the next write would delete the login.
  timeout: 0,
  debug: false,
};
