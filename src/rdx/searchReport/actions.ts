import type {SearchReportReason} from '../../gen/didodoVazaz/enums/SearchReportReason';
import type {SearchReport} from '../../gen/didodoVazaz/records/SearchReport';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';
import {createAction, createAsyncAction} from '../helpers/actions';

interface VehicleUuidPayload {
  vehicle_uuid: string;
}

export interface SearchReportFormValues {
  reason: SearchReportReason;
  comment: string;
  photo: PhotoAsset[];
}

export const loadSearchReportsAsyncAction = createAsyncAction<VehicleUuidPayload, {reports?: SearchReport[] | null}>(
  '@searchReport/LOAD_LIST_REQUEST',
);

export const dismissCreateSearchReportErrorAction = createAction('@searchReport/DISMISS_CREATE_ERROR');
export const clearCreateSearchReportStateAction = createAction('@searchReport/CLEAR_CREATE_STATE');
export const createSearchReportAsyncAction = createAsyncAction<SearchReportFormValues & VehicleUuidPayload>(
  '@searchReport/CREATE_REQUEST',
  {resetOn: [clearCreateSearchReportStateAction], failureTitle: $tk.views.SearchReportScreen.title},
);
