import {combineEpics} from 'redux-observable';

import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {TransitResult} from '../../../gen/didodoVazaz/records/TransitVehicle';
import type {RentalChargerApiClient} from '../../api/RentalChargerApiClient';
import {createRequestEpic} from '../../helpers/epics';
import {findStatesOfMovedVehicles} from '../findStatesOfMovedVehicles';
import {
  checkTransitFlowAvailableAsyncAction,
  moveVehiclesFromInTransitAsyncAction,
  moveVehiclesToInTransitAsyncAction,
  scanVehicleForTransitAsyncAction,
} from './actions';

const checkTransitFlowAvailableEpic = createRequestEpic(
  checkTransitFlowAvailableAsyncAction,
  async (_payload, {serverApi}) => {
    const {result} = await serverApi.rentalOrderCharger.chargerIsTransitFlowAvailable();
    return result;
  },
);

const scanVehicleForTransitEpic = createRequestEpic(scanVehicleForTransitAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.transitScan(payload),
);

const createTransitStateChangeEpic = (
  asyncAction: typeof moveVehiclesToInTransitAsyncAction,
  isMoved: (state: VehicleState) => boolean,
  move: (
    api: RentalChargerApiClient['rentalOrderCharger'],
    payload: {vehicle_uuids: string[]},
  ) => Promise<{results: TransitResult[]}>,
) =>
  createRequestEpic(
    asyncAction,
    async (payload, {serverApi}, _state, lost) => {
      const {results} = await move(serverApi.rentalOrderCharger, payload);
      const rejectedUuids = results.filter(({error}) => error).map(({vehicle_uuid}) => vehicle_uuid);
      const states = await findStatesOfMovedVehicles(serverApi, isMoved, rejectedUuids, lost);
      return {
        results: results.map(result => {
          const moved_to_state = states[result.vehicle_uuid];
          return moved_to_state ? {vehicle_uuid: result.vehicle_uuid, moved_to_state} : result;
        }),
      };
    },
    {
      getRejectedItems: ({results}) =>
        results.flatMap(({vehicle_uuid, error}) => (error ? [{name: vehicle_uuid, message: error.message}] : [])),
    },
  );

const moveVehiclesToInTransitEpic = createTransitStateChangeEpic(
  moveVehiclesToInTransitAsyncAction,
  state => state === VehicleState.IN_TRANSIT,
  (api, payload) => api.vehicleToInTransitBulk(payload),
);

const moveVehiclesFromInTransitEpic = createTransitStateChangeEpic(
  moveVehiclesFromInTransitAsyncAction,
  // The server decides which state the vehicles move to.
  state => state !== VehicleState.IN_TRANSIT,
  (api, payload) => api.vehicleFromInTransitBulk(payload),
);

export const transitEpic = combineEpics(
  checkTransitFlowAvailableEpic,
  scanVehicleForTransitEpic,
  moveVehiclesToInTransitEpic,
  moveVehiclesFromInTransitEpic,
);
