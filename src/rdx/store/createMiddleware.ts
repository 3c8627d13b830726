import type {Middleware, UnknownAction} from 'redux';
import {createEpicMiddleware, type EpicMiddleware} from 'redux-observable';
import {withExtraArgument} from 'redux-thunk';

import {crashReporter} from '../../utils/crashReporter';
import {createSessionAdapters} from '../api/createSessionAdapters';
import {serverApi} from '../api/serverApi';
import type {EpicDependencies} from '../epicDependencies';
import type {RootState} from '../rootState';

type AppEpicMiddleware = EpicMiddleware<UnknownAction, UnknownAction, RootState, EpicDependencies>;

export const createEpicMiddlewareForStore = (): AppEpicMiddleware =>
  createEpicMiddleware({dependencies: {serverApi, crashReporter, sessionAdapters: createSessionAdapters(serverApi)}});

export function createMiddleware(): {middlewares: Middleware[]; epicMiddleware: AppEpicMiddleware} {
  const epicMiddleware = createEpicMiddlewareForStore();
  return {middlewares: [withExtraArgument(serverApi) as Middleware, epicMiddleware as Middleware], epicMiddleware};
}
