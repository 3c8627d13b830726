import type {UnknownAction} from 'redux';
import {EMPTY, filter, interval, map, merge, switchMap, take} from 'rxjs';

import {SessionSelectors} from '../../session/SessionSelectors';
import {workerChangeActions} from '../../session/workerChangeActions';
import {appStateChangedAction} from '../appState/actions';
import {watchReconnects} from '../netInfo/watchReconnects';
import type {AsyncActionCreators} from './actions';
import {type AppEpic, ofAction, ofTypes} from './epics';

const MAX_RETRY_DELAY_S = 30;

/**
 * For what is asked for once and decides what a worker can do: asks again after each failure, until there is an answer.
 * The pauses grow, and end when the app comes to the front or the connection returns. Any newer request replaces the
 * waiting one.
 */
export function createRetryEpic<Request, Success, Failure>({
  request,
  success,
  failure,
  resetOn,
  dropResponseOn = [],
}: AsyncActionCreators<Request, Success, Failure>): AppEpic {
  return (action$, state$) => {
    const isBackOnline$ = merge(
      action$.pipe(
        ofAction(appStateChangedAction),
        filter(({payload}) => payload === 'active'),
      ),
      watchReconnects(state$),
    );
    let latestRequest: UnknownAction = {type: request.type};
    let failures = 0;
    return action$.pipe(
      ofTypes([request, success, failure, ...resetOn, ...dropResponseOn, ...workerChangeActions].map(({type}) => type)),
      switchMap(action => {
        if (request.match(action)) latestRequest = action;
        else failures = failure.match(action) ? failures + 1 : 0;
        if (!failure.match(action)) return EMPTY;
        return merge(interval(Math.min(failures ** 2, MAX_RETRY_DELAY_S) * 1000), isBackOnline$).pipe(
          // Between a session that has ended by itself and the next login nobody would be answered.
          filter(() => SessionSelectors.selectIsUserLoggedIn(state$.value)),
          take(1),
          map(() => latestRequest),
        );
      }),
    );
  };
}
