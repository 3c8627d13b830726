import {combineEpics} from 'redux-observable';
import {filter} from 'rxjs';

import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {BatteryToChange, FailedBattery} from '../../../gen/didodoVazaz/records/Battery';
import type {RentalChargerApiClient} from '../../api/RentalChargerApiClient';
import {registerReloadActions} from '../../failures/reloadActions';
import type {AsyncActionCreators} from '../../helpers/actions';
import {type AppEpic, createRequestEpic} from '../../helpers/epics';
import {findAlreadyProcessedIds} from '../../helpers/findAlreadyProcessedIds';
import type {RootState} from '../../rootState';
import {
  loadBatteryIssueListAsyncAction,
  loadBatteryRecycleReasonsAsyncAction,
  loadBatteryRepairTypesAsyncAction,
  loadBatterySummaryAsyncAction,
  putBatteriesOnHoldAsyncAction,
  reloadBatteryDetailsAsyncAction,
  sendBatteriesToChargeAsyncAction,
  sendBatteriesToRecycleAsyncAction,
  sendBatteriesToServiceAsyncAction,
  sendBatteriesToServicedAsyncAction,
  startBatteryTriageAsyncAction,
} from './actions';
import {
  selectBatteriesToChange,
  selectBatteryRecycleReasons,
  selectBatteryRepairTypes,
  selectIsBatteryIssueListRequestInProgress,
  selectTriagedBattery,
} from './selectors';
import type {ChangeBatteryStatesRequest, ChangeBatteryStatesResult} from './types';

type BatteryApiClient = RentalChargerApiClient['rentalBatteryReport'];

/** Reloads the triaged battery if the request included it. */
function createTriagedBatteryReloadActions({batteries}: ChangeBatteryStatesRequest, state: RootState) {
  const triaged = selectTriagedBattery(state);
  return triaged && batteries.some(({battery_id}) => battery_id === triaged.battery_state.battery_id)
    ? [reloadBatteryDetailsAsyncAction.request({scanned_code: triaged.scanned_code})]
    : [];
}

const createChangeBatteryStatesEpic = <Battery extends BatteryToChange>(
  asyncAction: AsyncActionCreators<ChangeBatteryStatesRequest<Battery>, ChangeBatteryStatesResult<Battery>>,
  targets: BatteryState[],
  send: (
    api: BatteryApiClient,
    payload: ChangeBatteryStatesRequest<Battery>,
  ) => Promise<{failed_batteries: FailedBattery[]}>,
) =>
  createRequestEpic(
    asyncAction,
    async (payload, {serverApi: {rentalBatteryReport: api}}, state, lost) => {
      const {failed_batteries: rejectedBatteries} = await send(api, payload);
      const alreadySentIds = await findAlreadyProcessedIds(
        rejectedBatteries.map(({battery_id}) => battery_id),
        lost?.batteries.map(({battery_id}) => battery_id),
        async id => {
          const scanned = selectBatteriesToChange(state).find(({battery_state}) => battery_state.battery_id === id);
          const {battery_state} = await api.rentalBatteryInventoryBatteryStateGetScannedBatteryState({
            scanned_code: scanned?.scanned_code ?? id,
          });
          return targets.includes(battery_state.battery_state.state);
        },
      );
      const failed_batteries = rejectedBatteries.filter(({battery_id}) => !alreadySentIds.includes(battery_id));
      // The request succeeds even if some batteries are rejected. An error dialog lists them. Reload the triaged
      // battery when the worker dismisses that dialog.
      registerReloadActions(failed_batteries, current => createTriagedBatteryReloadActions(payload, current));
      return {failed_batteries, ...payload};
    },
    {
      reload: createTriagedBatteryReloadActions,
      getRejectedItems: ({failed_batteries}) =>
        failed_batteries.map(({battery_id, error_message}) => ({name: battery_id, message: error_message})),
    },
  );

export const sendBatteryToTriageAndReturnDetailsEpic = createRequestEpic(
  startBatteryTriageAsyncAction,
  ({scannedCode}, {serverApi}) => serverApi.rentalBatteryReport.rentalBatteryTriage({scanned_code: scannedCode}),
);
export const reloadBatteryDetailsEpic = createRequestEpic(reloadBatteryDetailsAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalBatteryReport.serviceBatteryGetScannedBatteryDetails(payload),
);
export const getBatterySummaryEpic = createRequestEpic(loadBatterySummaryAsyncAction, ({scannedCode}, {serverApi}) =>
  serverApi.rentalBatteryReport.rentalBatteryInventoryBatteryStateGetScannedBatteryState({scanned_code: scannedCode}),
);

export const sendBatteriesToChargeEpic = createChangeBatteryStatesEpic(
  sendBatteriesToChargeAsyncAction,
  [BatteryState.BEING_CHARGED],
  (api, payload) => api.rentalBatteryInventoryBatteryStateSendBatteriesToCharge(payload),
);
export const putBatteriesOnHoldEpic = createChangeBatteryStatesEpic(
  putBatteriesOnHoldAsyncAction,
  [BatteryState.BEING_ON_HOLD],
  (api, payload) => api.rentalBatteryInventoryBatteryStateSendBatteriesOnHold(payload),
);
export const sendBatteriesToServiceEpic = createChangeBatteryStatesEpic(
  sendBatteriesToServiceAsyncAction,
  [BatteryState.SENT_TO_SERVICE, BatteryState.SENT_TO_EXTERNAL_SERVICE],
  (api, payload) => api.rentalBatteryInventoryBatteryStateSendBatteriesToService(payload),
);
export const sendBatteriesToServicedEpic = createChangeBatteryStatesEpic(
  sendBatteriesToServicedAsyncAction,
  [BatteryState.SERVICED],
  (api, payload) => api.rentalBatteryInventoryBatteryStateSendBatteriesToServiced(payload),
);
export const sendBatteriesToRecycleEpic = createChangeBatteryStatesEpic(
  sendBatteriesToRecycleAsyncAction,
  [BatteryState.RECYCLED],
  (api, payload) => api.rentalBatteryInventoryBatteryStateSendBatteriesToRecycled(payload),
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
const loadBatteryIssueListEpic = createRequestEpic(loadBatteryIssueListAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalBatteryReport.rentalBatteryGetIssuesList(payload),
);
/** Drops a failure that arrives after the worker has left the screen. Otherwise, the next visit would show it. */
export const getBatteryIssueListEpic: AppEpic = (action$, state$, dependencies) =>
  loadBatteryIssueListEpic(action$, state$, dependencies).pipe(
    filter(
      action =>
        !loadBatteryIssueListAsyncAction.failure.match(action) ||
        selectIsBatteryIssueListRequestInProgress(state$.value),
    ),
  );

export const batteryInventoryBatteryStatesEpic = combineEpics(
  sendBatteryToTriageAndReturnDetailsEpic,
  reloadBatteryDetailsEpic,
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
