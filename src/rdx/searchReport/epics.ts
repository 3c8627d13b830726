import {combineEpics} from 'redux-observable';

import {convertFileUriToUri} from '../../utils/photos/convertFileUriToUri';
import type {EpicDependencies} from '../epicDependencies';
import {createRequestEpic} from '../helpers/epics';
import {createSearchReportAsyncAction, loadSearchReportsAsyncAction, type SearchReportValues} from './actions';

/** Without its photo, the report is not created. */
async function createSearchReport(
  {reason, comment, vehicle_uuid, photo: [photo]}: SearchReportValues & {vehicle_uuid: string},
  {serverApi: {rentalOrderCharger}}: EpicDependencies,
): Promise<void> {
  let photo_url = '';
  if (photo) {
    const {asset_url} = await rentalOrderCharger.searchReportUploadPhoto({
      file: {
        name: photo.fileName,
        uri: convertFileUriToUri(photo.uri),
        type: 'image/jpeg',
        lastModified: Date.now(),
      },
    });
    photo_url = asset_url;
  }
  await rentalOrderCharger.searchReportCreate({type: reason, comment, vehicle_uuid, photo_url});
}

const createSearchReportEpic = createRequestEpic(createSearchReportAsyncAction, createSearchReport);

const getSearchReportsEpic = createRequestEpic(loadSearchReportsAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.searchReportGetList(payload),
);

export const searchReportEpic = combineEpics(createSearchReportEpic, getSearchReportsEpic);
