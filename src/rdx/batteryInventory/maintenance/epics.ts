import {combineEpics} from 'redux-observable';

import {getValueTextId} from '../../../i18n/getValueTextId';
import {type AppEpic, createRequestEpic} from '../../helpers/epics';
import {askAfterCalls, createLogs, logInOrder} from '../../helpers/logInOrder';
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
/** Loads what the open card shows, if it is about that battery. */
function reloadCard({battery_id}: {battery_id: string}, state: RootState) {
  const {requestPayload, data} = selectBatteryDetailsForServiceRequestState(state);
  return requestPayload && data?.battery_details.battery_state.battery_id === battery_id
    ? [batteryLoadDetailsForServiceAsyncAction.request(requestPayload)]
    : [];
}

export const batteryToBeingServicedEpic = createRequestEpic(
  batterySendToBeingServicedAsyncAction,
  async (payload, {serverApi}) => void (await serverApi.rentalBatteryReport.serviceBatteryToBeingServiced(payload)),
  {andThen: (_, payload, state) => reloadCard(payload, state), reload: reloadCard},
);

const createIssueEpic = (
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
      about: ({battery_id, issue_type}) => [battery_id, getValueTextId($tk.global.batteryIssues, issue_type)],
      toFailure: (error, issue) => ({...issue, error}),
      andThen: (_, issue, state) => reloadCard(issue, state),
      reload: reloadCard,
    },
  );
export const issueResolveEpic = createIssueEpic(batteryIssueResolveAsyncAction, 'serviceBatteryIssueResolve');
export const issueRejectEpic = createIssueEpic(batteryIssueRejectAsyncAction, 'serviceBatteryIssueReject');
export const issueInspectEpic = createRequestEpic(
  batteryIssueInspectAsyncAction,
  async (payload, {serverApi}) => void (await serverApi.rentalBatteryReport.serviceBatteryIssueInspect(payload)),
  {andThen: (_, payload, state) => reloadCard(payload, state), reload: reloadCard},
);

export const batteryGetAvailableSparePartListEpic = createRequestEpic(
  batteryGetAvailableSparePartListAsyncAction,
  (payload, {serverApi}) => serverApi.rentalBatteryReport.serviceBatteryGetAvailableSparePartList(payload),
);

const logs = createLogs();

export const batteryGetOpenUsedSparePartsEpic = createRequestEpic(
  batteryGetOpenUsedSparePartsAsyncAction,
  (payload, {serverApi}) =>
    // The next count is sent as a total, so that one on top of an old total would lose a part.
    askAfterCalls(logs, payload.battery_id, () =>
      serverApi.rentalBatteryReport.serviceBatteryUsedSparePartReportGetOpen(payload),
    ),
);

const isCountedNow = (batteryId: string, state: RootState) =>
  selectBatteryGetOpenUsedSparePartsState(state).requestPayload?.battery_id === batteryId;

const logUsedSparePartsEpic = createRequestEpic(
  batteryLogUsedSparePartsAsyncAction,
  (payload, {serverApi: {rentalBatteryReport}}) => {
    const {battery_id} = payload;
    return logInOrder(logs, battery_id, payload, {
      getReport: async () => (await rentalBatteryReport.serviceBatteryUsedSparePartReportGetOpen({battery_id})).report,
      send: log => rentalBatteryReport.serviceBatteryUsedSparePartReportLog(log),
    });
  },
  {
    reload: ({battery_id}, state) =>
      isCountedNow(battery_id, state) ? [batteryGetOpenUsedSparePartsAsyncAction.request({battery_id})] : [],
    // Here and not on a screen: what was sent counts once, whoever watches, and not after the repair was left.
    andThen: ({battery_id, items}, _, state) =>
      isCountedNow(battery_id, state)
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

/** The next worker waits for no log of the one before, which may never be answered. */
export const batteryLogUsedSparePartsEpic: AppEpic = (...app) => {
  logs.running.clear();
  return logUsedSparePartsEpic(...app);
};

export const batteryToCollectedEpic = createRequestEpic(
  batterySendToCollectedAsyncAction,
  async (payload, {serverApi}) => {
    // An ended repair takes no more counts. Without them it does not end.
    await logs.running.get(payload.battery_id);
    await serverApi.rentalBatteryReport.serviceBatteryToCollected(payload);
  },
  {
    // In time, the card stays as it is beneath the message of the success.
    andThen: (_, payload, state, isLate) => (isLate ? reloadCard(payload, state) : []),
    reload: reloadCard,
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
