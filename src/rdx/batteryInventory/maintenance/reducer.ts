import {combineReducers} from 'redux';

import type {AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestReducer, on, requestHandlers} from '../../helpers/reducers';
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
  type UsageCountMap,
} from './actions';

/** Keeps the answer until the next one comes, if the request asks for the same again. */
const createRecordReducer = <Request, Success>(
  asyncAction: AsyncActionCreators<Request, Success>,
  isSame: (request: Request, previous: Request | undefined) => boolean = () => false,
) =>
  createReducer<RequestSlice<Success, Request>>(initialRequestState, [
    on(asyncAction.request, (state, request) => (isSame(request, state.requestPayload) ? state : initialRequestState)),
    ...requestHandlers<Request, Success, Error>(asyncAction, {keepPayload: true}),
  ]);

const keepPayload = {keepPayload: true};

const usageCountMapReducer = createReducer<UsageCountMap>({}, [
  on(batteryGetOpenUsedSparePartsAsyncAction.success, (_, {report}) =>
    Object.fromEntries((report?.items ?? []).map(({item_id, quantity}) => [item_id, quantity])),
  ),
  on(batterySparePartSetUsageCountMapAction, (_, {usageCountMap}) => usageCountMap),
  on(batterySparePartClearUsageCountMapAction, () => ({})),
]);

export const batteryMaintenanceReducer = combineReducers({
  batteryDetails: createRecordReducer(
    batteryLoadDetailsForServiceAsyncAction,
    ({scanned_code}, previous) => scanned_code === previous?.scanned_code,
  ),
  sendToBeingServiced: createRequestReducer(batterySendToBeingServicedAsyncAction, keepPayload),
  sendToCollected: createRequestReducer(batterySendToCollectedAsyncAction, keepPayload),
  issues: combineReducers({
    resolveIssue: createRequestReducer(batteryIssueResolveAsyncAction, keepPayload),
    rejectIssue: createRequestReducer(batteryIssueRejectAsyncAction, keepPayload),
    inspectIssue: createRequestReducer(batteryIssueInspectAsyncAction, keepPayload),
  }),
  spareParts: combineReducers({
    getAvailableSparePartList: createRecordReducer(batteryGetAvailableSparePartListAsyncAction),
    logUsedSpareParts: createRequestReducer(batteryLogUsedSparePartsAsyncAction, keepPayload),
    getOpenUsedSpareParts: createRecordReducer(batteryGetOpenUsedSparePartsAsyncAction),
    usageCountMap: usageCountMapReducer,
  }),
});
