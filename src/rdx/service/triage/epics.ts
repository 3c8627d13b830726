import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {selectFocusedVehicleCode} from '../../helpers/focusedVehicle';
import {createReloadAfterLateResponse} from '../createReloadAfterLateResponse';
import {fetchVehicleTriageOpenAction, startVehicleTriageAction} from './actions';

export const vehicleTriageEpic = combineEpics(
  createRequestEpic(fetchVehicleTriageOpenAction, (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceTriageGetOpen(payload),
  ),
  createRequestEpic(
    startVehicleTriageAction,
    (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceTriageStart(payload),
    {
      andThen: createReloadAfterLateResponse(vehicle_uuid => fetchVehicleTriageOpenAction.request({vehicle_uuid})),
      reload: ({vehicle_uuid}, state) =>
        selectFocusedVehicleCode(state) === vehicle_uuid ? [fetchVehicleTriageOpenAction.request({vehicle_uuid})] : [],
    },
  ),
);
