import type {Reducer} from 'redux';
import {type PersistConfig, persistReducer} from 'redux-persist';

import {asyncStorage} from '../../utils/asyncStorage/asyncStorage';

/** Persists a slice in a separate storage record. Without `fields`, the whole slice is stored. */
export function persistSlice<State>(
  key: string,
  reducer: Reducer<State>,
  fields?: Array<keyof State & string>,
  options?: Partial<PersistConfig<State>>,
): Reducer<State> {
  const config: PersistConfig<State> = {key, storage: asyncStorage, whitelist: fields, timeout: 0, ...options};
  // The cast hides the `_persist` marker that redux-persist adds to the state.
  return persistReducer(config, reducer) as unknown as Reducer<State>;
}
