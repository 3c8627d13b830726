import type {
  DeploySessionCheckOutResponse,
  DeploySessionFinishResponse,
  DeploySessionPreparation,
} from '../../../gen/didodoVazaz/records/DeploySession';
import type {
  DeploySessionDetail,
  GalleryPhoto,
  PhotoCluster,
} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import type {PhotoAsset} from '../../../utils/photos/PhotoAsset';
import {createAction, createAsyncAction} from '../../helpers/actions';

export interface DeploySessionPrepareResponse extends Omit<DeploySessionPreparation, 'unlocked_for_sec'> {
  vehicle_id: number;
  /** Unix timestamp in milliseconds, or 0 if the vehicle is locked. */
  unlocked_until: number;
}

interface PrepareVehicleRequest {
  /** Short code printed on the vehicle, not an actual UUID. */
  vehicle_uuid: string;
  vehicle_id: number;
  is_scanned: boolean;
}

/** Ends the deploy session. Late responses to its requests don't affect the next session. */
export const deploySessionClear = createAction('@deploySession/CLEAR');
const deploySessionResetActions = [deploySessionClear];

export const deploySessionPrepareStartByVehicleHandle = createAction<{
  vehicle_handle: VehicleHandle;
  is_scanned: boolean;
}>('@deploySession/PREPARE_START_BY_VEHICLE_HANDLE');
export const deploySessionPrepare = createAsyncAction<PrepareVehicleRequest, DeploySessionPrepareResponse>(
  '@deploySession/PREPARE_REQUEST',
  {resetOn: deploySessionResetActions},
);
export const deploySessionPrepareDismissError = createAction('@deploySession/PREPARE_DISMISS_ERROR');
export const deploySessionPrepareDismissWarning = createAction('@deploySession/PREPARE_DISMISS_WARNING');
export const deploySessionPrepareResetNetworkState = createAction('@deploySession/PREPARE_RESET_NETWORK_STATE');

export const deploySessionRemoveVehicle = createAction<{vehicle_id: number}>('@deploySession/REMOVE_VEHICLE');
export const deploySessionClearVehicleList = createAction('@deploySession/CLEAR_VEHICLE_LIST');

/** The success payload contains the locked vehicles, keyed by vehicle ID. */
export const deploySessionLockAllVehicles = createAsyncAction<void, Record<string, DeploySessionPrepareResponse>>(
  '@deploySession/LOCK_ALL_VEHICLES_REQUEST',
  {resetOn: deploySessionResetActions, failureTitle: $tk.actions.lock},
);
export const deploySessionLockAllVehiclesDismissError = createAction('@deploySession/LOCK_ALL_VEHICLES_DISMISS_ERROR');

export const deploySessionSetConfirmationPhoto = createAction<PhotoAsset | null>(
  '@deploySession/ADD_CONFIRMATION_PHOTO',
);
export const deploySessionSetUploadedPhoto = createAction<string | null>('@deploySession/SET_UPLOADED_PHOTO');

export const deploySessionFinish = createAsyncAction<{ignore_failures?: true}, DeploySessionFinishResponse>(
  '@deploySession/FINISH_REQUEST',
  {resetOn: deploySessionResetActions},
);
/** Some of the session's vehicles may already be deployed. */
export const deploySessionFinishResponseLost = createAction('@deploySession/FINISH_RESPONSE_LOST');
export const deploySessionFinishErrorDismiss = createAction('@deploySession/FINISH_ERROR_DISMISS');
export const deploySessionFinishRequestStateReset = createAction('@deploySession/FINISH_REQUEST_STATE_RESET');

export const deploySessionCheckOutReset = createAction('@deploySession/CHECK_OUT_RESET');
export const deploySessionCheckOutAsync = createAsyncAction<
  {vehicle_uuid: string; is_scanned: boolean},
  DeploySessionCheckOutResponse
>('@deploySession/CHECK_OUT_REQUEST', {resetOn: [deploySessionCheckOutReset], failureTitle: $tk.screenTitles.checkOut});
export const deploySessionCheckOutDismissError = createAction('@deploySession/CHECK_OUT_DISMISS_ERROR');

export const deploySessionGetClusteredPhotosPollingStart = createAction(
  '@deploySession/GET_CLUSTERED_PHOTOS_POLLING_START',
);
export const deploySessionGetClusteredPhotosPollingStop = createAction(
  '@deploySession/GET_CLUSTERED_PHOTOS_POLLING_STOP',
);
export const deploySessionGetClusteredPhotos = createAsyncAction<void, {clusters: PhotoCluster[]}>(
  '@deploySession/GET_CLUSTERED_PHOTOS_REQUEST',
);
export const deploySessionGetSessionDetails = createAsyncAction<{session_id: number}, DeploySessionDetail>(
  '@deploySession/GET_SESSION_DETAIL_REQUEST',
);
export const deploySessionGetGalleryPhotos = createAsyncAction<void, {photos: GalleryPhoto[]}>(
  '@deploySession/GET_GALLERY_PHOTOS_REQUEST',
);
