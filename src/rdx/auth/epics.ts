import {mergeMap, of} from 'rxjs';

import {SessionActions} from '../../session/SessionActions';
import {removeSelectedSpotAction} from '../deploy/spots/actions';
import {type AppEpic, ofAction} from '../helpers/epics';
import {removeSelectedVehicleAction} from '../vehicle/actions';
import {logoutAction} from './actions';

export const authEpic: AppEpic = action$ =>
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
