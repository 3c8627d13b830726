import type {Middleware} from 'redux';
import {withExtraArgument} from 'redux-thunk';

import {crashReporter} from '../../utils/crashReporter';
import {createSessionAdapters} from '../api/createSessionAdapters';
import {serverApi} from '../api/serverApi';
import type {EpicDependencies} from '../epicDependencies';
import type {RootState} from '../rootState';
import {createEpicMiddleware, type EpicMiddleware} from './createEpicMiddleware';

type AppEpicMiddleware = EpicMiddleware<RootState, EpicDependencies>;

export const createEpicMiddlewareForStore = (): AppEpicMiddleware =>
  createEpicMiddleware({dependencies: {serverApi, crashReporter, sessionAdapters: createSessionAdapters(serverApi)}});

export function createMiddleware(): {middlewares: Middleware[]; epicMiddleware: AppEpicMiddleware} {
  const epicMiddleware = createEpicMiddlewareForStore();
  return {middlewares: [withExtraArgument(serverApi) as Middleware, epicMiddleware as Middleware], epicMiddleware};
}
