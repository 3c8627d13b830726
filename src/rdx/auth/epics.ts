import {combineEpics} from 'redux-observable';
import {filter, map, mergeMap, of} from 'rxjs';

import {SessionActions} from '../../session/SessionActions';
import {SessionSelectors} from '../../session/SessionSelectors';
import {removeSelectedSpotAction} from '../deploy/spots/actions';
import {showFailureAction} from '../failures/actions';
import {type AppEpic, ofAction} from '../helpers/epics';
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
 * Shows an error if the logout has failed and the worker is still logged in. Otherwise, the worker might hand the phone
 * to somebody else without noticing that the account is still open.
 */
const showLogoutFailureEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(SessionActions.logoutAsync.failure),
    filter(() => SessionSelectors.selectIsUserLoggedIn(state$.value)),
    map(({payload: error}) => showFailureAction({titleIntlId: $tk.menu.action.logOut, names: [], error})),
  );

export const authEpic = combineEpics(logoutEpic, showLogoutFailureEpic);
