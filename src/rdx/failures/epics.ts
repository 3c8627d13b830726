import type {UnknownAction} from 'redux';
import {mergeMap} from 'rxjs';

import {type AppEpic, ofAction} from '../helpers/epics';
import {errorDismissedAction} from './actions';
import {takeReloadActions} from './reloadActions';

/** After the worker has dismissed an error, refetches the data that the failed request may have changed. */
export const reloadAfterErrorDismissedEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(errorDismissedAction),
    mergeMap(({payload: error}): UnknownAction[] => takeReloadActions(error)?.(state$.value) ?? []),
  );
