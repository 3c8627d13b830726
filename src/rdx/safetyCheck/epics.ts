import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, concat, defer, EMPTY, finalize, map, mergeMap, of, switchMap, takeWhile} from 'rxjs';

import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {isResponseLost} from '../../http/isResponseLost';
import {preventReload} from '../../utils/preventReload';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import type {ActionCreator} from '../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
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
    andThen: (_response, {vehicle_uuid}, _state, isLate) =>
      isLate
        ? [getVehicleDetailsAction({vehicleHandle: makeVehicleHandleForUuid(vehicle_uuid), inBackground: true})]
        : [],
  },
);

const unlockAndStartSafetyCheckEpic: AppEpic = (action$, state$, {serverApi}) => {
  const {request, success, failure} = unlockAndStartSafetyCheckAsyncAction;
  const {rentalOrderCharger} = serverApi;
  const hasLeft = () => !state$.value.safetyCheck.start.isRequesting;
  /**
   * Returns `actions`, or `undoRequest` if the worker has left while the response was pending. Sending `undoRequest`
   * earlier wouldn't be safe: the server could lock the vehicle first and unlock it afterwards.
   */
  const undoIfLeft = (undoRequest: UnknownAction, actions: UnknownAction[]) =>
    hasLeft() ? [markAsBackgroundRequest(undoRequest, clearSafetyCheckState)] : actions;
  const start = (payload: {vehicle_uuid: string}) =>
    defer(() => rentalOrderCharger.safetyCheckStart(payload)).pipe(
      map(() =>
        undoIfLeft(lockAndCancelSafetyCheckAsyncAction.request(payload), [
          success(),
          loadVehicleIssuesToReportAsyncAction.request({
            ...payload,
            report_context: IssueReportContext.VEHICLE_COLLECTION,
          }),
        ]),
      ),
    );
  return action$.pipe(
    ofAction(request),
    switchMap(({payload: {vehicle_uuid}}) => {
      const lockRequest = lockVehicleAsyncAction.request({vehicle_uuid});
      const allowReload = preventReload();
      return defer(() => rentalOrderCharger.safetyCheckUnlockVehicle({vehicle_uuid})).pipe(
        catchError((error: Error) => {
          // If the server rejected the request, the vehicle is still locked, so there is nothing to undo.
          if (hasLeft() && !isResponseLost(error)) return EMPTY;
          throw error;
        }),
        mergeMap(response =>
          concat(
            of(undoIfLeft(lockRequest, [unlockForSafetyCheckAsyncAction.success(response)])),
            start({vehicle_uuid}),
          ),
        ),
        catchError((error: Error) => of(undoIfLeft(lockRequest, [failure(error)]))),
        takeWhile(() => !hasLeft(), true),
        finalize(allowReload),
      );
    }),
    mergeMap(actions => actions),
  );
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
  async (payload, {serverApi}) => void (await serverApi.rentalOrderCharger.safetyCheckCompleteV2(payload)),
  // With `to_collect`, the server also collects the vehicle, so dispatch the same action as after a normal collection.
  // This also happens if the worker has already left the screen.
  {andThen: (_, {to_collect, vehicle_uuid}) => (to_collect ? [collectVehicleAsyncAction.success(vehicle_uuid)] : [])},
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
