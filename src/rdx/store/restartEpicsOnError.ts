import {combineEpics} from 'redux-observable';
import {catchError, queueScheduler, subscribeOn} from 'rxjs';

import type {AppEpic} from '../helpers/epics';

/** Combines epics. An error that escapes one of them is reported, and all start afresh. */
export const restartEpicsOnError =
  (epics: AppEpic[]): AppEpic =>
  (action$, state$, dependencies) =>
    combineEpics(...epics)(action$, state$, dependencies).pipe(
      catchError((error, restarted$) => {
        dependencies.crashReporter.captureException(error);
        // Each must hear what another sends at once.
        return restarted$.pipe(subscribeOn(queueScheduler));
      }),
    );
