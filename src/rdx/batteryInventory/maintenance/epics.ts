import {combineEpics} from 'redux-observable';

import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
import {createSparePartLogEpic} from '../../helpers/createSparePartLogEpic';
import {createRequestEpic} from '../../helpers/epics';
import {SparePartLogs} from '../../helpers/sparePartLogs';
import type {RootState} from '../../rootState';
import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
  batteryIssueInspectAsyncAction,
  batteryIssueRejectAsyncAction,
  batteryIssueResolveAsyncAction,
  batteryLoadDetailsForServiceAsyncAction,
  batteryLogUsedSparePartsAsyncAction,
  batterySendToBeingServicedAsyncAction,
  batterySendToCollectedAsyncAction,
  batterySparePartSetUsageCountMapAction,
} from './actions';
import {
  selectBatteryDetailsForServiceRequestState,
  selectBatteryGetOpenUsedSparePartsState,
  selectBatterySparePartsUsageCount,
} from './selectors';

export const batteryLoadDetailsForServiceEpic = createRequestEpic(
  batteryLoadDetailsForServiceAsyncAction,
  (payload, {serverApi}) => serverApi.rentalBatteryReport.serviceBatteryGetScannedBatteryDetails(payload),
);
/** Reloads the open battery card if it shows the given battery. */
function createBatteryCardReloadActions({battery_id}: {battery_id: string}, state: RootState) {
  const {requestPayload, data} = selectBatteryDetailsForServiceRequestState(state);
  return requestPayload && data?.battery_details.battery_state.battery_id === battery_id
    ? [batteryLoadDetailsForServiceAsyncAction.request(requestPayload)]
    : [];
}

export const batteryToBeingServicedEpic = createRequestEpic(
  batterySendToBeingServicedAsyncAction,
  async (payload, {serverApi}) => void (await serverApi.rentalBatteryReport.serviceBatteryToBeingServiced(payload)),
  {
    andThen: createBatteryCardReloadActions,
    reload: createBatteryCardReloadActions,
  },
);

const createCloseBatteryIssueEpic = (
  asyncAction: typeof batteryIssueResolveAsyncAction,
  operation: 'serviceBatteryIssueResolve' | 'serviceBatteryIssueReject',
) =>
  createRequestEpic(
    asyncAction,
    async (issue, {serverApi}) => {
      await serverApi.rentalBatteryReport[operation](issue);
      return issue;
    },
    {
      getTargetNames: ({battery_id, issue_type}) => [
        battery_id,
        getBackendValueMessageId($tk.global.batteryIssues, issue_type),
      ],
      toFailure: (error, issue) => ({...issue, error}),
      andThen: createBatteryCardReloadActions,
      reload: createBatteryCardReloadActions,
    },
  );
export const issueResolveEpic = createCloseBatteryIssueEpic(
  batteryIssueResolveAsyncAction,
  'serviceBatteryIssueResolve',
);
export const issueRejectEpic = createCloseBatteryIssueEpic(batteryIssueRejectAsyncAction, 'serviceBatteryIssueReject');
export const issueInspectEpic = createRequestEpic(
  batteryIssueInspectAsyncAction,
  async (payload, {serverApi}) => void (await serverApi.rentalBatteryReport.serviceBatteryIssueInspect(payload)),
  {
    andThen: createBatteryCardReloadActions,
    reload: createBatteryCardReloadActions,
  },
);

export const batteryGetAvailableSparePartListEpic = createRequestEpic(
  batteryGetAvailableSparePartListAsyncAction,
  (payload, {serverApi}) => serverApi.rentalBatteryReport.serviceBatteryGetAvailableSparePartList(payload),
);

const batteryPartLogs = new SparePartLogs();

export const batteryGetOpenUsedSparePartsEpic = createRequestEpic(
  batteryGetOpenUsedSparePartsAsyncAction,
  (payload, {serverApi}) =>
    // Wait until pending spare part logs have been sent. Otherwise, the response could contain old counts. Because
    // counts are sent as totals, the worker's next change would then overwrite the counts in those logs.
    batteryPartLogs.fetchCounts(payload.battery_id, () =>
      serverApi.rentalBatteryReport.serviceBatteryUsedSparePartReportGetOpen(payload),
    ),
);

const isLastUsedPartsRequestForBattery = (batteryId: string, state: RootState) =>
  selectBatteryGetOpenUsedSparePartsState(state).requestPayload?.battery_id === batteryId;

export const batteryLogUsedSparePartsEpic = createSparePartLogEpic(
  batteryPartLogs,
  batteryLogUsedSparePartsAsyncAction,
  ({battery_id}) => battery_id,
  ({rentalBatteryReport}, battery_id) => ({
    getReport: async () => (await rentalBatteryReport.serviceBatteryUsedSparePartReportGetOpen({battery_id})).report,
    send: log => rentalBatteryReport.serviceBatteryUsedSparePartReportLog(log),
  }),
  {
    reload: ({battery_id}, state) =>
      isLastUsedPartsRequestForBattery(battery_id, state)
        ? [batteryGetOpenUsedSparePartsAsyncAction.request({battery_id})]
        : [],
    // Update the displayed counts here rather than in a screen. This way, each spare part log is applied exactly once,
    // however many screens are mounted, and is ignored after the worker has left the repair.
    andThen: ({battery_id}, state, {response: {items}}) =>
      isLastUsedPartsRequestForBattery(battery_id, state)
        ? [
            batterySparePartSetUsageCountMapAction({
              usageCountMap: {
                ...selectBatterySparePartsUsageCount(state),
                ...Object.fromEntries(items.map(({item_id, quantity}) => [item_id, quantity])),
              },
            }),
          ]
        : [],
  },
);

export const batteryToCollectedEpic = createRequestEpic(
  batterySendToCollectedAsyncAction,
  async (payload, {serverApi}) => {
    // Wait for pending spare part logs, because the backend rejects them once the repair has ended. If sending a log
    // fails, the repair isn't ended.
    await batteryPartLogs.getPending(payload.battery_id);
    await serverApi.rentalBatteryReport.serviceBatteryToCollected(payload);
  },
  {
    // Reload the card only if the response is late. Otherwise, a success message is shown, and the card behind it must
    // stay unchanged.
    andThen: (payload, state, {isLate}) => (isLate ? createBatteryCardReloadActions(payload, state) : []),
    reload: createBatteryCardReloadActions,
  },
);

export const batteryMaintenanceEpic = combineEpics(
  batteryLoadDetailsForServiceEpic,
  batteryToBeingServicedEpic,
  batteryToCollectedEpic,
  issueResolveEpic,
  issueRejectEpic,
  issueInspectEpic,
  batteryGetAvailableSparePartListEpic,
  batteryLogUsedSparePartsEpic,
  batteryGetOpenUsedSparePartsEpic,
);
