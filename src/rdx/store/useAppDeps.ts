import {useEffect, useState} from 'react';
import {applyMiddleware, legacy_createStore as createStore, type Store} from 'redux';
import {type Persistor, persistReducer, persistStore} from 'redux-persist';

import {appConfig} from '../../app/config/appConfig';
import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import {rootEpic} from '../rootEpic';
import {rootReducer} from '../rootReducer';
import type {RootState} from '../rootState';
import {createMiddleware} from './createMiddleware';
import {persistConfig} from './persistConfig';

export type AppStore = Store<RootState>;

interface AppDeps {
  store: AppStore;
  persistor: Persistor;
}

function createAppDeps(apiClient: RentalChargerApiClient): AppDeps {
  const {middlewares, epicMiddleware} = createMiddleware();
  const store = createStore(persistReducer(persistConfig, rootReducer), applyMiddleware(...middlewares));
  epicMiddleware.run(rootEpic);
  const persistor = persistStore(store);
  apiClient.init({store, config: appConfig});
  return {store, persistor};
}

/**
 * Kept outside the root component, because that component is mounted again after an error. It would then create a
 * second store, which would overwrite the persisted data of the first one.
 */
let appDeps: AppDeps | undefined;

/** Creates the store after the first render. Until then, the returned object is empty. */
export function useAppDeps({apiClient}: {apiClient: RentalChargerApiClient}): Partial<AppDeps> {
  const [deps, setDeps] = useState<Partial<AppDeps>>({});
  useEffect(() => {
    appDeps ??= createAppDeps(apiClient);
    setDeps(appDeps);
  }, [apiClient]);
  return deps;
}
