import type {UnknownAction} from 'redux';
import {EMPTY, filter, interval, map, merge, switchMap, take} from 'rxjs';

import {SessionSelectors} from '../../session/SessionSelectors';
import {workerChangeActions} from '../../session/workerChangeActions';
import {appStateChangedAction} from '../appState/actions';
import {watchNetworkReturn} from '../netInfo/watchNetworkReturn';
import type {AsyncActionCreators} from './actions';
import {type AppEpic, ofAction, ofTypes} from './epics';

const LONGEST_PAUSE_S = 30;

/**
 * For what is asked for once and decides what a worker can do: asks again after each failure, until there is an answer.
 * The pauses grow, and end when the app comes to the front or the connection returns. Any newer request replaces the
 * waiting one.
 */
export function createAskAgainEpic<Request, Success, Failure>({
  request,
  success,
  failure,
  clearOn,
  dropOn = [],
}: AsyncActionCreators<Request, Success, Failure>): AppEpic {
  return (action$, state$) => {
    const isBack$ = merge(
      action$.pipe(
        ofAction(appStateChangedAction),
        filter(({payload}) => payload === 'active'),
      ),
      watchNetworkReturn(state$),
    );
    let asked: UnknownAction = {type: request.type};
    let failures = 0;
    return action$.pipe(
      ofTypes([request, success, failure, ...clearOn, ...dropOn, ...workerChangeActions].map(({type}) => type)),
      switchMap(action => {
        if (request.match(action)) asked = action;
        else failures = failure.match(action) ? failures + 1 : 0;
        if (!failure.match(action)) return EMPTY;
        return merge(interval(Math.min(failures ** 2, LONGEST_PAUSE_S) * 1000), isBack$).pipe(
          // Between a session that has ended by itself and the next login nobody would be answered.
          filter(() => SessionSelectors.selectIsUserLoggedIn(state$.value)),
          take(1),
          map(() => asked),
        );
      }),
    );
  };
}
