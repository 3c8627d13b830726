import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../helpers/epics';
import {vehicleStateAsyncActions} from './vehicleAndReports/actions';

const getVehicleStateEpic = createRequestEpic(vehicleStateAsyncActions, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.serviceGetVehicleState(payload),
);

/** One line for each feature of the workshop; for every action they are served in this order. */
export const serviceEpic = combineEpics(getVehicleStateEpic);
