import {combineEpics} from 'redux-observable';
import {catchError, defer, mergeMap, of} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {isResponseLost} from '../../../http/isResponseLost';
import type {PhotoAsset} from '../../../utils/photos/PhotoAsset';
import {toUploadFile} from '../../../utils/photos/uploadPhotos';
import type {RentalChargerApiClient} from '../../api/RentalChargerApiClient';
import {createPollEpic} from '../../helpers/createPollEpic';
import {createRetryEpic} from '../../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic, ofAction, runLatestRequest} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {getCollectedVehiclesListAsyncAction} from '../collectedVehicles/actions';
import {getIsCollectedVehiclesPollingSelector} from '../collectedVehicles/selectors';
import {getDeploymentSpotsAsyncAction} from '../spots/actions';
import {selectDeploymentSpotsRequestPayload} from '../spots/selectors';
import {
  deploySessionCheckOutAsync,
  deploySessionClear,
  deploySessionClearVehicleList,
  deploySessionFinish,
  deploySessionFinishRequestStateReset,
  deploySessionFinishResponseLost,
  deploySessionGetClusteredPhotos,
  deploySessionGetClusteredPhotosPollingStart,
  deploySessionGetClusteredPhotosPollingStop,
  deploySessionGetGalleryPhotos,
  deploySessionGetSessionDetails,
  deploySessionLockAllVehicles,
  deploySessionPrepare,
  deploySessionPrepareStartByVehicleHandle,
  deploySessionSetConfirmationPhoto,
  deploySessionSetUploadedPhoto,
} from './actions';
import {
  selectDeploySessionConfirmationPhoto,
  selectDeploySessionScannedVehiclesMap,
  selectDeploySessionUploadPhotoURL,
  selectIsDeploySessionFinishResponseLost,
  selectVehicleUuidsOfSelectedVehicles,
} from './selectors';

const deploySessionCheckOutEpic = createRequestEpic(deploySessionCheckOutAsync, (body, {serverApi}) =>
  serverApi.rentalOrderCharger.deploySessionCheckOut(body),
);

/**
 * Looks up a vehicle before it's prepared for deployment. The result is stored with all other vehicle details. A
 * failure counts as a failed preparation.
 */
const findVehicleToDeployAsyncAction = {
  request: deploySessionPrepareStartByVehicleHandle,
  success: getVehicleDetailsAsyncAction.success,
  failure: deploySessionPrepare.failure,
  resetOn: [deploySessionClear],
};

const deploySessionPrepareStartByVehicleHandleEpic = createRequestEpic(
  findVehicleToDeployAsyncAction,
  async ({vehicle_handle, is_scanned}, {serverApi}) => {
    const details = await serverApi.rentalOrderCharger.vehicleGetDetailsByIdentifier({vehicle_handle, is_scanned});
    if (!details.uuid) throw new Error('emptyUUID');
    return {vehicleHandle: vehicle_handle, details};
  },
  {
    andThen: ({is_scanned}, _state, {response: {details}}) => [
      deploySessionPrepare.request({vehicle_uuid: details.uuid!, vehicle_id: details.vehicle_id, is_scanned}),
    ],
  },
);

const deploySessionPrepareEpic = createRequestEpic(deploySessionPrepare, async ({vehicle_id, ...body}, {serverApi}) => {
  const {unlocked_for_sec, ...preparation} = await serverApi.rentalOrderCharger.deploySessionPrepare(body);
  return {...preparation, vehicle_id, unlocked_until: unlocked_for_sec && Date.now() + unlocked_for_sec * 1000};
});

const deploySessionLockAllVehiclesEpic = createRequestEpic(
  deploySessionLockAllVehicles,
  async (_payload, {serverApi}, state) => {
    const vehicle_uuids = selectVehicleUuidsOfSelectedVehicles(state);
    await serverApi.rentalOrderCharger.deploySessionLockVehicles({vehicle_uuids});
    return selectDeploySessionScannedVehiclesMap(state);
  },
  {getTargetNames: (_payload, state) => selectVehicleUuidsOfSelectedVehicles(state)},
);

const uploadConfirmationPhoto = async ({rentalOrderCharger}: RentalChargerApiClient, photo: PhotoAsset) =>
  (await rentalOrderCharger.deploySessionUploadPhoto({file: toUploadFile(photo)})).asset_url;

