import {combineEpics} from 'redux-observable';

import type {BatteryToChange, FailedBattery} from '../../../gen/didodoVazaz/records/Battery';
import type {RentalChargerApiClient} from '../../api/RentalChargerApiClient';
import type {AsyncActionCreators} from '../../helpers/actions';
import {createRequestEpic} from '../../helpers/epics';
import {
  loadBatteryIssueListAsyncAction,
  loadBatteryRecycleReasonsAsyncAction,
  loadBatteryRepairTypesAsyncAction,
  loadBatterySummaryAsyncAction,
  putBatteriesOnHoldAsyncAction,
  sendBatteriesToChargeAsyncAction,
  sendBatteriesToRecycleAsyncAction,
  sendBatteriesToServiceAsyncAction,
  sendBatteriesToServicedAsyncAction,
  startBatteryTriageAsyncAction,
} from './actions';
import {selectBatteryRecycleReasons, selectBatteryRepairTypes} from './selectors';
import type {BatteriesAnswer, BatteriesRequest} from './types';

type BatteryApi = RentalChargerApiClient['rentalBatteryReport'];

const createSendEpic = <Battery extends BatteryToChange>(
  asyncAction: AsyncActionCreators<BatteriesRequest<Battery>, BatteriesAnswer<Battery>>,
  send: (api: BatteryApi, payload: BatteriesRequest<Battery>) => Promise<{failed_batteries: FailedBattery[]}>,
) =>
  createRequestEpic(asyncAction, async (payload, {serverApi}) => ({
    ...(await send(serverApi.rentalBatteryReport, payload)),
    ...payload,
  }));

export const sendBatteryToTriageAndReturnDetailsEpic = createRequestEpic(
  startBatteryTriageAsyncAction,
  ({scannedCode}, {serverApi}) => serverApi.rentalBatteryReport.rentalBatteryTriage({scanned_code: scannedCode}),
);
export const getBatterySummaryEpic = createRequestEpic(loadBatterySummaryAsyncAction, ({scannedCode}, {serverApi}) =>
  serverApi.rentalBatteryReport.rentalBatteryInventoryBatteryStateGetScannedBatteryState({scanned_code: scannedCode}),
);

export const sendBatteriesToChargeEpic = createSendEpic(sendBatteriesToChargeAsyncAction, (api, payload) =>
  api.rentalBatteryInventoryBatteryStateSendBatteriesToCharge(payload),
);
export const putBatteriesOnHoldEpic = createSendEpic(putBatteriesOnHoldAsyncAction, (api, payload) =>
  api.rentalBatteryInventoryBatteryStateSendBatteriesOnHold(payload),
);
export const sendBatteriesToServiceEpic = createSendEpic(sendBatteriesToServiceAsyncAction, (api, payload) =>
  api.rentalBatteryInventoryBatteryStateSendBatteriesToService(payload),
);
export const sendBatteriesToServicedEpic = createSendEpic(sendBatteriesToServicedAsyncAction, (api, payload) =>
  api.rentalBatteryInventoryBatteryStateSendBatteriesToServiced(payload),
);
export const sendBatteriesToRecycleEpic = createSendEpic(sendBatteriesToRecycleAsyncAction, (api, payload) =>
  api.rentalBatteryInventoryBatteryStateSendBatteriesToRecycled(payload),
);

export const getBatteryRepairTypesEpic = createRequestEpic(
  loadBatteryRepairTypesAsyncAction,
  async (_, {serverApi}, state) => {
    const types = selectBatteryRepairTypes(state);
    return types?.length
      ? {types}
      : serverApi.rentalBatteryReport.rentalBatteryInventoryBatteryStateGetBatteryRepairTypes();
  },
);
export const getBatteryRecycleReasonsEpic = createRequestEpic(
  loadBatteryRecycleReasonsAsyncAction,
  async (_, {serverApi}, state) => {
    const reasons = selectBatteryRecycleReasons(state);
    return reasons?.length
      ? {reasons}
      : serverApi.rentalBatteryReport.rentalBatteryInventoryBatteryStateGetBatteryRecycleReasons();
  },
);
export const getBatteryIssueListEpic = createRequestEpic(loadBatteryIssueListAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalBatteryReport.rentalBatteryGetIssuesList(payload),
);

export const batteryInventoryBatteryStatesEpic = combineEpics(
  sendBatteryToTriageAndReturnDetailsEpic,
  getBatterySummaryEpic,
  sendBatteriesToChargeEpic,
  putBatteriesOnHoldEpic,
  sendBatteriesToServiceEpic,
  sendBatteriesToServicedEpic,
  getBatteryRepairTypesEpic,
  sendBatteriesToRecycleEpic,
  getBatteryRecycleReasonsEpic,
  getBatteryIssueListEpic,
);
