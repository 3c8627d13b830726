import isEqual from 'fast-deep-equal';
import {combineEpics} from 'redux-observable';

import {navigationService} from '../../../app/navigation/navigationService';
import type {BatteryReport} from '../../../gen/didodoVazaz/records/BatteryReport';
import type {PhotoAsset} from '../../../utils/photos/PhotoAsset';
import {uploadPhotos} from '../../../utils/photos/uploadPhotos';
import type {RentalChargerApiClient} from '../../api/RentalChargerApiClient';
import {createRefetchEpic} from '../../helpers/createRefetchEpic';
import {createRequestEpic} from '../../helpers/epics';
import {getUserProfileId} from '../../profile/selectors';
import {createReportFilingEpic} from '../../reportFiling/createReportFilingEpic';
import {getFailedRequestPayload} from '../../reportFiling/formRequest';
import type {RootState} from '../../rootState';
import {
  type ChangedReport,
  confirmBatteryInventoryReportAsyncAction,
  createBatteryInventoryReportAsyncAction,
  type CreatedReport,
  type CreateReportRequest,
  editBatteryInventoryReportAsyncAction,
  loadBatteryInventoryReportDetailsAsyncAction,
  loadBatteryInventoryReportsAsyncAction,
  loadMoreBatteryInventoryReportsAsyncAction,
} from './actions';
import {selectBatteryInventoryReport, selectBatteryInventoryReportsPages} from './selectors';
import {type BatteryReportFormData, type ReportKey, ReportType} from './types';

type BatteryReportApiClient = RentalChargerApiClient['rentalBatteryReport'];

export const PAGE_SIZE = 10;

const uploadReportPhotos = async (api: BatteryReportApiClient, photos: readonly PhotoAsset[]): Promise<number[]> => {
  const images = await uploadPhotos(photos, file => api.rentalBatteryInventoryReportImageUpload(file));
  return images.map(({image_id}) => image_id);
};

const fetchReportsPage = (api: BatteryReportApiClient, page: number) =>
  api.rentalBatteryInventoryReportGetPaginatedList({page, items_per_page: PAGE_SIZE});

/** Returns the page that contains the pickup report, or the last page. */
async function fetchPageWithPickupReport(api: BatteryReportApiClient, pickupReportId: number) {
  for (let page = 1; ; page++) {
    const response = await fetchReportsPage(api, page);
    const isFound = response.list.some(({pickup_report}) => pickup_report.id === pickupReportId);
    if (isFound || !response.pages.has_next_page) return response;
  }
}

export const getBatteryInventoryReportsEpic = createRequestEpic(
  loadBatteryInventoryReportsAsyncAction,
  (_, {serverApi}) => fetchReportsPage(serverApi.rentalBatteryReport, 1),
);

export const getMoreBatteryInventoryReportsEpic = createRequestEpic(
  loadMoreBatteryInventoryReportsAsyncAction,
  (_, {serverApi}, state) =>
    fetchReportsPage(serverApi.rentalBatteryReport, selectBatteryInventoryReportsPages(state) + 1),
);

export const getBatteryInventoryReportDetailsEpic = createRequestEpic(
  loadBatteryInventoryReportDetailsAsyncAction,
  async ({reportId, reportType}, {serverApi: {rentalBatteryReport: api}}) => {
    const {details} =
      reportType === ReportType.PICKUP
        ? await api.rentalBatteryInventoryReportGetPickupDetails({id: reportId})
        : await api.rentalBatteryInventoryReportGetReturnDetails({id: reportId});
    return {reportId, reportType, details};
  },
);

const toCreatedReport = (payload: CreateReportRequest, report: BatteryReport): CreatedReport =>
  payload.reportType === ReportType.PICKUP
    ? {reportType: payload.reportType, reportId: report.id, pickupReport: report}
    : {
        reportType: payload.reportType,
        reportId: report.id,
        pickupReportId: payload.pickupReportId,
        returnReport: report,
      };

/** Replaces missing counts with 0. */
const getBatteryCounts = (data: Partial<BatteryReportFormData>) => ({
  charged_batteries: data.charged_batteries ?? 0,
  discharged_batteries: data.discharged_batteries ?? 0,
  damaged_batteries: data.damaged_batteries ?? 0,
});

