import {combineEpics} from 'redux-observable';
import {filter, finalize, ignoreElements, map, mergeMap, of, switchMap, take} from 'rxjs';

import {SessionActions} from '../../session/SessionActions';
import {SessionSelectors} from '../../session/SessionSelectors';
import {workerChangeActions} from '../../session/workerChangeActions';
import {preventReload} from '../../utils/preventReload';
import {removeSelectedSpotAction} from '../deploy/spots/actions';
import {showFailureAction} from '../failures/actions';
import {type AppEpic, ofAction, ofTypes} from '../helpers/epics';
import {removeSelectedVehicleAction} from '../vehicle/actions';
import {logoutAction} from './actions';

const logoutEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(logoutAction),
    mergeMap(() =>
      of(
        SessionActions.logoutAsync.request({shouldResetToken: true}),
        removeSelectedSpotAction(),
        removeSelectedVehicleAction(),
      ),
    ),
  );

/**
 * Prevents the app from restarting for dark mode during a logout. The restart would cancel the request, and the worker
 * would stay logged in without noticing.
 */
const preventReloadDuringLogoutEpic: AppEpic = action$ => {
  // If the session ends while the request is in flight, the request never completes. In that case, wait for the next
  // login, which is one of the `workerChangeActions`.
  const end$ = action$.pipe(
    ofTypes([SessionActions.logoutAsync.failure, ...workerChangeActions].map(({type}) => type)),
  );
  return action$.pipe(
    ofAction(logoutAction),
    switchMap(() => {
      const allowReload = preventReload();
      return end$.pipe(take(1), ignoreElements(), finalize(allowReload));
    }),
  );
};

/**
 * Shows an error if the logout has failed and the worker is still logged in. Otherwise, the worker might hand the phone
 * to somebody else without noticing that the account is still open.
 */
const showLogoutFailureEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(SessionActions.logoutAsync.failure),
    filter(() => SessionSelectors.selectIsUserLoggedIn(state$.value)),
    map(({payload: error}) => showFailureAction({titleIntlId: $tk.menu.action.logOut, names: [], error})),
  );

export const authEpic = combineEpics(preventReloadDuringLogoutEpic, logoutEpic, showLogoutFailureEpic);
