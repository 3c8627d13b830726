import {combineEpics} from 'redux-observable';
import {catchError, defer, from, ignoreElements, merge, tap} from 'rxjs';

import {
  appStateChangedAction,
  appStateInitAction,
  watchAppStateStartAction,
  watchAppStateStopAction,
} from '../appState/actions';
import {getCurrentAppState} from '../appState/selectors';
import type {AppEpic} from '../helpers/epics';

/**
 * Combines epics. An error that escapes one of them is reported and all start afresh. The watch of
 * the app state would stay dead with them, and location and beacons too: it is started again.
 */
export function surviveErrors(epics: AppEpic[]): AppEpic {
  return (action$, state$, dependencies) => {
    let isAppStateWatched = false;
    const rememberWatchEpic: AppEpic = actions$ =>
      actions$.pipe(
        tap(action => {
          if (appStateInitAction.match(action)) isAppStateWatched = true;
          if (watchAppStateStopAction.match(action)) isAppStateWatched = false;
        }),
        ignoreElements(),
      );
    const resume$ = defer(() =>
      from(
        isAppStateWatched ? [watchAppStateStartAction(), appStateChangedAction(getCurrentAppState(state$.value))] : [],
      ),
    );
    return combineEpics(rememberWatchEpic, ...epics)(action$, state$, dependencies).pipe(
      catchError((error, restarted$) => {
        dependencies.crashReporter.captureException(error);
        return merge(restarted$, resume$);
      }),
    );
  };
}
