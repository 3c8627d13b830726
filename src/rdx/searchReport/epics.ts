import {combineEpics} from 'redux-observable';

import {navigationService} from '../../app/navigation/navigationService';
import {uploadPhotos} from '../../utils/photos/uploadPhotos';
import {createRequestEpic} from '../helpers/epics';
import {getProfileFullName} from '../profile/selectors';
import {createReportFilingEpic} from '../reportFiling/createReportFilingEpic';
import {getFailedRequestPayload} from '../reportFiling/formRequest';
import type {RootState} from '../rootState';
import {createSearchReportAsyncAction, loadSearchReportsAsyncAction} from './actions';

const trimOptionalText = (text?: string | null) => (text ?? '').trim();

/** Reloads the list, unless the worker has moved on to another vehicle. */
const reload = ({vehicle_uuid}: {vehicle_uuid: string}, {searchReport: {create, list}}: RootState) =>
  [getFailedRequestPayload(create)?.vehicle_uuid, list.requestVehicleUuid].includes(vehicle_uuid)
    ? [loadSearchReportsAsyncAction.request({vehicle_uuid})]
    : [];

const createSearchReportEpic = createReportFilingEpic(createSearchReportAsyncAction, loadSearchReportsAsyncAction, {
  getPhotos: ({photo}) => photo,
  uploadAllPhotos: ({rentalOrderCharger}, photos) =>
    uploadPhotos(photos, file => rentalOrderCharger.searchReportUploadPhoto(file)),
  file: async ({rentalOrderCharger}, {reason, comment, vehicle_uuid}, [photo]) => {
    await rentalOrderCharger.searchReportCreate({
      type: reason,
      comment,
      vehicle_uuid,
      photo_url: photo?.asset_url ?? '',
    });
  },
  loadReports: async ({rentalOrderCharger}, {vehicle_uuid}) => rentalOrderCharger.searchReportGetList({vehicle_uuid}),
  findMatchingReports: ({reports}, {reason, comment}, state) =>
    (reports ?? []).filter(
      report =>
        report.reason === reason &&
        trimOptionalText(report.comment) === trimOptionalText(comment) &&
        trimOptionalText(report.charger_full_name) === trimOptionalText(getProfileFullName(state)),
    ),
  toResponse: () => undefined,
  selectFailedRequest: ({searchReport: {create, list}}) => {
    const failed = getFailedRequestPayload(create);
    return failed?.vehicle_uuid === list.requestVehicleUuid ? failed : undefined;
  },
  isListOpen: ({vehicle_uuid}, {searchReport: {list}}) =>
    list.requestVehicleUuid === vehicle_uuid &&
    navigationService.getOpenRouteNames().includes('VehicleTaskDetailsScreen'),
  reload,
  // Update the list on the screen behind the form.
  andThen: reload,
});

const getSearchReportsEpic = createRequestEpic(loadSearchReportsAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.searchReportGetList(payload),
);

export const searchReportEpic = combineEpics(createSearchReportEpic, getSearchReportsEpic);
