import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {fetchVehicleTriageOpenAction, startVehicleTriageAction} from './actions';

export const vehicleTriageEpic = combineEpics(
  createRequestEpic(fetchVehicleTriageOpenAction, (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceTriageGetOpen(payload),
  ),
  createRequestEpic(startVehicleTriageAction, (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceTriageStart(payload),
  ),
);
