import type {UnknownAction} from 'redux';
import {mergeMap} from 'rxjs';

import {type AppEpic, ofAction} from '../helpers/epics';
import {errorDismissedAction} from './actions';
import {takeReloadActions} from './reloadActions';

/** The worker has read what has failed, and now sees what is true. */
export const reloadAfterErrorDismissedEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(errorDismissedAction),
    mergeMap(({payload: error}): UnknownAction[] => takeReloadActions(error)?.(state$.value) ?? []),
  );