/**
 * Returns the vehicles that haven't been deployed yet. An earlier finish request may have deployed some of them, even
 * if its response was lost.
 */
async function findUndeployedVehicleUuids(
  {rentalOrderCharger}: RentalChargerApiClient,
  uuids: string[],
): Promise<string[]> {
  const vehicles = await Promise.all(
    uuids.map(uuid =>
      rentalOrderCharger.vehicleGetDetailsByIdentifier({vehicle_handle: makeVehicleHandleForUuid(uuid)}),
    ),
  );
  return uuids.filter((_, index) => vehicles[index]!.state !== VehicleState.OPERATIONAL);
}

const deploySessionFinishEpic: AppEpic = (action$, state$, {serverApi}) => {
  const finish = async (options: {ignore_failures?: true}) => {
    const state = state$.value;
    const isRepeated = selectIsDeploySessionFinishResponseLost(state);
    const scanned = selectVehicleUuidsOfSelectedVehicles(state);
    const vehicle_uuids = isRepeated ? await findUndeployedVehicleUuids(serverApi, scanned) : scanned;
    const reloadMap = [
      getDeploymentSpotsAsyncAction.request(selectDeploymentSpotsRequestPayload(state)),
      ...(getIsCollectedVehiclesPollingSelector(state) ? [getCollectedVehiclesListAsyncAction.request()] : []),
    ];
    if (isRepeated && !vehicle_uuids.length) return [deploySessionFinish.success({}), ...reloadMap];
    const photo = selectDeploySessionConfirmationPhoto(state);
    const photo_url =
      selectDeploySessionUploadPhotoURL(state) ?? (photo && (await uploadConfirmationPhoto(serverApi, photo)));
    if (!photo_url) throw new Error('No photo URL');
    try {
      const response = await serverApi.rentalOrderCharger.deploySessionFinish({
        vehicle_uuids,
        photo_url,
        deploy_options: {ignore_failures: false, ...options, support_generic_fail_reasons: true},
      });
      // Store the photo's URL even if the backend rejects the session, so that the next attempt doesn't upload the photo
      // again.
      return [deploySessionFinish.success(response), deploySessionSetUploadedPhoto(photo_url), ...reloadMap];
    } catch (error) {
      if (!isResponseLost(error)) throw error;
      return [deploySessionFinishResponseLost(), deploySessionFinish.failure(error as Error)];
    }
  };
  return runLatestRequest(deploySessionFinish, action$, state$, options =>
    defer(() => finish(options)).pipe(catchError((error: Error) => of([deploySessionFinish.failure(error)]))),
  );
};

const deploySessionClearEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(deploySessionClear),
    mergeMap(() => [
      deploySessionFinishRequestStateReset(),
      deploySessionClearVehicleList(),
      deploySessionSetConfirmationPhoto(null),
      deploySessionSetUploadedPhoto(null),
    ]),
  );

const deploySessionGetClusteredPhotosEpic = createRequestEpic(
  deploySessionGetClusteredPhotos,
  (_payload, {serverApi}) => serverApi.rentalOrderCharger.deploySessionGetClusteredPhotos(),
);

const deploySessionGetClusteredPhotosPollingEpic = createPollEpic(deploySessionGetClusteredPhotos, {
  start: [deploySessionGetClusteredPhotosPollingStart],
  stop: [deploySessionGetClusteredPhotosPollingStop],
  periodMs: () => appConfig.deploySessionClusteredPhotosPollingInterval,
});

const deploySessionGetSessionDetailsEpic = createRequestEpic(deploySessionGetSessionDetails, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.deploySessionGetSessionDetail(payload),
);

const deploySessionGetGalleryPhotosEpic = createRequestEpic(deploySessionGetGalleryPhotos, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.deploySessionGetGalleryPhotos(),
);

export const deploySessionEpic = combineEpics(
  deploySessionCheckOutEpic,
  deploySessionPrepareStartByVehicleHandleEpic,
  deploySessionPrepareEpic,
  deploySessionLockAllVehiclesEpic,
  deploySessionFinishEpic,
  deploySessionClearEpic,
  deploySessionGetClusteredPhotosEpic,
  // Retry failed requests, because the next poll is five minutes away.
  createRetryEpic(deploySessionGetClusteredPhotos),
  deploySessionGetClusteredPhotosPollingEpic,
  deploySessionGetSessionDetailsEpic,
  deploySessionGetGalleryPhotosEpic,
);
