import isEqual from 'fast-deep-equal';
import omit from 'lodash/omit';
import omitBy from 'lodash/omitBy';
import {combineReducers} from 'redux';

import type {AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestHandlers, createRequestReducer, keepIfEqual, on} from '../../helpers/reducers';
import {initialRequestState, type RequestSlice} from '../../helpers/requestState';
import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
  batteryIssueInspectAsyncAction,
  batteryIssueRejectAsyncAction,
  type BatteryIssueRequest,
  batteryIssueResolveAsyncAction,
  batteryLoadDetailsForServiceAsyncAction,
  batteryLogUsedSparePartsAsyncAction,
  batterySendToBeingServicedAsyncAction,
  batterySendToCollectedAsyncAction,
  batterySparePartClearUsageCountMapAction,
  batterySparePartSetUsageCountMapAction,
  type SparePartUsageCountMap,
} from './actions';
import {getBatteryIssueKey} from './getBatteryIssueKey';

/**
 * Keeps the previous response while the same request is repeated. A request with a different payload clears that
 * response.
 */
const createCachedRequestReducer = <Request, Success>(asyncAction: AsyncActionCreators<Request, Success>) =>
  createReducer<RequestSlice<Success, Request>>(initialRequestState, [
    on(asyncAction.request, (state, request) => (isEqual(request, state.requestPayload) ? state : initialRequestState)),
    ...createRequestHandlers<Request, Success, Error>(asyncAction, {keepPayload: true}),
  ]);

const keepPayload = {keepPayload: true};

const usageCountMapReducer = createReducer<SparePartUsageCountMap>({}, [
  on(batteryGetOpenUsedSparePartsAsyncAction.success, (counts, {report}) =>
    keepIfEqual(counts, Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity]))),
  ),
  on(batterySparePartSetUsageCountMapAction, (_, {usageCountMap}) => usageCountMap),
  on(batterySparePartClearUsageCountMapAction, () => ({})),
]);

interface BatteryIssueChange {
  isResolved: boolean;
  isDone: boolean;
}
type BatteryIssueChangeMap = Partial<Record<string, BatteryIssueChange>>;

const startIssueChange = (isResolved: boolean) => (changes: BatteryIssueChangeMap, issue: BatteryIssueRequest) => ({
  ...changes,
  [getBatteryIssueKey(issue)]: {isResolved, isDone: false},
});

/** Tracks each issue separately, from the worker's tap until the reloaded battery card shows the result. */
const issueChangesReducer = createReducer<BatteryIssueChangeMap>({}, [
  on(batteryIssueResolveAsyncAction.request, startIssueChange(true)),
  on(batteryIssueRejectAsyncAction.request, startIssueChange(false)),
  on([batteryIssueResolveAsyncAction.success, batteryIssueRejectAsyncAction.success], (changes, issue) => {
    const key = getBatteryIssueKey(issue);
    return {...changes, [key]: {...changes[key]!, isDone: true}};
  }),
  on([batteryIssueResolveAsyncAction.failure, batteryIssueRejectAsyncAction.failure], (changes, issue) =>
    omit(changes, getBatteryIssueKey(issue)),
  ),
  on(batteryLoadDetailsForServiceAsyncAction.success, changes => omitBy(changes, 'isDone')),
]);

export const batteryMaintenanceReducer = combineReducers({
  batteryDetails: createCachedRequestReducer(batteryLoadDetailsForServiceAsyncAction),
  sendToBeingServiced: createRequestReducer(batterySendToBeingServicedAsyncAction, keepPayload),
  sendToCollected: createRequestReducer(batterySendToCollectedAsyncAction, keepPayload),
  issues: combineReducers({
    changes: issueChangesReducer,
    inspectIssue: createRequestReducer(batteryIssueInspectAsyncAction, keepPayload),
  }),
  spareParts: combineReducers({
    getAvailableSparePartList: createCachedRequestReducer(batteryGetAvailableSparePartListAsyncAction),
    logUsedSpareParts: createRequestReducer(batteryLogUsedSparePartsAsyncAction, keepPayload),
    getOpenUsedSpareParts: createCachedRequestReducer(batteryGetOpenUsedSparePartsAsyncAction),
    usageCountMap: usageCountMapReducer,
  }),
});
