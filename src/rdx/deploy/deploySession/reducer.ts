import mapValues from 'lodash/mapValues';

import type {
  DeploySessionCheckOutResponse,
  DeploySessionFinishResponse,
} from '../../../gen/didodoVazaz/records/DeploySession';
import type {
  DeploySessionDetail,
  GalleryPhoto,
  PhotoCluster,
} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import type {PhotoAsset} from '../../../utils/photos/PhotoAsset';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  deploySessionCheckOutAsync,
  deploySessionCheckOutDismissError,
  deploySessionCheckOutReset,
  deploySessionClear,
  deploySessionClearVehicleList,
  deploySessionFinish,
  deploySessionFinishErrorDismiss,
  deploySessionFinishRequestStateReset,
  deploySessionFinishResponseLost,
  deploySessionGetClusteredPhotos,
  deploySessionGetGalleryPhotos,
  deploySessionGetSessionDetails,
  deploySessionLockAllVehicles,
  deploySessionLockAllVehiclesDismissError,
  deploySessionPrepare,
  deploySessionPrepareDismissError,
  deploySessionPrepareDismissWarning,
  deploySessionPrepareResetNetworkState,
  type DeploySessionPrepareResponse,
  deploySessionPrepareStartByVehicleHandle,
  deploySessionRemoveVehicle,
  deploySessionSetConfirmationPhoto,
  deploySessionSetUploadedPhoto,
} from './actions';

