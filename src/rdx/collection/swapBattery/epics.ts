import isEqual from 'fast-deep-equal';
import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {
  catchError,
  defer,
  EMPTY,
  filter,
  interval,
  map,
  mergeMap,
  type Observable,
  of,
  startWith,
  switchMap,
  takeWhile,
  timer,
  withLatestFrom,
} from 'rxjs';

import {navigationService} from '../../../app/navigation/navigationService';
import {BatterySwapNotificationType} from '../../../gen/didodoVazaz/enums/BatterySwapNotificationType';
import type {BatteryCompartmentOpening} from '../../../gen/didodoVazaz/records/BatteryCompartmentOpening';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {SessionSelectors} from '../../../session/SessionSelectors';
import {appStateChangedAction} from '../../appState/actions';
import {isCurrentAppStateBackground, isCurrentAppStateInactive} from '../../appState/selectors';
import {watchWasPhoneLocked} from '../../appState/watchWasPhoneLocked';
import type {PayloadAction} from '../../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction, runLatestRequest} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {getVehicleDetailsAction, getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {selectVehicleDetailsByUuid} from '../../vehicle/details/selectors';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {
  failBatterySwapAsyncActions,
  openBatteryCompartmentAction,
  openBatteryCompartmentAsyncActions,
  triggerBatterySwapSessionCompletedAction,
} from './actions';
import {isHatchScreenOpen} from './isHatchScreenOpen';
import {
  selectIsLastOpenCompartmentAssumedOpen,
  selectIsLastOpenCompartmentExpired,
  selectIsOpenCompartmentStarted,
  selectLastOpenCompartmentShouldBlockScreen,
  selectLastOpenCompartmentShouldBlockScreenImmediately,
  selectLastOpenCompartmentVehicleUuid,
} from './selectors';

const WAIT_FOR_OPEN_CHECK_PERIOD_MS = 1000;
/** Checks sent after this delay are final: if the compartment is still closed, the app stops waiting for it. */
const FINAL_COMPARTMENT_CHECK_DELAY_MS = 4000;
const WAIT_FOR_CLOSE_CHECK_PERIOD_MS = 5000;

const refresh = (uuid: string) =>
  getVehicleDetailsAction({vehicleHandle: makeVehicleHandleForUuid(uuid), inBackground: true});

const openCompartmentRequestEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(openBatteryCompartmentAction),
    filter(() => !selectIsOpenCompartmentStarted(state$.value)),
    map(({payload}) => openBatteryCompartmentAsyncActions.request(payload)),
  );

function createCompartmentOpenedActions(response: BatteryCompartmentOpening, state: RootState): UnknownAction[] {
  const {type, title, text} = response.notification ?? {};
  const opened = openBatteryCompartmentAsyncActions.success({
    ...response,
    opened_by: SessionSelectors.selectUserId(state),
  });
  return type === BatterySwapNotificationType.BATTERY_RETURN_REPORT_NOTIFICATION && title && text
    ? [opened, triggerBatterySwapSessionCompletedAction({type, title, text})]
    : [opened];
}

const openCompartmentEpic: AppEpic = (action$, state$, {serverApi, crashReporter}) => {
  const {success, failure} = openBatteryCompartmentAsyncActions;
  /**
   * Emits true once a check that was sent after `FINAL_COMPARTMENT_CHECK_DELAY_MS` has completed, however long its
   * response takes. Until then, the compartment may still open.
   */
  const watchIsFinalCheckCompleted = (uuid: string): Observable<boolean> => {
    const finalCheckAt = Date.now() + FINAL_COMPARTMENT_CHECK_DELAY_MS;
    const isForVehicle = ({payload}: PayloadAction<{vehicleHandle: VehicleHandle}>) =>
      isEqual(payload.vehicleHandle, makeVehicleHandleForUuid(uuid));
    return action$.pipe(
      ofAction(getVehicleDetailsAsyncAction.request),
      filter(detailsRequest => isForVehicle(detailsRequest) && Date.now() >= finalCheckAt),
      switchMap(() =>
        action$.pipe(
          ofAction(getVehicleDetailsAsyncAction.success, getVehicleDetailsAsyncAction.failure),
          filter(isForVehicle),
        ),
      ),
      map(() => true),
      startWith(false),
    );
  };
  /**
   * Checks the vehicle every second until it reports an open compartment, or until a check that was sent after
   * `FINAL_COMPARTMENT_CHECK_DELAY_MS` has completed.
   */
  const waitUntilOpen = (uuid: string, response: BatteryCompartmentOpening): Observable<UnknownAction[]> =>
    timer(0, WAIT_FOR_OPEN_CHECK_PERIOD_MS).pipe(
      withLatestFrom(watchIsFinalCheckCompleted(uuid), watchWasPhoneLocked(state$)),
      map(([, isFinalCheckCompleted, wasPhoneLocked]) => {
        const details = selectVehicleDetailsByUuid(state$.value, uuid);
        if (details?.is_battery_compartment_open) return createCompartmentOpenedActions(response, state$.value);
        if (!isFinalCheckCompleted) return [refresh(uuid)];
        // The worker may have swapped the battery and closed the compartment while the phone was locked.
        if (wasPhoneLocked) return createCompartmentOpenedActions(response, state$.value);
        const error = new Error('Failed to open compartment');
        crashReporter.captureException(error, {key: 'vehicle_id', value: details?.vehicle_id});
        return [failure(error)];
      }),
      // Stop after the success or failure action, which is always the first one in its list.
      takeWhile(([first]) => !success.match(first) && !failure.match(first), true),
    );
  return runLatestRequest(openBatteryCompartmentAsyncActions, action$, state$, ({vehicle_uuid}) =>
    defer(() => serverApi.rentalOrderCharger.vehicleOpenBatteryCompartment({vehicle_uuid})).pipe(
      mergeMap(response =>
        response.should_block_screen && !response.should_block_screen_immediately
          ? waitUntilOpen(vehicle_uuid, response)
          : of(createCompartmentOpenedActions(response, state$.value)),
      ),
      catchError((error: Error) => of([failure(error)])),
    ),
  );
};

