import {combineEpics} from 'redux-observable';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {RentalChargerApiClient} from '../../api/RentalChargerApiClient';
import type {AsyncActionCreators} from '../../helpers/actions';
import {createRequestEpic} from '../../helpers/epics';
import {findStatesOfMovedVehicles} from '../findStatesOfMovedVehicles';
import {
  checkOnHoldAvailableAsyncAction,
  putVehiclesOnHoldAsyncAction,
  vehiclesMoveToCollectedAsyncAction,
} from './actions';

const createOnHoldStateChangeEpic = <Request extends {vehicle_uuids: string[]}>(
  asyncAction: AsyncActionCreators<Request, {failed_vehicle_uuids: string[]} & Request>,
  target: VehicleState,
  move: (
    api: RentalChargerApiClient['rentalOrderCharger'],
    payload: Request,
  ) => Promise<{failed_vehicle_uuids: string[]}>,
) =>
  createRequestEpic(
    asyncAction,
    async (payload, {serverApi}, _state, lost) => {
      const {failed_vehicle_uuids: rejectedUuids} = await move(serverApi.rentalOrderCharger, payload);
      const moved = await findStatesOfMovedVehicles(serverApi, state => state === target, rejectedUuids, lost);
      return {failed_vehicle_uuids: rejectedUuids.filter(uuid => !moved[uuid]), ...payload};
    },
    {getRejectedItems: ({failed_vehicle_uuids}) => failed_vehicle_uuids.map(name => ({name}))},
  );

const putOnHoldEpic = createOnHoldStateChangeEpic(putVehiclesOnHoldAsyncAction, VehicleState.ON_HOLD, (api, payload) =>
  api.vehicleToOnHoldBulk(payload),
);

const moveToCollectedEpic = createOnHoldStateChangeEpic(
  vehiclesMoveToCollectedAsyncAction,
  VehicleState.COLLECTED,
  (api, payload) => api.vehicleFromOnHoldBulk(payload),
);

const checkOnHoldAvailableEpic = createRequestEpic(checkOnHoldAvailableAsyncAction, async (_payload, {serverApi}) => {
  const {result} = await serverApi.rentalOrderCharger.chargerIsOnHoldFlowAvailable();
  return result;
});

export const vehicleManageOnHoldEpic = combineEpics(putOnHoldEpic, moveToCollectedEpic, checkOnHoldAvailableEpic);
