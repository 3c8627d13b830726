import type {UnknownAction} from 'redux';
import {mergeMap} from 'rxjs';

import {type AppEpic, ofAction} from '../helpers/epics';
import {errorDismissedAction} from './actions';
import {takeReload} from './reloads';

/** The worker has read what has failed, and now sees what is true. */
export const reloadAfterFailureEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(errorDismissedAction),
    mergeMap(({payload: error}): UnknownAction[] => takeReload(error)?.(state$.value) ?? []),
  );