const failBatterySwapEpic = createRequestEpic(
  failBatterySwapAsyncActions,
  async ({vehicle_uuid}, {serverApi}) => {
    await serverApi.rentalOrderCharger.vehicleFailBatterySwap({vehicle_uuid});
  },
  {
    andThen: ({vehicle_uuid, shouldNavigateBack = true}, _state, {isLate}) => {
      // Don't go back if the worker has already left the screen or has reopened it for another vehicle.
      const isScreenOpen = !isLate && navigationService.getCurrentRoute() === 'VehicleTaskDetailsScreen';
      if (shouldNavigateBack && isScreenOpen) navigationService.goBack();
      // If the response is late, the worker may be waiting for another vehicle. `getVehicleDetailsAction` doesn't replace
      // that request.
      const reload = isLate ? getVehicleDetailsAction : getVehicleDetailsAsyncAction.request;
      return [reload({vehicleHandle: makeVehicleHandleForUuid(vehicle_uuid), inBackground: true})];
    },
    reload: ({vehicle_uuid}) => [refresh(vehicle_uuid)],
  },
);

/**
 * After each of these actions, check again whether an open battery compartment must block the screen, and restart the
 * polling timer.
 */
const blockingScreenTriggerActions = [
  appStateChangedAction,
  openBatteryCompartmentAsyncActions.success,
  getVehicleDetailsAsyncAction.success,
  getVehicleDetailsAsyncAction.failure,
];

const compartmentOpenBlockingScreenEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(...blockingScreenTriggerActions),
    // Also check when the epic starts. After logging in again, the worker may still be next to an open compartment.
    startWith(null),
    switchMap(() => {
      const state = state$.value;
      if (isCurrentAppStateBackground(state) || isCurrentAppStateInactive(state)) return EMPTY;
      const vehicleUuid = selectLastOpenCompartmentVehicleUuid(state);
      if (!vehicleUuid || !selectLastOpenCompartmentShouldBlockScreen(state)) return EMPTY;
      const isAssumedOpen = selectIsLastOpenCompartmentAssumedOpen(state, vehicleUuid);
      if (!isAssumedOpen && selectIsLastOpenCompartmentExpired(state)) return EMPTY;

      const isReportedOpen = Boolean(selectVehicleDetailsByUuid(state, vehicleUuid)?.is_battery_compartment_open);
      const mustBlockNow = isReportedOpen || selectLastOpenCompartmentShouldBlockScreenImmediately(state);
      if (mustBlockNow && !isHatchScreenOpen()) {
        navigationService.replace('VehicleBatteryHatchOpenStack', {vehicleUuid});
      }
      // Repeat the refresh, because it's skipped while another request is in flight.
      return interval(isAssumedOpen ? WAIT_FOR_OPEN_CHECK_PERIOD_MS : WAIT_FOR_CLOSE_CHECK_PERIOD_MS).pipe(
        map(() => refresh(vehicleUuid)),
      );
    }),
  );

export const swapBatteryEpic = combineEpics(
  openCompartmentRequestEpic,
  openCompartmentEpic,
  failBatterySwapEpic,
  compartmentOpenBlockingScreenEpic,
);
