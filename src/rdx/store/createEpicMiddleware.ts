import type {Dispatch, Middleware, UnknownAction} from 'redux';
import {type Epic, StateObservable} from 'redux-observable';
import {mergeMap, observeOn, queueScheduler, Subject, subscribeOn} from 'rxjs';

import {ActionStream} from '../helpers/ActionStream';
import {convertToFailureAction, isFromUnprocessableResponse} from '../helpers/responseActions';

export interface EpicMiddleware<State, Dependencies> extends Middleware<unknown, State, Dispatch<UnknownAction>> {
  run(epic: Epic<UnknownAction, UnknownAction, State, Dependencies>): void;
}

/**
 * Works like the middleware of redux-observable, with two differences:
 * - Epics receive an `ActionStream`, so that not every action is sent to every epic.
 * - If a reducer can't read a response, the request fails. Without a result, everything that depends on the request
 *   would wait forever.
 */
export function createEpicMiddleware<State, Dependencies>({
  dependencies,
}: {
  dependencies: Dependencies;
}): EpicMiddleware<State, Dependencies> {
  const epic$ = new Subject<Epic<UnknownAction, UnknownAction, State, Dependencies>>();
  const middleware: Middleware<unknown, State, Dispatch<UnknownAction>> = store => {
    const action$ = new ActionStream();
    const newState$ = new Subject<State>();
    const state$ = new StateObservable(newState$.pipe(observeOn(queueScheduler)), store.getState());
    epic$
      .pipe(
        mergeMap(epic =>
          epic(action$, state$, dependencies).pipe(subscribeOn(queueScheduler), observeOn(queueScheduler)),
        ),
      )
      .subscribe(action => store.dispatch(action));
    return next => given => {
      const action = given as UnknownAction;
      if (isFromUnprocessableResponse(action)) return action;
      let result: unknown;
      try {
        result = next(action);
      } catch (error) {
        return store.dispatch(convertToFailureAction(action, error));
      }
      newState$.next(store.getState());
      action$.send(action);
      return result;
    };
  };
  return Object.assign(middleware, {run: (epic: Parameters<typeof epic$.next>[0]) => epic$.next(epic)});
}
