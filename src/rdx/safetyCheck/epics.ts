import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {
  catchError,
  concat,
  defer,
  filter,
  map,
  mergeMap,
  type Observable,
  of,
  startWith,
  switchMap,
  takeUntil,
  withLatestFrom,
} from 'rxjs';

import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import type {ActionCreator} from '../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {loadVehicleIssuesToReportAsyncAction} from '../reportIssues/actions';
import {tellVehicleFailureAction} from '../vehicle/actions';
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

/** Whether the worker has left the check since the subscription. */
const watchLeaving = (action$: Observable<UnknownAction>) =>
  action$.pipe(
    ofAction(clearSafetyCheckState),
    map(() => true),
    startWith(false),
  );

const lockVehicleEpic: AppEpic = (action$, _state$, {serverApi}) => {
  const {request, success, failure} = lockVehicleAsyncAction;
  return action$.pipe(
    ofAction(request),
    mergeMap(({payload}) => {
      const vehicleUuid = payload.vehicle_uuid;
      const isRepeated$ = action$.pipe(
        ofAction(request),
        filter(next => next.payload.vehicle_uuid === vehicleUuid),
      );
      return defer(() => serverApi.rentalOrderCharger.safetyCheckLockVehicle(payload)).pipe(
        map((): UnknownAction => success()),
        catchError((error: Error) => of(failure(error))),
        withLatestFrom(watchLeaving(action$)),
        mergeMap(([outcome, hasLeft]): UnknownAction[] => {
          if (!hasLeft) return [outcome];
          // The vehicle stays open in the street, so the worker hears of it on any screen.
          return failure.match(outcome)
            ? [tellVehicleFailureAction({vehicleUuid, titleIntlId: $tk.actions.lock, error: outcome.payload})]
            : [];
        }),
        takeUntil(isRepeated$),
      );
    }),
  );
};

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
        mergeMap(answer =>
          concat(of<UnknownAction[]>([unlockForSafetyCheckAsyncAction.success(answer)]), start({vehicle_uuid})),
        ),
        catchError((error: Error) => of<UnknownAction[]>([failure(error)])),
        takeUntil(action$.pipe(ofAction(clearSafetyCheckState))),
      ),
    ),
    mergeMap(actions => actions),
  );
};

/** Locks the vehicle beside the end of its check; neither waits for the other. */
const lockBeside =
  (request: ActionCreator<{vehicle_uuid: string}>): AppEpic =>
  action$ =>
    action$.pipe(
      ofAction(request),
      map(({payload: {vehicle_uuid}}) => lockVehicleAsyncAction.request({vehicle_uuid})),
    );

const completeSafetyCheckEpic: AppEpic = (action$, _state$, {serverApi}) => {
  const {request, success, failure} = lockAndCompleteSafetyCheckAsyncAction;
  return action$.pipe(
    ofAction(request),
    mergeMap(({payload}) =>
      defer(() => serverApi.rentalOrderCharger.safetyCheckCompleteV2(payload)).pipe(
        map(() => ({
          outcome: success() as UnknownAction,
          followers: payload.to_collect ? [collectVehicleAsyncAction.success(payload.vehicle_uuid)] : [],
        })),
        catchError((error: Error) => of({outcome: failure(error) as UnknownAction, followers: []})),
        withLatestFrom(watchLeaving(action$)),
        // The vehicle was collected, whether the worker has waited for it or not.
        map(([{outcome, followers}, hasLeft]) => (hasLeft ? followers : [outcome, ...followers])),
      ),
    ),
    mergeMap(actions => actions),
  );
};

const cancelSafetyCheckEpic = createRequestEpic(lockAndCancelSafetyCheckAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOrderCharger.safetyCheckCancel(payload);
});

export const safetyCheckEpic = combineEpics(
  unlockForSafetyCheckEpic,
  lockVehicleEpic,
  unlockAndStartSafetyCheckEpic,
  lockBeside(lockAndCompleteSafetyCheckAsyncAction.request),
  completeSafetyCheckEpic,
  lockBeside(lockAndCancelSafetyCheckAsyncAction.request),
  cancelSafetyCheckEpic,
);
