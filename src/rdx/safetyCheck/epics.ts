import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, concat, defer, EMPTY, filter, map, of, takeUntil, takeWhile} from 'rxjs';

import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {isResponseLost} from '../../http/isResponseLost';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import type {ActionCreator} from '../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction, runLatestRequest} from '../helpers/epics';
import {ignoreIfAlreadyProcessed} from '../helpers/ignoreIfAlreadyProcessed';
import {isLateResponseAction, markAsBackgroundRequest} from '../helpers/lateResponseAction';
import {loadVehicleIssuesToReportAsyncAction} from '../reportIssues/actions';
import {getVehicleDetailsAction} from '../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {
  clearSafetyCheckState,
  lockAndCancelSafetyCheckAsyncAction,
  lockAndCompleteSafetyCheckAsyncAction,
  lockVehicleAsyncAction,
  unlockAndStartSafetyCheckAsyncAction,
  unlockForSafetyCheckAsyncAction,
} from './actions';

const unlockForSafetyCheckEpic = createRequestEpic(unlockForSafetyCheckAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.safetyCheckUnlockVehicle(payload),
);

const lockVehicleEpic = createRequestEpic(
  lockVehicleAsyncAction,
  async (payload, {serverApi}) => void (await serverApi.rentalOrderCharger.safetyCheckLockVehicle(payload)),
  {
    key: ({vehicle_uuid}) => vehicle_uuid,
    // If the worker has left already, the vehicle's card may still show it as unlocked.
    andThen: ({vehicle_uuid}, _state, {isLate}) =>
      isLate
        ? [getVehicleDetailsAction({vehicleHandle: makeVehicleHandleForUuid(vehicle_uuid), inBackground: true})]
        : [],
  },
);

const unlockAndStartSafetyCheckEpic: AppEpic = (action$, state$, {serverApi: {rentalOrderCharger}}) => {
  const {request, success, failure} = unlockAndStartSafetyCheckAsyncAction;
  return runLatestRequest(unlockAndStartSafetyCheckAsyncAction, action$, state$, ({vehicle_uuid}, getIsLate) => {
    const payload = {vehicle_uuid};
    const lockRequest = lockVehicleAsyncAction.request(payload);
    const cancelRequest = lockAndCancelSafetyCheckAsyncAction.request(payload);
    /**
     * Returns `actions`, or `undoRequest` if the worker has left while the response was pending. Sending `undoRequest`
     * earlier wouldn't be safe: the server could lock the vehicle first and unlock it afterwards.
     */
    const undoIfLeft = (undoRequest: UnknownAction, actions: UnknownAction[], isPrecaution = false) =>
      getIsLate() ? [markAsBackgroundRequest(undoRequest, clearSafetyCheckState, {isPrecaution})] : actions;

    const unlock$ = defer(() => rentalOrderCharger.safetyCheckUnlockVehicle(payload)).pipe(
      map(response => undoIfLeft(lockRequest, [unlockForSafetyCheckAsyncAction.success(response)])),
    );
    const start$ = defer(() => rentalOrderCharger.safetyCheckStart(payload)).pipe(
      map(() =>
        undoIfLeft(cancelRequest, [
          success(),
          loadVehicleIssuesToReportAsyncAction.request({
            ...payload,
            report_context: IssueReportContext.VEHICLE_COLLECTION,
          }),
        ]),
      ),
      // If the response was lost, the server may have started the check.
      catchError((error: Error) =>
        of(
          isResponseLost(error)
            ? undoIfLeft(cancelRequest, [failure(error)], true)
            : undoIfLeft(lockRequest, [failure(error)]),
        ),
      ),
    );
    return concat(unlock$, start$).pipe(
      // Only `unlock$` can fail here. The check then isn't started.
      catchError((error: Error) =>
        // If the server rejected the request, the vehicle is still locked, so there is nothing to undo.
        getIsLate() && !isResponseLost(error) ? EMPTY : of(undoIfLeft(lockRequest, [failure(error)], true)),
      ),
      takeWhile(() => !getIsLate(), true),
      // If the worker has left and started another check of the same vehicle, undoing this one would interrupt it.
      takeUntil(
        action$.pipe(
          ofAction(request),
          filter(next => next.payload.vehicle_uuid === vehicle_uuid),
        ),
      ),
    );
  });
};

/**
 * Locks the vehicle when its safety check is completed or canceled. The lock request is sent at the same time as the
 * request for the safety check.
 */
const createLockVehicleOnActionEpic =
  (request: ActionCreator<{vehicle_uuid: string}>): AppEpic =>
  action$ =>
    action$.pipe(
      ofAction(request),
      map(action => {
        const lockRequest = lockVehicleAsyncAction.request({vehicle_uuid: action.payload.vehicle_uuid});
        return isLateResponseAction(action) ? markAsBackgroundRequest(lockRequest, clearSafetyCheckState) : lockRequest;
      }),
    );

const completeSafetyCheckEpic = createRequestEpic(
  lockAndCompleteSafetyCheckAsyncAction,
  async (payload, {serverApi}, _state, lost) => {
    await serverApi.rentalOrderCharger.safetyCheckCompleteV2(payload).catch(ignoreIfAlreadyProcessed(payload, lost));
  },
  // With `to_collect`, the server also collects the vehicle, so dispatch the same action as after a normal collection.
  // This also happens if the worker has already left the screen.
  {andThen: ({to_collect, vehicle_uuid}) => (to_collect ? [collectVehicleAsyncAction.success(vehicle_uuid)] : [])},
);

const cancelSafetyCheckEpic = createRequestEpic(lockAndCancelSafetyCheckAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOrderCharger.safetyCheckCancel(payload);
});

export const safetyCheckEpic = combineEpics(
  unlockForSafetyCheckEpic,
  lockVehicleEpic,
  unlockAndStartSafetyCheckEpic,
  createLockVehicleOnActionEpic(lockAndCompleteSafetyCheckAsyncAction.request),
  completeSafetyCheckEpic,
  createLockVehicleOnActionEpic(lockAndCancelSafetyCheckAsyncAction.request),
  cancelSafetyCheckEpic,
);