interface DeploySessionSlice {
  /** Keyed by vehicle ID. */
  scannedVehiclesMap: Record<string, DeploySessionPrepareResponse>;
  /** State of the latest scan, which covers both the vehicle lookup and the preparation. */
  deploySessionPrepareRequestState: NetworkRequestState;
  deploySessionPrepareRequestError: Error | null;
  deploySessionPrepareResponse: DeploySessionPrepareResponse | null;
  deploySessionLockAllVehiclesRequestState: NetworkRequestState;
  deploySessionLockAllVehiclesRequestError: Error | null;
  photoConfirmation: PhotoAsset | null;
  /**
   * URL of the uploaded confirmation photo. Set by the first finish request that gets a response, so that later
   * attempts don't upload the photo again.
   */
  deploySessionUploadPhotoURL: string | null;
  /**
   * Vehicles in the latest finish request, keyed by vehicle ID. Stored separately, because a preparation that is still
   * pending can add another vehicle to `scannedVehiclesMap`.
   */
  submittedVehiclesMap: Record<string, DeploySessionPrepareResponse>;
  deploySessionFinishRequestState: NetworkRequestState;
  deploySessionFinishRequestError: Error | null;
  /** Contains only `failed_deploys` once the worker has canceled the warning about a rejected session. */
  deploySessionFinishResponse: DeploySessionFinishResponse | null;
  /** True if the response to a finish request was lost. Some of the session's vehicles may already be deployed. */
  isFinishResponseLost: boolean;
  checkOutNetworkState: NetworkRequestState;
  checkOutError: Error | null;
  checkOutResponse: DeploySessionCheckOutResponse | null;
  checkOutVehicleUuid: string | null;
  deploySessionClusteredPhotoResponse: {clusters: PhotoCluster[]} | null;
  deploySessionDetailsRequestState: NetworkRequestState;
  deploySessionDetailsRequestError: Error | null;
  /** Details of all sessions loaded since the last login or logout, keyed by session ID. */
  deploySessionDetailsMap: Record<string, DeploySessionDetail>;
  deploySessionGalleryPhotosRequestState: NetworkRequestState;
  deploySessionGalleryPhotosRequestError: Error | null;
  deploySessionGalleryPhotosResponse: {photos: GalleryPhoto[]} | null;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

export const initialState: DeploySessionSlice = {
  scannedVehiclesMap: {},
  deploySessionPrepareRequestState: NOT_REQUESTED,
  deploySessionPrepareRequestError: null,
  deploySessionPrepareResponse: null,
  deploySessionLockAllVehiclesRequestState: NOT_REQUESTED,
  deploySessionLockAllVehiclesRequestError: null,
  photoConfirmation: null,
  deploySessionUploadPhotoURL: null,
  submittedVehiclesMap: {},
  deploySessionFinishRequestState: NOT_REQUESTED,
  deploySessionFinishRequestError: null,
  deploySessionFinishResponse: null,
  isFinishResponseLost: false,
  checkOutNetworkState: NOT_REQUESTED,
  checkOutError: null,
  checkOutResponse: null,
  checkOutVehicleUuid: null,
  deploySessionClusteredPhotoResponse: null,
  deploySessionDetailsRequestState: NOT_REQUESTED,
  deploySessionDetailsRequestError: null,
  deploySessionDetailsMap: {},
  deploySessionGalleryPhotosRequestState: NOT_REQUESTED,
  deploySessionGalleryPhotosRequestError: null,
  deploySessionGalleryPhotosResponse: null,
};

const withPreparationStarted = (state: DeploySessionSlice): DeploySessionSlice => ({
  ...state,
  deploySessionPrepareRequestState: STARTED,
  deploySessionPrepareRequestError: null,
});

const resetRequestStateIfStarted = (requestState: NetworkRequestState) =>
  requestState === STARTED ? NOT_REQUESTED : requestState;

export const deploySessionReducer = createReducer(initialState, [
  on(deploySessionPrepareStartByVehicleHandle, withPreparationStarted),
  on(deploySessionPrepare.request, (state, {vehicle_uuid}) => ({
    ...withPreparationStarted(state),
    // The vehicle has been scanned again, so the reason why it couldn't be deployed may no longer apply.
    deploySessionFinishResponse: state.deploySessionFinishResponse && {
      ...state.deploySessionFinishResponse,
      failed_deploys: state.deploySessionFinishResponse.failed_deploys?.filter(
        failed => failed.vehicle_uuid !== vehicle_uuid,
      ),
    },
  })),
  on(deploySessionPrepare.success, (state, vehicle) => ({
    ...state,
    deploySessionPrepareRequestState: SUCCESS,
    deploySessionPrepareRequestError: null,
    deploySessionPrepareResponse: vehicle,
    scannedVehiclesMap: {...state.scannedVehiclesMap, [vehicle.vehicle_id]: vehicle},
  })),
  on(deploySessionPrepare.failure, (state, error) => ({
    ...state,
    deploySessionPrepareRequestState: ERROR,
    deploySessionPrepareRequestError: error,
  })),
  on(deploySessionPrepareDismissError, state => ({...state, deploySessionPrepareRequestError: null})),
  on(deploySessionPrepareDismissWarning, state => ({
    ...state,
    deploySessionPrepareResponse: state.deploySessionPrepareResponse && {
      ...state.deploySessionPrepareResponse,
      warnings: state.deploySessionPrepareResponse.warnings?.slice(1),
    },
  })),
  // The worker may dismiss the message about one vehicle while the next one is being prepared. Don't reset the state of
  // that pending request.
  on(deploySessionPrepareResetNetworkState, state =>
    state.deploySessionPrepareRequestState === STARTED
      ? state
      : {...state, deploySessionPrepareRequestState: NOT_REQUESTED},
  ),

  on(deploySessionRemoveVehicle, (state, {vehicle_id}) => {
    const {[vehicle_id]: _, ...scannedVehiclesMap} = state.scannedVehiclesMap;
    return {...state, scannedVehiclesMap};
  }),
  on(deploySessionClearVehicleList, state => ({...state, scannedVehiclesMap: {}})),

  ...createRequestFieldHandlers(initialState, deploySessionLockAllVehicles, {
    requestState: 'deploySessionLockAllVehiclesRequestState',
    error: 'deploySessionLockAllVehiclesRequestError',
    hasCustomReset: true,
  }),
  on(deploySessionLockAllVehicles.success, (state, locked) => ({
    ...state,
    scannedVehiclesMap: mapValues(state.scannedVehiclesMap, (vehicle, id) =>
      // Skip vehicles that have been prepared again since the request, because they may be unlocked.
      vehicle === locked[id] ? {...vehicle, unlocked_until: 0} : vehicle,
    ),
  })),
  on(deploySessionLockAllVehiclesDismissError, state => ({...state, deploySessionLockAllVehiclesRequestError: null})),

  on(deploySessionSetConfirmationPhoto, (state, photoConfirmation) => ({
    ...state,
    photoConfirmation,
    deploySessionUploadPhotoURL: photoConfirmation ? null : state.deploySessionUploadPhotoURL,
  })),
  on(deploySessionSetUploadedPhoto, (state, url) => ({...state, deploySessionUploadPhotoURL: url})),

  ...createRequestFieldHandlers(initialState, deploySessionFinish, {
    requestState: 'deploySessionFinishRequestState',
    error: 'deploySessionFinishRequestError',
    hasCustomReset: true,
  }),
  on(deploySessionFinish.request, state => ({...state, submittedVehiclesMap: state.scannedVehiclesMap})),
  on(deploySessionFinish.success, (state, response) => ({...state, deploySessionFinishResponse: response})),
  on(deploySessionFinishResponseLost, state => ({...state, isFinishResponseLost: true})),
  on(deploySessionFinishErrorDismiss, state => ({...state, deploySessionFinishRequestError: null})),
  on(deploySessionFinishRequestStateReset, state => ({
    ...state,
    // Keep the reason for each vehicle, so that the worker knows which ones to remove.
    deploySessionFinishResponse: state.deploySessionFinishResponse && {
      failed_deploys: state.deploySessionFinishResponse.failed_deploys,
    },
    deploySessionFinishRequestState: NOT_REQUESTED,
  })),

  // Responses to pending requests are ignored after this action, so reset their state. Otherwise, the next session
  // would wait for them forever. Also clear old errors, so that the next session doesn't show them.
  on(deploySessionClear, state => ({
    ...state,
    deploySessionPrepareRequestState: resetRequestStateIfStarted(state.deploySessionPrepareRequestState),
    deploySessionPrepareRequestError: null,
    deploySessionPrepareResponse: null,
    deploySessionLockAllVehiclesRequestState: resetRequestStateIfStarted(
      state.deploySessionLockAllVehiclesRequestState,
    ),
    deploySessionLockAllVehiclesRequestError: null,
    deploySessionFinishRequestError: null,
    deploySessionFinishResponse: null,
    isFinishResponseLost: false,
  })),

  ...createRequestFieldHandlers(initialState, deploySessionCheckOutAsync, {
    requestState: 'checkOutNetworkState',
    error: 'checkOutError',
    response: 'checkOutResponse',
    shouldResetResponse: true,
    dismissErrorOn: deploySessionCheckOutReset,
    hasCustomReset: true,
  }),
  on(deploySessionCheckOutAsync.request, (state, {vehicle_uuid}) => ({...state, checkOutVehicleUuid: vehicle_uuid})),
  on(deploySessionCheckOutDismissError, state => ({...state, checkOutError: null})),

  on(deploySessionGetClusteredPhotos.success, (state, response) => ({
    ...state,
    deploySessionClusteredPhotoResponse: keepPreviousIfEqual(state.deploySessionClusteredPhotoResponse, response),
  })),
  ...createRequestFieldHandlers(initialState, deploySessionGetSessionDetails, {
    requestState: 'deploySessionDetailsRequestState',
    error: 'deploySessionDetailsRequestError',
  }),
  on(deploySessionGetSessionDetails.success, (state, session) => ({
    ...state,
    deploySessionDetailsMap: {...state.deploySessionDetailsMap, [session.id]: session},
  })),
  ...createRequestFieldHandlers(initialState, deploySessionGetGalleryPhotos, {
    requestState: 'deploySessionGalleryPhotosRequestState',
    error: 'deploySessionGalleryPhotosRequestError',
    response: 'deploySessionGalleryPhotosResponse',
  }),
]);
