import {EMPTY, map, switchMap} from 'rxjs';

import type {AsyncActionCreators} from './actions';
import {type AppEpic, ofAction} from './epics';

/**
 * Repeats a fetch if one of the `changes` happens while it's in flight. Otherwise, a response that is older than the
 * change would undo it on the screen.
 */
export const createRefetchEpic =
  <Request, Success, Failure>(
    {request, success, failure, resetOn, dropResponseOn = []}: AsyncActionCreators<Request, Success, Failure>,
    changes: ReadonlyArray<{type: string}>,
  ): AppEpic =>
  action$ =>
    action$.pipe(
      ofAction(request, success, failure, ...resetOn, ...dropResponseOn),
      switchMap(action =>
        request.match(action)
          ? action$.pipe(
              ofAction(...changes),
              map(() => action),
            )
          : EMPTY,
      ),
    );
