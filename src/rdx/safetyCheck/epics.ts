import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, concat, defer, map, mergeMap, type Observable, of, switchMap, takeUntil} from 'rxjs';

import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import type {ActionCreator} from '../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {loadVehicleIssuesToReportAsyncAction} from '../reportIssues/actions';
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
  {key: ({vehicle_uuid}) => vehicle_uuid},
);

const unlockAndStartSafetyCheckEpic: AppEpic = (action$, _state$, {serverApi}) => {
  const {request, success, failure} = unlockAndStartSafetyCheckAsyncAction;
  const {rentalOrderCharger} = serverApi;
  const start = (payload: {vehicle_uuid: string}): Observable<UnknownAction[]> =>
    defer(() => rentalOrderCharger.safetyCheckStart(payload)).pipe(
      map(() => [
        success(),
        loadVehicleIssuesToReportAsyncAction.request({
          ...payload,
          report_context: IssueReportContext.VEHICLE_COLLECTION,
        }),
      ]),
    );
  return action$.pipe(
    ofAction(request),
    switchMap(({payload: {vehicle_uuid}}) =>
      defer(() => rentalOrderCharger.safetyCheckUnlockVehicle({vehicle_uuid})).pipe(
        mergeMap(response =>
          concat(of<UnknownAction[]>([unlockForSafetyCheckAsyncAction.success(response)]), start({vehicle_uuid})),
        ),
        catchError((error: Error) => of<UnknownAction[]>([failure(error)])),
        takeUntil(action$.pipe(ofAction(clearSafetyCheckState))),
      ),
    ),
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
      map(({payload: {vehicle_uuid}}) => lockVehicleAsyncAction.request({vehicle_uuid})),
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
