import {combineReducers} from 'redux';

import type {BatteryReport} from '../../../gen/didodoVazaz/records/BatteryReport';
import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {createFormRequestReducer} from '../../reportFiling/formRequest';
import {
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
import {getReportOfType} from './getReportOfType';
import {type BatteryInventoryReport, type BatteryInventoryReportListItem, type ReportKey, ReportType} from './types';

interface RequestStatus {
  requestState: NetworkRequestState;
  requestError: Error | null;
}

interface ReportListSlice extends RequestStatus {
  /** Pickup reports created since the last reload come first, followed by the loaded pages. */
  data: BatteryInventoryReportListItem[] | null;
  pages: number;
  /** False until the first page has loaded, and again after a failed reload. */
  isUpToDate: boolean;
  isLoadMoreAvailable: boolean;
}

interface ReportDetailsSlice extends RequestStatus {
  data: BatteryInventoryReport | null;
  reportId: ReportKey['reportId'] | null;
  reportType: ReportKey['reportType'] | null;
}

type ReportList = ReportListSlice['data'];

const notRequestedStatus: RequestStatus = {requestState: NetworkRequestState.NOT_REQUESTED, requestError: null};
const startedStatus: RequestStatus = {requestState: NetworkRequestState.STARTED, requestError: null};
const succeededStatus = {requestState: NetworkRequestState.SUCCESS};
const failed = (requestError: Error): RequestStatus => ({requestState: NetworkRequestState.ERROR, requestError});

/** Stores the report in the first item that matches. Returns the same list if there is no match. */
function replaceReportInList(
  list: ReportList,
  reportType: ReportType,
  report: BatteryReport,
  isMatch: (item: BatteryInventoryReportListItem) => boolean,
): ReportList {
  const match = list?.find(isMatch);
  if (!list || !match) return list;
  const field = reportType === ReportType.PICKUP ? 'pickup_report' : 'return_report';
  return list.map(item => (item === match ? {...item, [field]: deriveReportStatus(report)} : item));
}

const updateListItem = (list: ReportList, {reportId, reportType}: ReportKey, report: BatteryReport) =>
  replaceReportInList(list, reportType, report, item => getReportOfType(item, reportType)?.id === reportId);

/** Adds a pickup report as a new item. A return report belongs to the item of its pickup report. */
function addListItem(list: ReportList, created: CreatedReport): ReportList {
  if (created.reportType === ReportType.RETURN) {
    const {reportType, returnReport, pickupReportId} = created;
    return replaceReportInList(
      list,
      reportType,
      returnReport,
      ({pickup_report}) => pickup_report.id === pickupReportId,
    );
  }
  // After a lost response, the app reloads the list to find the new report. In that case, the list already contains it.
  if (list?.some(({pickup_report}) => pickup_report.id === created.reportId)) return list;
  return [{pickup_report: deriveReportStatus(created.pickupReport), return_report: null}, ...(list ?? [])];
}

const loadReportsAsyncAction = loadBatteryInventoryReportsAsyncAction;
const loadMore = loadMoreBatteryInventoryReportsAsyncAction;

export const batteryInventoryListReducer = createReducer<ReportListSlice>(
  {...notRequestedStatus, data: null, pages: 0, isUpToDate: false, isLoadMoreAvailable: false},
  [
    on([loadReportsAsyncAction.request, loadMore.request], state => ({...state, ...startedStatus})),
    on(loadReportsAsyncAction.failure, (state, error) => ({...state, ...failed(error), isUpToDate: false})),
    on(loadMore.failure, (state, error) => ({...state, ...failed(error)})),
    on(loadReportsAsyncAction.success, (state, {list, pages}) => ({
      ...state,
      ...succeededStatus,
      data: deriveReportsStatus(list),
      pages: 1,
      isUpToDate: true,
      isLoadMoreAvailable: pages.has_next_page,
    })),
    on(loadMore.success, (state, {list, pages}) => ({
      ...state,
      ...succeededStatus,
      data: [...(state.data ?? []), ...deriveReportsStatus(list)],
      pages: state.pages + 1,
      isLoadMoreAvailable: pages.has_next_page,
    })),
    on(dismissLoadBatteryInventoryReportsErrorAction, state => ({...state, requestError: null})),
    on(createBatteryInventoryReportAsyncAction.success, (state, created) => ({
      ...state,
      // After a failed attempt to create the report, the list is reloaded. Clear the error in case that reload failed
      // too, because it no longer matters.
      requestError: null,
      data: addListItem(state.data, created),
    })),
    on(
      [editBatteryInventoryReportAsyncAction.success, confirmBatteryInventoryReportAsyncAction.success],
      (state, changed) => {
        const report = changed.reportType === ReportType.PICKUP ? changed.pickupReport : changed.returnReport;
        return {...state, data: updateListItem(state.data, changed, report)};
      },
    ),
    on(loadBatteryInventoryReportDetailsAsyncAction.success, (state, {details, ...key}) => ({
      ...state,
      data: updateListItem(state.data, key, details),
    })),
  ],
);

export const batteryInventoryReportDetailsReducer = createReducer<ReportDetailsSlice>(
  {...notRequestedStatus, data: null, reportId: null, reportType: null},
  [
    on(loadBatteryInventoryReportDetailsAsyncAction.request, (state, {reportId, reportType}) => {
      const isSameReport = state.reportId === reportId && state.reportType === reportType;
      return {...startedStatus, data: isSameReport ? state.data : null, reportId, reportType};
    }),
    on(loadBatteryInventoryReportDetailsAsyncAction.success, (state, {details}) => ({
      ...state,
      ...succeededStatus,
      data: deriveReportStatus(details),
    })),
    on(loadBatteryInventoryReportDetailsAsyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(dismissLoadBatteryInventoryReportDetailsErrorAction, state => ({...state, requestError: null})),
  ],
);

export const batteryInventoryCreateReducer = createFormRequestReducer(
  createBatteryInventoryReportAsyncAction,
  dismissCreateBatteryInventoryReportErrorAction,
);
export const batteryInventoryEditReducer = createFormRequestReducer(
  editBatteryInventoryReportAsyncAction,
  dismissEditBatteryInventoryReportErrorAction,
);
export const batteryInventoryConfirmReducer = createFormRequestReducer(
  confirmBatteryInventoryReportAsyncAction,
  dismissConfirmBatteryInventoryReportErrorAction,
);

export const batteryInventoryReportsReducer = combineReducers({
  list: batteryInventoryListReducer,
  reportDetails: batteryInventoryReportDetailsReducer,
  create: batteryInventoryCreateReducer,
  edit: batteryInventoryEditReducer,
  confirm: batteryInventoryConfirmReducer,
});
