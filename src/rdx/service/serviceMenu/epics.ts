import {combineEpics} from 'redux-observable';
import {mergeMap} from 'rxjs';

import {type AppEpic, ofAction} from '../../helpers/epics';
import {
  lockVehicleCableAsyncAction,
  lockVehicleHelmetAsyncAction,
  takePhotoAsyncAction,
  unlockVehicleCableAsyncAction,
  unlockVehicleHelmetAsyncAction,
} from '../../vehicle/equipment/actions';
import {closeScooterServiceMenuAction, repairScooterMenuItemClickedAction, ServiceMenu} from './actions';

const requestActionCreatorByMenuItem = {
  [ServiceMenu.UnlockHelmet]: unlockVehicleHelmetAsyncAction.request,
  [ServiceMenu.LockHelmet]: lockVehicleHelmetAsyncAction.request,
  [ServiceMenu.LockCable]: lockVehicleCableAsyncAction.request,
  [ServiceMenu.UnlockCable]: unlockVehicleCableAsyncAction.request,
  [ServiceMenu.TakePhoto]: takePhotoAsyncAction.request,
};

const scooterMenuItemClickedEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(repairScooterMenuItemClickedAction),
    mergeMap(({payload: {vehicleDetails, menuItem}}) =>
      vehicleDetails.uuid
        ? [
            requestActionCreatorByMenuItem[menuItem]({vehicle_uuid: vehicleDetails.uuid}),
            closeScooterServiceMenuAction(),
          ]
        : [],
    ),
  );

export const menuEpic = combineEpics(scooterMenuItemClickedEpic);
