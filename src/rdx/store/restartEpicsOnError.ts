import {combineEpics} from 'redux-observable';
import {catchError, queueScheduler, subscribeOn} from 'rxjs';

import type {AppEpic} from '../helpers/epics';

/** Combines epics. If one of them throws an uncaught error, reports it and restarts all epics. */
export const restartEpicsOnError =
  (epics: AppEpic[]): AppEpic =>
  (action$, state$, dependencies) =>
    combineEpics(...epics)(action$, state$, dependencies).pipe(
      catchError((error, restarted$) => {
        dependencies.crashReporter.captureException(error);
        // Subscribe through the queue. Otherwise, if an epic emits an action immediately, epics that subscribe later
        // would miss it.
        return restarted$.pipe(subscribeOn(queueScheduler));
      }),
    );
