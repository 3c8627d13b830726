import type {UnknownAction} from 'redux';
import {EMPTY, filter, interval, map, merge, switchMap, take} from 'rxjs';

import {SessionSelectors} from '../../session/SessionSelectors';
import {workerChangeActions} from '../../session/workerChangeActions';
import {appStateChangedAction} from '../appState/actions';
import {watchReconnects} from '../netInfo/watchReconnects';
import type {AsyncActionCreators} from './actions';
import {type AppEpic, ofAction} from './epics';

const MAX_RETRY_DELAY_S = 30;

/**
 * Retries a request until it succeeds. Use this for data that is fetched only once and determines what the worker can
 * do.
 *
 * The delay grows with each failure. When the app becomes active or the connection returns, the request is retried
 * immediately. A newer request cancels the pending retry.
 */
export function createRetryEpic<Request, Success, Failure>({
  request,
  success,
  failure,
  resetOn,
  dropResponseOn = [],
}: AsyncActionCreators<Request, Success, Failure>): AppEpic {
  return (action$, state$) => {
    const shouldRetryNow$ = merge(
      action$.pipe(
        ofAction(appStateChangedAction),
        filter(({payload}) => payload === 'active'),
      ),
      watchReconnects(state$),
    );
    let latestRequest: UnknownAction = {type: request.type};
    let failures = 0;
    return action$.pipe(
      ofAction(request, success, failure, ...resetOn, ...dropResponseOn, ...workerChangeActions),
      switchMap(action => {
        if (request.match(action)) latestRequest = action;
        else failures = failure.match(action) ? failures + 1 : 0;
        if (!failure.match(action)) return EMPTY;
        return merge(interval(Math.min(failures ** 2, MAX_RETRY_DELAY_S) * 1000), shouldRetryNow$).pipe(
          // Don't retry after the session has expired, because the server rejects requests without a login.
          filter(() => SessionSelectors.selectIsUserLoggedIn(state$.value)),
          take(1),
          map(() => latestRequest),
        );
      }),
    );
  };
}
