import isEqual from 'fast-deep-equal';
import omit from 'lodash/omit';
import omitBy from 'lodash/omitBy';
import {combineReducers} from 'redux';

import type {AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestReducer, keepIfEqual, on, requestHandlers} from '../../helpers/reducers';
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
  type UsageCountMap,
} from './actions';
import {getIssueKey} from './getIssueKey';

/** Keeps the answer until the next one comes, if the request asks for the same again. */
const createRecordReducer = <Request, Success>(asyncAction: AsyncActionCreators<Request, Success>) =>
  createReducer<RequestSlice<Success, Request>>(initialRequestState, [
    on(asyncAction.request, (state, request) => (isEqual(request, state.requestPayload) ? state : initialRequestState)),
    ...requestHandlers<Request, Success, Error>(asyncAction, {keepPayload: true}),
  ]);

const keepPayload = {keepPayload: true};

const usageCountMapReducer = createReducer<UsageCountMap>({}, [
  on(batteryGetOpenUsedSparePartsAsyncAction.success, (counts, {report}) =>
    keepIfEqual(counts, Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity]))),
  ),
  on(batterySparePartSetUsageCountMapAction, (_, {usageCountMap}) => usageCountMap),
  on(batterySparePartClearUsageCountMapAction, () => ({})),
]);

interface IssueChange {
  isResolved: boolean;
  isDone: boolean;
}
type IssueChanges = Partial<Record<string, IssueChange>>;

const beginChange = (isResolved: boolean) => (changes: IssueChanges, issue: BatteryIssueRequest) => ({
  ...changes,
  [getIssueKey(issue)]: {isResolved, isDone: false},
});

/** Each issue has a state of its own, from the press until the battery's card shows the outcome. */
const issueChangesReducer = createReducer<IssueChanges>({}, [
  on(batteryIssueResolveAsyncAction.request, beginChange(true)),
  on(batteryIssueRejectAsyncAction.request, beginChange(false)),
  on([batteryIssueResolveAsyncAction.success, batteryIssueRejectAsyncAction.success], (changes, issue) => {
    const key = getIssueKey(issue);
    return {...changes, [key]: {...changes[key]!, isDone: true}};
  }),
  on([batteryIssueResolveAsyncAction.failure, batteryIssueRejectAsyncAction.failure], (changes, issue) =>
    omit(changes, getIssueKey(issue)),
  ),
  on(batteryLoadDetailsForServiceAsyncAction.success, changes => omitBy(changes, 'isDone')),
]);

export const batteryMaintenanceReducer = combineReducers({
  batteryDetails: createRecordReducer(batteryLoadDetailsForServiceAsyncAction),
  sendToBeingServiced: createRequestReducer(batterySendToBeingServicedAsyncAction, keepPayload),
  sendToCollected: createRequestReducer(batterySendToCollectedAsyncAction, keepPayload),
  issues: combineReducers({
    changes: issueChangesReducer,
    inspectIssue: createRequestReducer(batteryIssueInspectAsyncAction, keepPayload),
  }),
  spareParts: combineReducers({
    getAvailableSparePartList: createRecordReducer(batteryGetAvailableSparePartListAsyncAction),
    logUsedSpareParts: createRequestReducer(batteryLogUsedSparePartsAsyncAction, keepPayload),
    getOpenUsedSpareParts: createRecordReducer(batteryGetOpenUsedSparePartsAsyncAction),
    usageCountMap: usageCountMapReducer,
  }),
});
