import isEqual from 'fast-deep-equal';
import omit from 'lodash/omit';
import omitBy from 'lodash/omitBy';
import {combineReducers} from 'redux';

import type {AsyncActionCreators} from '../../helpers/actions';
import {
  createReducer,
  createRequestHandlers,
  createRequestReducer,
  keepPreviousIfEqual,
  on,
} from '../../helpers/reducers';
import {initialRequestState, type RequestSlice} from '../../helpers/requestState';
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
  batterySparePartClearUsageCountMapAction,
  batterySparePartSetUsageCountMapAction,
  type CloseBatteryIssueRequest,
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

const keepPayloadOptions = {keepPayload: true};

const sparePartUsageCountMapReducer = createReducer<SparePartUsageCountMap>({}, [
  on(batteryGetOpenUsedSparePartsAsyncAction.success, (counts, {report}) =>
    keepPreviousIfEqual(
      counts,
      Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity])),
    ),
  ),
  on(batterySparePartSetUsageCountMapAction, (_, {usageCountMap}) => usageCountMap),
  on(batterySparePartClearUsageCountMapAction, () => ({})),
]);

interface BatteryIssueChange {
  /** True if the worker resolves the issue, false if they reject it. */
  isResolved: boolean;
  /** True once the request has succeeded. The battery card may still show the old state of the issue. */
  isDone: boolean;
}
type BatteryIssueChangeMap = Partial<Record<string, BatteryIssueChange>>;

const createIssueChangeStartHandler =
  (isResolved: boolean) => (changes: BatteryIssueChangeMap, issue: CloseBatteryIssueRequest) => ({
    ...changes,
    [getBatteryIssueKey(issue)]: {isResolved, isDone: false},
  });

/** Tracks each issue separately, from the worker's tap until the reloaded battery card shows the result. */
const issueChangesReducer = createReducer<BatteryIssueChangeMap>({}, [
  on(batteryIssueResolveAsyncAction.request, createIssueChangeStartHandler(true)),
  on(batteryIssueRejectAsyncAction.request, createIssueChangeStartHandler(false)),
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
  sendToBeingServiced: createRequestReducer(batterySendToBeingServicedAsyncAction, keepPayloadOptions),
  sendToCollected: createRequestReducer(batterySendToCollectedAsyncAction, keepPayloadOptions),
  issues: combineReducers({
    changes: issueChangesReducer,
    inspectIssue: createRequestReducer(batteryIssueInspectAsyncAction, keepPayloadOptions),
  }),
  spareParts: combineReducers({
    getAvailableSparePartList: createCachedRequestReducer(batteryGetAvailableSparePartListAsyncAction),
    logUsedSpareParts: createRequestReducer(batteryLogUsedSparePartsAsyncAction, keepPayloadOptions),
    getOpenUsedSpareParts: createCachedRequestReducer(batteryGetOpenUsedSparePartsAsyncAction),
    usageCountMap: sparePartUsageCountMapReducer,
  }),
});
