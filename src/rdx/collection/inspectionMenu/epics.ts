import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {mergeMap} from 'rxjs';

import {type AppEpic, ofAction} from '../../helpers/epics';
import {
  lockVehicleCableAsyncAction,
  lockVehicleHelmetAsyncAction,
  unlockVehicleCableAsyncAction,
  unlockVehicleHelmetAsyncAction,
} from '../../vehicle/equipment/actions';
import {closeInspectionMenuAction, InspectionMenu, inspectionMenuItemClickedAction} from './actions';

const requestActionCreatorByMenuItem: Partial<Record<string, (payload: {vehicle_uuid: string}) => UnknownAction>> = {
  [InspectionMenu.UnlockHelmet]: unlockVehicleHelmetAsyncAction.request,
  [InspectionMenu.LockHelmet]: lockVehicleHelmetAsyncAction.request,
  [InspectionMenu.LockCable]: lockVehicleCableAsyncAction.request,
  [InspectionMenu.UnlockCable]: unlockVehicleCableAsyncAction.request,
};

const inspectionMenuItemClickedEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(inspectionMenuItemClickedAction),
    mergeMap(({payload: {vehicleDetails, menuItem}}) => {
      const {uuid} = vehicleDetails;
      const makeRequest = requestActionCreatorByMenuItem[menuItem];
      return makeRequest && uuid ? [makeRequest({vehicle_uuid: uuid}), closeInspectionMenuAction()] : [];
    }),
  );

export const inspectionMenuEpic = combineEpics(inspectionMenuItemClickedEpic);
