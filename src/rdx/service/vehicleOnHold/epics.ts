import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {
  checkOnHoldAvailableAsyncAction,
  putVehiclesOnHoldAsyncAction,
  vehiclesMoveToCollectedAsyncAction,
} from './actions';

const putOnHoldEpic = createRequestEpic(putVehiclesOnHoldAsyncAction, async (payload, {serverApi}) => ({
  ...(await serverApi.rentalOrderCharger.vehicleToOnHoldBulk(payload)),
  ...payload,
}));

const moveToCollectedEpic = createRequestEpic(vehiclesMoveToCollectedAsyncAction, async (payload, {serverApi}) => ({
  ...(await serverApi.rentalOrderCharger.vehicleFromOnHoldBulk(payload)),
  ...payload,
}));

const onHoldAvailableEpic = createRequestEpic(checkOnHoldAvailableAsyncAction, async (_payload, {serverApi}) => {
  const {result} = await serverApi.rentalOrderCharger.chargerIsOnHoldFlowAvailable();
  return result;
});

export const vehicleManageOnHoldEpic = combineEpics(putOnHoldEpic, moveToCollectedEpic, onHoldAvailableEpic);
