import {combineReducers} from 'redux';

import type {ActionCreator, AsyncActionCreators} from '../../helpers/actions';
import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  type ChangedReport,
  clearConfirmBatteryInventoryReportStateAction,
  clearCreateBatteryInventoryReportStateAction,
  clearEditBatteryInventoryReportStateAction,
  confirmBatteryInventoryReportAsyncAction,
  createBatteryInventoryReportAsyncAction,
  type CreatedReport,
  dismissConfirmBatteryInventoryReportErrorAction,
  dismissCreateBatteryInventoryReportErrorAction,
  dismissEditBatteryInventoryReportErrorAction,
  dismissLoadBatteryInventoryReportDetailsErrorAction,
  dismissLoadBatteryInventoryReportsErrorAction,
  editBatteryInventoryReportAsyncAction,
  loadBatteryInventoryReportDetailsAsyncAction,
  loadBatteryInventoryReportsAsyncAction,
  loadMoreBatteryInventoryReportsAsyncAction,
} from './actions';
import {deriveReportsStatus, deriveReportStatus} from './deriveReportStatus';
import {type BatteryInventoryReport, type BatteryInventoryReportListItem, type ReportKey, ReportType} from './types';

interface RequestState {
  requestState: NetworkRequestState;
  requestError: Error | null;
}

interface ListState extends RequestState {
  /** In the order of the pages, after the pickups created in this run. */
  data: BatteryInventoryReportListItem[] | null;
  pages: number;
  isLoadMoreAvailable: boolean;
}

interface DetailsState extends RequestState {
  data: BatteryInventoryReport | null;
  reportId: ReportKey['reportId'] | null;
  reportType: ReportKey['reportType'] | null;
}

type List = ListState['data'];

const notRequested: RequestState = {requestState: NetworkRequestState.NOT_REQUESTED, requestError: null};
const started: RequestState = {requestState: NetworkRequestState.STARTED, requestError: null};
const succeeded = {requestState: NetworkRequestState.SUCCESS};
const failed = (requestError: Error): RequestState => ({requestState: NetworkRequestState.ERROR, requestError});

function changeFirst(
  list: List,
  isSought: (item: BatteryInventoryReportListItem) => boolean,
  change: Partial<BatteryInventoryReportListItem>,
): List {
  const index = list?.findIndex(isSought) ?? -1;
  return list && index >= 0 ? list.map((item, at) => (at === index ? {...item, ...change} : item)) : list;
}

function addListItem(list: List, created: CreatedReport): List {
  if (created.reportType === ReportType.PICKUP) {
    return [{pickup_report: deriveReportStatus(created.pickupReport), return_report: null}, ...(list ?? [])];
  }
  return changeFirst(list, ({pickup_report}) => pickup_report.id === created.pickupReportId, {
    return_report: deriveReportStatus(created.returnReport),
  });
}

function updateListItem(list: List, changed: ChangedReport): List {
  if (changed.reportType === ReportType.PICKUP) {
    return changeFirst(list, ({pickup_report}) => pickup_report.id === changed.reportId, {
      pickup_report: deriveReportStatus(changed.pickupReport),
    });
  }
  return changeFirst(list, ({return_report}) => return_report?.id === changed.reportId, {
    return_report: deriveReportStatus(changed.returnReport),
  });
}

const load = loadBatteryInventoryReportsAsyncAction;
const loadMore = loadMoreBatteryInventoryReportsAsyncAction;

export const batteryInventoryListReducer = createReducer<ListState>(
  {...notRequested, data: null, pages: 0, isLoadMoreAvailable: false},
  [
    on([load.request, loadMore.request], state => ({...state, ...started})),
    on([load.failure, loadMore.failure], (state, error) => ({...state, ...failed(error)})),
    on(load.success, (state, {list, pages}) => ({
      ...state,
      ...succeeded,
      data: deriveReportsStatus(list),
      pages: 1,
      isLoadMoreAvailable: pages.has_next_page,
    })),
    on(loadMore.success, (state, {list, pages}) => ({
      ...state,
      ...succeeded,
      data: [...(state.data ?? []), ...deriveReportsStatus(list)],
      pages: state.pages + 1,
      isLoadMoreAvailable: pages.has_next_page,
    })),
    on(dismissLoadBatteryInventoryReportsErrorAction, state => ({...state, requestError: null})),
    on(createBatteryInventoryReportAsyncAction.success, (state, created) => ({
      ...state,
      data: addListItem(state.data, created),
    })),
    on(
      [editBatteryInventoryReportAsyncAction.success, confirmBatteryInventoryReportAsyncAction.success],
      (state, changed) => ({...state, data: updateListItem(state.data, changed)}),
    ),
  ],
);

export const batteryInventoryReportDetailsReducer = createReducer<DetailsState>(
  {...notRequested, data: null, reportId: null, reportType: null},
  [
    on(loadBatteryInventoryReportDetailsAsyncAction.request, (state, {reportId, reportType}) => ({
      ...started,
      data: state.reportId === reportId && state.reportType === reportType ? state.data : null,
      reportId,
      reportType,
    })),
    on(loadBatteryInventoryReportDetailsAsyncAction.success, (state, {details}) => ({
      ...state,
      ...succeeded,
      data: deriveReportStatus(details),
    })),
    on(loadBatteryInventoryReportDetailsAsyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(dismissLoadBatteryInventoryReportDetailsErrorAction, state => ({...state, requestError: null})),
  ],
);

/** The request of a screen. After the clear of a screen that was left, the late outcome must not greet the next one. */
const createScreenRequestReducer = <Request, Success>(
  {request, success, failure}: AsyncActionCreators<Request, Success>,
  clearAction: ActionCreator<void>,
  dismissErrorAction: ActionCreator<void>,
) => {
  const whileStarted = (state: RequestState, next: RequestState) =>
    state.requestState === NetworkRequestState.STARTED ? next : state;
  return createReducer<RequestState>(notRequested, [
    on(request, () => started),
    on(success, state => whileStarted(state, {...succeeded, requestError: null})),
    on(failure, (state, error) => whileStarted(state, failed(error))),
    on(dismissErrorAction, state => ({...state, requestError: null})),
    on(clearAction, () => notRequested),
  ]);
};

export const batteryInventoryCreateReducer = createScreenRequestReducer(
  createBatteryInventoryReportAsyncAction,
  clearCreateBatteryInventoryReportStateAction,
  dismissCreateBatteryInventoryReportErrorAction,
);
export const batteryInventoryEditReducer = createScreenRequestReducer(
  editBatteryInventoryReportAsyncAction,
  clearEditBatteryInventoryReportStateAction,
  dismissEditBatteryInventoryReportErrorAction,
);
export const batteryInventoryConfirmReducer = createScreenRequestReducer(
  confirmBatteryInventoryReportAsyncAction,
  clearConfirmBatteryInventoryReportStateAction,
  dismissConfirmBatteryInventoryReportErrorAction,
);

export const batteryInventoryReportsReducer = combineReducers({
  list: batteryInventoryListReducer,
  reportDetails: batteryInventoryReportDetailsReducer,
  create: batteryInventoryCreateReducer,
  edit: batteryInventoryEditReducer,
  confirm: batteryInventoryConfirmReducer,
});
