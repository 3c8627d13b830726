import {combineEpics} from 'redux-observable';
import {defer, EMPTY, map} from 'rxjs';

import {createRequestEpic} from '../../helpers/epics';
import {selectVehicleDetailsByIdentifier} from '../../vehicle/details/selectors';
import {replaceQrPlate} from './actions';
import {selectReplaceQrPlateReplacementUuid, selectReplaceQRPlateVehicleId} from './selectors';

const replaceQrEpic = createRequestEpic(replaceQrPlate, (_payload, {serverApi}, state) => {
  const vehicle_id = selectReplaceQRPlateVehicleId(state);
  const uuid = selectReplaceQrPlateReplacementUuid(state);
  if (vehicle_id === null || uuid === null) return EMPTY;
  const replacedUuid = selectVehicleDetailsByIdentifier(state, vehicle_id)?.uuid;
  return defer(() => serverApi.rentalOrderCharger.vehicleUpdate({vehicle_id, vehicle_uuid: uuid})).pipe(
    map(() => ({uuid, replacedUuid})),
  );
});

export const replaceQrPlateEpic = combineEpics(replaceQrEpic);
