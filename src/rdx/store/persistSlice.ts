import type {Reducer} from 'redux';
import {type PersistConfig, persistReducer} from 'redux-persist';

import {asyncStorage} from '../../utils/asyncStorage/asyncStorage';

/** Gives a slice a stored record of its own, with the listed fields or with all of them. */
export function persistSlice<State>(
  key: string,
  reducer: Reducer<State>,
  fields?: Array<keyof State & string>,
  options?: Partial<PersistConfig<State>>,
): Reducer<State> {
  const config: PersistConfig<State> = {key, storage: asyncStorage, whitelist: fields, timeout: 0, ...options};
  // The persistence library adds a marker to the state that nobody else reads.
  return persistReducer(config, reducer) as unknown as Reducer<State>;
}
