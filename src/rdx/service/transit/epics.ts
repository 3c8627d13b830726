import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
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

const moveVehiclesToInTransitEpic = createRequestEpic(moveVehiclesToInTransitAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.vehicleToInTransitBulk(payload),
);

const moveVehiclesFromInTransitEpic = createRequestEpic(moveVehiclesFromInTransitAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.vehicleFromInTransitBulk(payload),
);

export const transitEpic = combineEpics(
  checkTransitFlowAvailableEpic,
  scanVehicleForTransitEpic,
  moveVehiclesToInTransitEpic,
  moveVehiclesFromInTransitEpic,
);
