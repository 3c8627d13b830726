import type {UnknownAction} from 'redux';
import {catchError, concatMap, defer, EMPTY, filter, map, type Observable, of} from 'rxjs';

import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import type {AppEpic} from '../../helpers/epics';

/**
 * Posts one log after the other: the counts are absolute, and one that is overtaken would stay at the backend.
 * Of several in a row only the last outcome is told, unless one before it has failed.
 */
export function createLogEpic<Log>(
  log: AsyncActionCreators<Log, Log>,
  post: (payload: Log, dependencies: EpicDependencies) => Promise<unknown>,
): AppEpic {
  return (action$, _state$, dependencies) => {
    const startRow = (): {waiting: number; error?: Error} => ({waiting: 0});
    let row = startRow();
    return action$.pipe(
      filter(action => {
        // What is waiting still goes out, but its outcome concerns nobody any more.
        if (log.clearOn.some(({type}) => type === action.type)) row = startRow();
        return log.request.match(action);
      }),
      map(action => {
        row.waiting++;
        return {payload: action.payload as Log, ownRow: row};
      }),
      concatMap(({payload, ownRow}): Observable<UnknownAction> => {
        const finish = (error?: Error) => {
          ownRow.waiting--;
          ownRow.error ??= error;
          if (ownRow !== row || row.waiting > 0) return EMPTY;
          row = startRow();
          return of(ownRow.error ? log.failure(ownRow.error) : (log.success as (done: Log) => UnknownAction)(payload));
        };
        return defer(() => post(payload, dependencies)).pipe(
          map(() => undefined),
          catchError((error: Error) => of(error)),
          concatMap(finish),
        );
      }),
    );
  };
}
