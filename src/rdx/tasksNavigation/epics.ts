import {combineEpics} from 'redux-observable';
import {
  delay,
  distinctUntilChanged,
  filter,
  ignoreElements,
  map,
  mergeMap,
  startWith,
  switchMap,
  take,
  tap,
  throttleTime,
} from 'rxjs';

import {navigateToCollectionMapScreen} from '../../app/navigation/navigateToCollectionMapScreen';
import {navigateToNavigationMapScreen} from '../../app/navigation/navigateToNavigationMapScreen';
import {navigationChange$} from '../../app/navigation/navigationRef';
import {navigationService} from '../../app/navigation/navigationService';
import {isResponseLost} from '../../http/isResponseLost';
import {createBatteryInventoryReportAsyncAction} from '../batteryInventory/reports/actions';
import {selectIsLatestPickup} from '../batteryInventory/reports/selectors';
import {ReportType} from '../batteryInventory/reports/types';
import {getTasksNavigationConfigurationAsyncAction} from '../charger/actions';
import {selectIsTasksNavigationEnabled, selectTasksNavigationConfig} from '../charger/selectors';
import {isHatchScreenOpen} from '../collection/swapBattery/isHatchScreenOpen';
import {createPollEpic} from '../helpers/createPollEpic';
import {createRefetchEpic} from '../helpers/createRefetchEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import type {RootState} from '../rootState';
import {
  clearActiveNavigationStateAction,
  clearEndNavigationStateAction,
  clearInitNavigationStartStateAction,
  clearStartNavigationStateAction,
  endActiveNavigationAction,
  endNavigationAsyncAction,
  getVehiclesAsyncAction,
  giveUpNavigationAction,
  initNavigationStartAction,
  navigationChangeActions,
  startNavigationAsyncAction,
  startPollingActiveNavigationVehiclesAction,
  stopPollingActiveNavigationVehiclesAction,
} from './actions';
import {isNoTasksError} from './isNoTasksError';
import {
  selectActiveNavigationId,
  selectAreNavigationTasksCompleted,
  selectInitNavigationState,
  selectIsActiveNavigationComplete,
  selectIsNavigationChangePending,
  selectIsNavigationEndRequestInProgress,
  selectIsNavigationGivenUp,
  selectIsNavigationStartRequestInProgress,
  selectRunningNavigationId,
} from './selectors';

const DEFAULT_NAVIGATION_POLLING_PERIOD_S = 10;
const LOST_END_RETRY_DELAY_MS = 30_000;
const REJECTED_POLL_CHECK_PERIOD_MS = 60_000;

const endActiveNavigationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(endActiveNavigationAction),
    mergeMap(() => {
      if (selectActiveNavigationId(state$.value) === null) {
        navigateToCollectionMapScreen();
        return [stopPollingActiveNavigationVehiclesAction()];
      }
      const navigation_id = selectRunningNavigationId(state$.value);
      // The navigation is already ending or has ended, so don't end it again. If the worker has requested another
      // navigation in the meantime, cancel that request.
      if (navigation_id === null) {
        // The end screen may have been closed by the screen for an open battery compartment.
        const isChanging =
          selectIsNavigationStartRequestInProgress(state$.value) ||
          selectIsNavigationEndRequestInProgress(state$.value);
        if (!isChanging) navigationService.navigate('TasksNavigationEndScreen');
        return [clearInitNavigationStartStateAction()];
      }
      return [
        stopPollingActiveNavigationVehiclesAction(),
        endNavigationAsyncAction.request({navigation_id}),
        clearInitNavigationStartStateAction(),
      ];
    }),
  );

const giveUpNavigationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(giveUpNavigationAction),
    filter(() => selectRunningNavigationId(state$.value) !== null),
    // The first action marks the navigation as given up, so that its end screen doesn't open.
    mergeMap(() => [clearEndNavigationStateAction(), endActiveNavigationAction()]),
  );

/**
 * Gives up the navigation when the worker returns its batteries, for example because they are overdue. Doesn't wait for
 * the response, because it can be lost, or arrive after the worker has started the next navigation.
 */
const giveUpNavigationOnBatteryReturnEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(createBatteryInventoryReportAsyncAction.request),
    filter(
      ({payload}) =>
        payload.reportType === ReportType.RETURN && selectIsLatestPickup(state$.value, payload.pickupReportId),
    ),
    map(() => giveUpNavigationAction()),
  );

