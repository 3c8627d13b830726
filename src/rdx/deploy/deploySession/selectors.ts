import keyBy from 'lodash/keyBy';
import {createSelector} from 'reselect';

import type {
  DeploySessionDetail,
  GalleryPhoto,
  PhotoCluster,
} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {ErrorResponseType, instantiateErrorResponse} from '../../api/ErrorResponse';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectVehicleDetailsByIdentifierMap} from '../../vehicle/details/selectors';

const {STARTED, SUCCESS} = NetworkRequestState;

export const selectDeploySession = (state: RootState) => state.deployment.deploySession;

export const selectDeploySessionScannedVehiclesMap = (state: RootState) =>
  selectDeploySession(state).scannedVehiclesMap;
/** IDs of the scanned vehicles in ascending order, because objects iterate integer keys that way. */
export const selectDeploySessionScannedVehicles = createSelector([selectDeploySessionScannedVehiclesMap], vehicles =>
  Object.keys(vehicles).map(Number),
);
export const selectVehicleUuidsOfSelectedVehicles = createSelector(
  [selectDeploySessionScannedVehicles, selectVehicleDetailsByIdentifierMap],
  (ids, details) => ids.map(id => details[id]?.uuid).filter(uuid => typeof uuid === 'string'),
);

export const selectIsDeploySessionPrepareRequestInProgress = (state: RootState) =>
  selectDeploySession(state).deploySessionPrepareRequestState === STARTED;
export const selectIsDeploySessionPrepareRequestSuccess = (state: RootState) =>
  selectDeploySession(state).deploySessionPrepareRequestState === SUCCESS;
export const selectDeploySessionPrepareError = (state: RootState) =>
  selectDeploySession(state).deploySessionPrepareRequestError;
export const selectDeploySessionPrepareResponse = (state: RootState) =>
  selectDeploySession(state).deploySessionPrepareResponse;
export const selectDeploySessionPrepareWarning = createSelector([selectDeploySessionPrepareResponse], response => {
  const warning = response?.warnings?.[0];
  if (!warning) return null;
  const {title, text} = warning;
  return instantiateErrorResponse({
    code: 0,
    message: text,
    error_data: {title, text, type: ErrorResponseType.WARNING},
  });
});

export const selectIsDeploySessionLockAllVehiclesInProgress = (state: RootState) =>
  selectDeploySession(state).deploySessionLockAllVehiclesRequestState === STARTED;
export const selectDeploySessionLockAllVehiclesError = (state: RootState) =>
  selectDeploySession(state).deploySessionLockAllVehiclesRequestError;

export const selectDeploySessionConfirmationPhoto = (state: RootState) => selectDeploySession(state).photoConfirmation;
export const selectDeploySessionUploadPhotoURL = (state: RootState) =>
  selectDeploySession(state).deploySessionUploadPhotoURL;

export const selectIsDeploySessionFinishInProgress = (state: RootState) =>
  selectDeploySession(state).deploySessionFinishRequestState === STARTED;
export const selectIsDeploySessionFinishRequestSuccess = (state: RootState) =>
  selectDeploySession(state).deploySessionFinishRequestState === SUCCESS;
export const selectDeploySessionFinishRequestResponse = (state: RootState) =>
  selectDeploySession(state).deploySessionFinishResponse;
export const selectDeploySessionFinishError = (state: RootState) =>
  selectDeploySession(state).deploySessionFinishRequestError;
export const selectIsDeploySessionFinishResponseLost = (state: RootState) =>
  selectDeploySession(state).isFinishResponseLost;
export const selectDeploySessionFailureReason = (state: RootState) =>
  selectDeploySessionFinishRequestResponse(state)?.session_fail_reason ?? null;
export const selectDeploySessionFailureReasonMessage = (state: RootState) =>
  selectDeploySessionFinishRequestResponse(state)?.session_fail_reason_message ?? null;
/** True if the request succeeded and the backend accepted the session. */
export const selectIsDeploySessionFinishSuccess = (state: RootState) =>
  selectIsDeploySessionFinishRequestSuccess(state) && !selectDeploySessionFailureReason(state);

/** True if a vehicle is still unlocked, unless the session has finished or all vehicles are being locked. */
export const selectHasDeploySessionVehicleToLock = (state: RootState) =>
  Object.values(selectDeploySessionScannedVehiclesMap(state)).some(vehicle => vehicle.unlocked_until > Date.now()) &&
  !selectIsDeploySessionFinishSuccess(state) &&
  !selectIsDeploySessionLockAllVehiclesInProgress(state);

export const selectDeploySessionSubmittedVehiclesMap = (state: RootState) =>
  selectDeploySession(state).submittedVehiclesMap;

const selectDeploySessionFailedDeploys = createSelector(
  [selectDeploySessionFinishRequestResponse],
  response => response?.failed_deploys ?? [],
);
/** Keyed by vehicle UUID. */
export const selectDeploySessionFailedDeploysMap = createSelector([selectDeploySessionFailedDeploys], failedDeploys =>
  keyBy(failedDeploys, 'vehicle_uuid'),
);

export const selectCheckOutIsInProgress = (state: RootState) =>
  selectDeploySession(state).checkOutNetworkState === STARTED;
export const selectCheckOutIsSucceeded = (state: RootState) =>
  selectDeploySession(state).checkOutNetworkState === SUCCESS;
export const selectCheckOutError = (state: RootState) => selectDeploySession(state).checkOutError;
export const selectCheckOutResponse = (state: RootState) => selectDeploySession(state).checkOutResponse;
export const selectCheckOutVehicleUuid = (state: RootState) => selectDeploySession(state).checkOutVehicleUuid;

const emptyPhotoClusters: PhotoCluster[] = [];
const emptyGalleryPhotos: GalleryPhoto[] = [];

export const selectDeploySessionClusteredPhotos = (state: RootState) =>
  selectDeploySession(state).deploySessionClusteredPhotoResponse?.clusters ?? emptyPhotoClusters;
export const selectDeploySessionGalleryPhotos = (state: RootState) =>
  selectDeploySession(state).deploySessionGalleryPhotosResponse?.photos ?? emptyGalleryPhotos;
export const selectIsDeploySessionGetGalleryPhotosInProgress = (state: RootState) =>
  selectDeploySession(state).deploySessionGalleryPhotosRequestState === STARTED;
export const selectDeploySessionGetGalleryPhotosError = (state: RootState) =>
  selectDeploySession(state).deploySessionGalleryPhotosRequestError;

export const selectDeploySessionDetails = (state: RootState, id?: number): DeploySessionDetail | undefined =>
  selectDeploySession(state).deploySessionDetailsMap[id ?? ''];
export const selectIsDeploySessionGetDetailsInProgress = (state: RootState) =>
  selectDeploySession(state).deploySessionDetailsRequestState === STARTED;
export const selectDeploySessionGetDetailsError = (state: RootState) =>
  selectDeploySession(state).deploySessionDetailsRequestError;
