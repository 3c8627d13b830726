import {combineEpics} from 'redux-observable';
import {EMPTY, filter, finalize, map, mergeMap, NEVER, of, switchMap, takeUntil} from 'rxjs';

import {SessionActions} from '../../session/SessionActions';
import {SessionSelectors} from '../../session/SessionSelectors';
import {workerChangeActions} from '../../session/workerChangeActions';
import {preventReload} from '../../utils/preventReload';
import {removeSelectedSpotAction} from '../deploy/spots/actions';
import {showFailureAction} from '../failures/actions';
import {type AppEpic, ofAction} from '../helpers/epics';
import {waitForWrites} from '../helpers/pendingWrites';
import {removeSelectedVehicleAction} from '../vehicle/actions';
import {logoutAction} from './actions';

const logoutEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(logoutAction),
    // After the logout, requests in flight would be lost, for example a report whose photos are still being uploaded.
    switchMap(() =>
      waitForWrites($tk.menu.action.logOut).pipe(
        // If another worker logs in while the logout is waiting, don't log them out.
        takeUntil(action$.pipe(ofAction(...workerChangeActions))),
      ),
    ),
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
const preventReloadDuringLogoutEpic: AppEpic = action$ =>
  action$.pipe(
    // If the session ends while the request is in flight, no response arrives. The app can then restart again after the
    // next login, which is one of the `workerChangeActions`.
    ofAction(SessionActions.logoutAsync.request, SessionActions.logoutAsync.failure, ...workerChangeActions),
    switchMap(action =>
      SessionActions.logoutAsync.request.match(action) ? NEVER.pipe(finalize(preventReload())) : EMPTY,
    ),
  );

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
