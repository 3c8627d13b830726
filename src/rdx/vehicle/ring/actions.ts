import type {BodyOf} from '../../../gen/didodoVazaz/endpoint';
import type {vehicleEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {tellFailureAction} from '../../failures/actions';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {FunctionAction} from '../../helpers/functionAction';
import {selectVehicleInFront} from '../../helpers/vehicleInFront';
import {selectRingUuid} from './selectors';

export type RingRequest = BodyOf<typeof vehicleEndpoints.vehicleRing>;

/** Lets a vehicle ring for a while; one rings at a time. */
export const startRingVehicleAction = createAction<RingRequest>('@vehicle/REQUEST_START_RINGING_VEHICLE');
export const stopRingVehicleAction = createAction('@vehicle/REQUEST_STOP_RINGING_VEHICLE');

export const ringVehicleRequestAsyncAction = createAsyncAction('@vehicle/REQUEST_RING_VEHICLE_START');
export const clearRingVehicleNetworkRequestAction = createAction('@vehicle/REQUEST_RING_VEHICLE_CLEAR_NETWORK_ERROR');

/** Lets it ring once. */
export const ringVehicleAction =
  (vehicle: RingRequest): FunctionAction<Promise<void>> =>
  async (dispatch, getState, serverApi) => {
    const inFront = selectVehicleInFront(getState());
    dispatch(ringVehicleRequestAsyncAction.request());
    try {
      await serverApi.rentalOrderCharger.vehicleRing(vehicle);
      dispatch(ringVehicleRequestAsyncAction.success());
    } catch (error) {
      const state = getState();
      if (selectVehicleInFront(state) !== inFront) {
        const names = [selectRingUuid(state, vehicle) ?? ''];
        dispatch(tellFailureAction({names, titleIntlId: $tk.actions.ring, error: error as Error}));
      } else {
        dispatch(ringVehicleRequestAsyncAction.failure(error as Error));
      }
    }
  };
