import {defer, EMPTY, map} from 'rxjs';

import {createRequestEpic} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {selectVehicleDetailsByIdentifier, selectVehicleDetailsByUuid} from '../../vehicle/details/selectors';
import {makeVehicleHandleForId, makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {vehicleStateAsyncActions} from '../vehicleAndReports/actions';
import {getIsVehicleStateRequestInProgress, selectReportedVehicle} from '../vehicleAndReports/selectors';
import {replaceQrPlate} from './actions';
import {selectReplaceQrPlateReplacementUuid, selectReplaceQRPlateVehicleId} from './selectors';

const selectVehicleUuidBeforeReplacement = (state: RootState) =>
  selectVehicleDetailsByIdentifier(state, selectReplaceQRPlateVehicleId(state))?.uuid;

export const replaceQrPlateEpic = createRequestEpic(
  replaceQrPlate,
  (_payload, {serverApi}, state) => {
    const vehicle_id = selectReplaceQRPlateVehicleId(state);
    const uuid = selectReplaceQrPlateReplacementUuid(state);
    if (vehicle_id === null || uuid === null) return EMPTY;
    return defer(() => serverApi.rentalOrderCharger.vehicleUpdate({vehicle_id, vehicle_uuid: uuid})).pipe(
      map(() => ({uuid, replacedUuid: selectVehicleUuidBeforeReplacement(state)})),
    );
  },
  {
    getTargetNames: (_payload, state) => [selectVehicleUuidBeforeReplacement(state) ?? ''],
    // If the vehicle is being reloaded, replace that request, because its response would bring back the old code.
    andThen: (_payload, state, {response: {uuid, replacedUuid}}) =>
      getIsVehicleStateRequestInProgress(state) && selectReportedVehicle(state)?.uuid === replacedUuid
        ? [vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), inBackground: true})]
        : [],
    // If the response was lost, the server may no longer know the old code, so request the vehicle by its ID.
    reload: (_payload, state) => {
      const id = selectVehicleDetailsByUuid(state, selectReportedVehicle(state)?.uuid)?.vehicle_id;
      return id
        ? [vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForId(id), inBackground: true})]
        : [];
    },
  },
);
