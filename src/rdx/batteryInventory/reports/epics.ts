import {combineEpics} from 'redux-observable';

import {convertFileUriToUri} from '../../../utils/photos/convertFileUriToUri';
import type {PhotoAsset} from '../../../utils/photos/PhotoAsset';
import type {RentalChargerApiClient} from '../../api/RentalChargerApiClient';
import {createRequestEpic} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {
  type ChangedReport,
  confirmBatteryInventoryReportAsyncAction,
  createBatteryInventoryReportAsyncAction,
  editBatteryInventoryReportAsyncAction,
  loadBatteryInventoryReportDetailsAsyncAction,
  loadBatteryInventoryReportsAsyncAction,
  loadMoreBatteryInventoryReportsAsyncAction,
} from './actions';
import {selectBatteryInventoryReport, selectBatteryInventoryReportsPages} from './selectors';
import {type BatteryReportFormData, type ReportKey, ReportType} from './types';

type ReportApi = RentalChargerApiClient['rentalBatteryReport'];

export const PAGE_SIZE = 10;

/** Gives the ids of the uploaded photos, in their order. */
const uploadPhotos = (api: ReportApi, photos: readonly PhotoAsset[]): Promise<number[]> =>
  Promise.all(
    photos.map(async ({uri, fileName}) => {
      const file = {uri: convertFileUriToUri(uri), name: fileName, type: 'image/jpeg', lastModified: Date.now()};
      return (await api.rentalBatteryInventoryReportImageUpload({file})).image_id;
    }),
  );

export const getBatteryInventoryReportsEpic = createRequestEpic(
  loadBatteryInventoryReportsAsyncAction,
  (_, {serverApi}) =>
    serverApi.rentalBatteryReport.rentalBatteryInventoryReportGetPaginatedList({page: 1, items_per_page: PAGE_SIZE}),
);

export const getMoreBatteryInventoryReportsEpic = createRequestEpic(
  loadMoreBatteryInventoryReportsAsyncAction,
  (_, {serverApi}, state) =>
    serverApi.rentalBatteryReport.rentalBatteryInventoryReportGetPaginatedList({
      page: selectBatteryInventoryReportsPages(state) + 1,
      items_per_page: PAGE_SIZE,
    }),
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

export const createBatteryInventoryReportEpic = createRequestEpic(
  createBatteryInventoryReportAsyncAction,
  async (payload, {serverApi: {rentalBatteryReport: api}}) => {
    const {charged_batteries = 0, discharged_batteries = 0, damaged_batteries = 0, comment, photos} = payload.data;
    const common = {charged_batteries, comment: comment || null, image_ids: await uploadPhotos(api, photos)};
    if (payload.reportType === ReportType.PICKUP) {
      const pickupReport = await api.rentalBatteryInventoryReportAddPickup(common);
      return {reportType: payload.reportType, reportId: pickupReport.id, pickupReport};
    }
    const {reportType, pickupReportId} = payload;
    const returnReport = await api.rentalBatteryInventoryReportAddReturn({
      ...common,
      discharged_batteries,
      damaged_batteries,
      pickup_report_id: pickupReportId,
    });
    return {reportType, reportId: returnReport.id, pickupReportId, returnReport};
  },
);

/** Confirms a report with the values given and, where one is absent, with the stored one. */
async function confirmReport(
  api: ReportApi,
  state: RootState,
  {reportId, reportType}: ReportKey,
  data: BatteryReportFormData = {photos: []},
): Promise<ChangedReport> {
  const report = selectBatteryInventoryReport(state, reportId, reportType);
  if (!report) throw new Error('Report not found');
  const common = {
    id: reportId,
    charged_batteries: data.charged_batteries ?? report.charged_batteries,
    comment: data.comment ?? report.comment ?? null,
    image_ids: await uploadPhotos(api, data.photos),
  };
  if (reportType === ReportType.PICKUP) {
    return {reportType, reportId, pickupReport: await api.rentalBatteryInventoryReportConfirmPickup(common)};
  }
  const returnReport = await api.rentalBatteryInventoryReportConfirmReturn({
    ...common,
    discharged_batteries: data.discharged_batteries ?? report.discharged_batteries ?? 0,
    damaged_batteries: data.damaged_batteries ?? report.damaged_batteries ?? 0,
  });
  return {reportType, reportId, returnReport};
}

export const editBatteryInventoryReportEpic = createRequestEpic(
  editBatteryInventoryReportAsyncAction,
  ({data, ...key}, {serverApi}, state) => confirmReport(serverApi.rentalBatteryReport, state, key, data),
);

export const confirmBatteryInventoryReportEpic = createRequestEpic(
  confirmBatteryInventoryReportAsyncAction,
  (key, {serverApi}, state) => confirmReport(serverApi.rentalBatteryReport, state, key),
);

export const batteryInventoryReportsEpic = combineEpics(
  getBatteryInventoryReportsEpic,
  getMoreBatteryInventoryReportsEpic,
  getBatteryInventoryReportDetailsEpic,
  createBatteryInventoryReportEpic,
  editBatteryInventoryReportEpic,
  confirmBatteryInventoryReportEpic,
);