export const createBatteryInventoryReportEpic = createReportFilingEpic(
  createBatteryInventoryReportAsyncAction,
  loadBatteryInventoryReportsAsyncAction,
  {
    getPhotos: ({data}) => data.photos,
    uploadAllPhotos: ({rentalBatteryReport}, photos) => uploadReportPhotos(rentalBatteryReport, photos),
    file: async ({rentalBatteryReport: api}, payload, image_ids) => {
      const {charged_batteries, ...otherCounts} = getBatteryCounts(payload.data);
      const common = {charged_batteries, comment: payload.data.comment || null, image_ids};
      const report =
        payload.reportType === ReportType.PICKUP
          ? await api.rentalBatteryInventoryReportAddPickup(common)
          : await api.rentalBatteryInventoryReportAddReturn({
              ...common,
              ...otherCounts,
              pickup_report_id: payload.pickupReportId,
            });
      return toCreatedReport(payload, report);
    },
    loadReports: async ({rentalBatteryReport: api}, payload) =>
      payload.reportType === ReportType.PICKUP
        ? fetchReportsPage(api, 1)
        : fetchPageWithPickupReport(api, payload.pickupReportId),
    findMatchingReports: ({list}, payload, state) => {
      const reports =
        payload.reportType === ReportType.PICKUP
          ? list.map(({pickup_report}) => pickup_report)
          : list
              .filter(({pickup_report}) => pickup_report.id === payload.pickupReportId)
              .flatMap(({return_report}) => return_report ?? []);
      return reports.filter(
        report =>
          report.initiator_id === getUserProfileId(state) &&
          isEqual(getBatteryCounts(report), getBatteryCounts(payload.data)),
      );
    },
    toResponse: (report, payload) => toCreatedReport(payload, report),
    selectFailedRequest: state => getFailedRequestPayload(state.batteryInventory.reports.create),
    isListOpen: () => navigationService.getOpenRouteNames().includes('BatteryInventoryReportsListScreen'),
    getTargetNames: payload => (payload.reportType === ReportType.RETURN ? [String(payload.pickupReportId)] : []),
    reload: () => [loadBatteryInventoryReportsAsyncAction.request()],
  },
);

/** Confirms a report. Values missing from `data` are taken from the stored report. */
async function confirmReport(
  api: BatteryReportApiClient,
  state: RootState,
  {reportId, reportType}: ReportKey,
  data?: BatteryReportFormData,
): Promise<ChangedReport> {
  const report = selectBatteryInventoryReport(state, reportId, reportType);
  // A correction doesn't need the stored report, because the form contains all values. A refresh may have removed the
  // report from the list while the worker was editing it.
  if (!report && !data) throw new Error('Report not found');
  const values: Partial<BatteryReportFormData> = {...report, ...data};
  const {charged_batteries, ...otherCounts} = getBatteryCounts(values);
  const common = {
    id: reportId,
    charged_batteries,
    comment: values.comment ?? null,
    image_ids: await uploadReportPhotos(api, values.photos ?? []),
  };
  if (reportType === ReportType.PICKUP) {
    return {reportType, reportId, pickupReport: await api.rentalBatteryInventoryReportConfirmPickup(common)};
  }
  const returnReport = await api.rentalBatteryInventoryReportConfirmReturn({...common, ...otherCounts});
  return {reportType, reportId, returnReport};
}

/**
 * While the worker is still reviewing the report, reloads just that report. Reloading the whole list would reset it to
 * the first page.
 */
const createReportReviewEpicOptions = (slice: 'edit' | 'confirm') => ({
  getTargetNames: ({reportId}: ReportKey) => [String(reportId)],
  reload: ({reportId, reportType}: ReportKey, state: RootState) =>
    getFailedRequestPayload<ReportKey>(state.batteryInventory.reports[slice])
      ? [loadBatteryInventoryReportDetailsAsyncAction.request({reportId, reportType})]
      : [loadBatteryInventoryReportsAsyncAction.request()],
});

export const editBatteryInventoryReportEpic = createRequestEpic(
  editBatteryInventoryReportAsyncAction,
  ({data, ...key}, {serverApi}, state) => confirmReport(serverApi.rentalBatteryReport, state, key, data),
  createReportReviewEpicOptions('edit'),
);

export const confirmBatteryInventoryReportEpic = createRequestEpic(
  confirmBatteryInventoryReportAsyncAction,
  (key, {serverApi}, state) => confirmReport(serverApi.rentalBatteryReport, state, key),
  createReportReviewEpicOptions('confirm'),
);

const reviewSuccessActions = [
  editBatteryInventoryReportAsyncAction.success,
  confirmBatteryInventoryReportAsyncAction.success,
];

export const batteryInventoryReportsEpic = combineEpics(
  getBatteryInventoryReportsEpic,
  getMoreBatteryInventoryReportsEpic,
  getBatteryInventoryReportDetailsEpic,
  createBatteryInventoryReportEpic,
  editBatteryInventoryReportEpic,
  confirmBatteryInventoryReportEpic,
  createRefetchEpic(loadBatteryInventoryReportsAsyncAction, [
    createBatteryInventoryReportAsyncAction.success,
    ...reviewSuccessActions,
  ]),
  createRefetchEpic(loadBatteryInventoryReportDetailsAsyncAction, reviewSuccessActions),
);