function createStartNavigationActions(state: RootState) {
  const {tasksNumber, cityAreaId} = selectInitNavigationState(state);
  if (!tasksNumber) return [];
  return [
    startNavigationAsyncAction.request({
      tasks_to_complete: tasksNumber,
      ...(cityAreaId != null && {charger_responsibility_area_id: cityAreaId}),
    }),
  ];
}

const initNavigationStartEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(initNavigationStartAction),
    mergeMap(() => {
      const state = state$.value;
      // The backend allows only one navigation at a time, so don't start another one while a navigation is starting or
      // ending. If one is ending, the new one starts right after that.
      if (selectIsNavigationStartRequestInProgress(state) || selectIsNavigationEndRequestInProgress(state)) {
        navigateToNavigationMapScreen();
        return [];
      }
      const navigation_id = selectRunningNavigationId(state);
      if (navigation_id !== null) {
        navigateToNavigationMapScreen();
        // If all tasks are completed, start another navigation right after ending this one.
        return selectAreNavigationTasksCompleted(state)
          ? [stopPollingActiveNavigationVehiclesAction(), endNavigationAsyncAction.request({navigation_id})]
          : [startPollingActiveNavigationVehiclesAction()];
      }
      return createStartNavigationActions(state);
    }),
  );

const startNavigationEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(startNavigationAsyncAction.request),
    filter(() => !isHatchScreenOpen()),
    tap(navigateToNavigationMapScreen),
    ignoreElements(),
  );

const startPollingActiveNavigationVehiclesEpic = createPollEpic(getVehiclesAsyncAction, {
  start: [startPollingActiveNavigationVehiclesAction],
  stop: navigationChangeActions,
  periodMs: (_start, state) => {
    const seconds = selectTasksNavigationConfig(state)?.client_navigation_polling_interval_seconds ?? 0;
    return (seconds > 0 ? seconds : DEFAULT_NAVIGATION_POLLING_PERIOD_S) * 1000;
  },
  payload: (_start, state) => {
    const navigation_id = selectRunningNavigationId(state);
    return selectIsTasksNavigationEnabled(state) && navigation_id !== null ? {navigation_id} : null;
  },
});

/**
 * After a failed request, the backend may still have started or ended the navigation. Reload the configuration to find
 * out.
 */
const reload = () => [getTasksNavigationConfigurationAsyncAction.request()];

const startNavigationRequestEpic = createRequestEpic(
  startNavigationAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOpsNavigation.chargerNavigationStart(payload),
  {
    andThen: (_payload, state) => [
      selectIsNavigationGivenUp(state) ? endActiveNavigationAction() : startPollingActiveNavigationVehiclesAction(),
    ],
    reload,
  },
);

const getNavigationVehiclesEpic = createRequestEpic(getVehiclesAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOpsNavigation.chargerNavigationGetRevealedVehicles(payload),
);

const endNavigationRequestEpic = createRequestEpic(
  endNavigationAsyncAction,
  async (payload, {serverApi}) => void (await serverApi.rentalOpsNavigation.chargerNavigationEnd(payload)),
  {reload},
);

const handleNavigationEndEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(endNavigationAsyncAction.success),
    mergeMap(() => {
      // The worker has already moved on, so don't show the end screen.
      if (selectIsNavigationGivenUp(state$.value)) return [clearActiveNavigationStateAction()];
      const starts = createStartNavigationActions(state$.value);
      if (starts.length) return [clearActiveNavigationStateAction(), ...starts];
      navigationService.navigate('TasksNavigationEndScreen');
      return [];
    }),
  );

/**
 * Hides errors about a navigation that the worker has already ended. If it's still running, the next configuration
 * response reports it, and the app ends it then. After a failed start, loads the configuration at once, because a running
 * navigation would prevent the next one from starting.
 */
const clearGivenUpNavigationErrorEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startNavigationAsyncAction.failure, endNavigationAsyncAction.failure),
    filter(() => selectIsNavigationGivenUp(state$.value)),
    mergeMap(failure =>
      startNavigationAsyncAction.failure.match(failure)
        ? [clearStartNavigationStateAction(), ...reload()]
        : [clearEndNavigationStateAction()],
    ),
  );

/**
 * If the response to ending a navigation was lost and the worker has moved on, reloads the configuration after a while.
 * If the navigation is still running, the app then ends it again, because it would prevent the next one from starting.
 */
const retryLostNavigationEndEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(endNavigationAsyncAction.failure),
    filter(({payload}) => isResponseLost(payload)),
    delay(LOST_END_RETRY_DELAY_MS),
    filter(() => selectIsNavigationGivenUp(state$.value)),
    mergeMap(reload),
  );

/**
 * Reloads the configuration if a navigation starts or ends while it's loading. Otherwise, the outdated response would
 * discard the new navigation or bring back the old one.
 */
const refetchNavigationConfigurationEpic = createRefetchEpic(getTasksNavigationConfigurationAsyncAction, [
  startNavigationAsyncAction.success,
  endNavigationAsyncAction.success,
]);

/**
 * False while other screens are open, because opening the map would close them and discard the contents of a form or
 * scanner.
 */
const canOpenNavigationMap = () =>
  navigationService.isAtFirstScreen() || navigationService.isRouteInStack('NavigationMapScreen');

/**
 * Reopens a navigation that is still running, and leaves the map of one that has ended on the server or on another
 * phone. If the worker is busy on another screen when the response arrives, waits until they have left it.
 */
const restoreNavigationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getTasksNavigationConfigurationAsyncAction.success),
    switchMap(() =>
      navigationChange$.pipe(
        startWith(null),
        filter(() => selectIsNavigationGivenUp(state$.value) || canOpenNavigationMap()),
        take(1),
      ),
    ),
    mergeMap(() => {
      if (selectRunningNavigationId(state$.value) === null) {
        const isMapFocused = navigationService.isRouteInStack('NavigationMapScreen');
        if (isMapFocused && !selectIsNavigationChangePending(state$.value)) navigateToCollectionMapScreen();
        return [];
      }
      if (selectIsNavigationGivenUp(state$.value)) return [endActiveNavigationAction()];
      navigateToNavigationMapScreen();
      return [startPollingActiveNavigationVehiclesAction()];
    }),
  );

/**
 * Reloads the configuration if the server rejects a poll, because the navigation may have ended on the server or on
 * another phone. If the server has another reason, the reload restarts polling, and the next poll fails immediately.
 * Without a limit, these requests would follow each other without a pause.
 */
const checkRejectedPollEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(getVehiclesAsyncAction.failure),
    filter(
      ({payload: error}) =>
        !isResponseLost(error) &&
        !isNoTasksError(error) &&
        // On other screens, the reload could make the worker return to the map.
        navigationService.isRouteInStack('NavigationMapScreen'),
    ),
    throttleTime(REJECTED_POLL_CHECK_PERIOD_MS),
    mergeMap(reload),
  );

/**
 * Returns to the running navigation when the worker comes back from another feature, for example after they have filed a
 * battery report. Otherwise, they would have to find the next vehicle themselves.
 */
const returnToNavigationEpic: AppEpic = (_action$, state$) =>
  navigationChange$.pipe(
    map(() => navigationService.getOpenRouteNames().includes('CollectionStack')),
    distinctUntilChanged(),
    filter(
      isOpen =>
        isOpen &&
        selectIsTasksNavigationEnabled(state$.value) &&
        selectRunningNavigationId(state$.value) !== null &&
        !selectIsNavigationGivenUp(state$.value),
    ),
    tap(navigateToNavigationMapScreen),
    ignoreElements(),
  );

const completeNavigationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getVehiclesAsyncAction.success),
    // Don't end the navigation while the worker still has to close a battery compartment. A later response will end it.
    filter(() => selectIsActiveNavigationComplete(state$.value) && !isHatchScreenOpen()),
    map(() => endActiveNavigationAction()),
  );

export const tasksNavigationEpic = combineEpics(
  endActiveNavigationEpic,
  giveUpNavigationEpic,
  giveUpNavigationOnBatteryReturnEpic,
  initNavigationStartEpic,
  startNavigationEpic,
  startPollingActiveNavigationVehiclesEpic,
  startNavigationRequestEpic,
  getNavigationVehiclesEpic,
  endNavigationRequestEpic,
  handleNavigationEndEpic,
  clearGivenUpNavigationErrorEpic,
  retryLostNavigationEndEpic,
  refetchNavigationConfigurationEpic,
  restoreNavigationEpic,
  checkRejectedPollEpic,
  returnToNavigationEpic,
  completeNavigationEpic,
);
