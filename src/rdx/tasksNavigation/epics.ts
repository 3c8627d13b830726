import {combineEpics} from 'redux-observable';
import {filter, ignoreElements, map, mergeMap, tap} from 'rxjs';

import {navigateToCollectionMapScreen} from '../../app/navigation/navigateToCollectionMapScreen';
import {navigateToNavigationMapScreen} from '../../app/navigation/navigateToNavigationMapScreen';
import {navigationService} from '../../app/navigation/navigationService';
import {getTasksNavigationConfigurationAsyncAction} from '../charger/actions';
import {selectIsTasksNavigationEnabled, selectTasksNavigationConfig} from '../charger/selectors';
import {createPollEpic} from '../helpers/createPollEpic';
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
  initNavigationStartAction,
  navigationChangeActions,
  startNavigationAsyncAction,
  startPollingActiveNavigationVehiclesAction,
  stopPollingActiveNavigationVehiclesAction,
} from './actions';
import {
  selectActiveNavigationId,
  selectInitNavigationState,
  selectIsActiveNavigationComplete,
  selectIsActiveNavigationEnded,
  selectIsNavigationEndRequestInProgress,
  selectIsNavigationGivenUp,
  selectIsNavigationStartRequestInProgress,
} from './selectors';

const DEFAULT_PERIOD_S = 10;

const getRunningNavigationId = (state: RootState) =>
  selectIsActiveNavigationEnded(state) ? null : selectActiveNavigationId(state);

/** Nobody leaves the hatch screen before the hatch is closed. */
const isAtOpenHatch = () => navigationService.isCurrentStack('VehicleBatteryHatchOpenStack');

const endActiveNavigationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(endActiveNavigationAction),
    filter(() => !selectIsNavigationEndRequestInProgress(state$.value) && !selectIsActiveNavigationEnded(state$.value)),
    mergeMap(() => {
      const navigation_id = selectActiveNavigationId(state$.value);
      if (navigation_id === null) {
        navigateToCollectionMapScreen();
        return [stopPollingActiveNavigationVehiclesAction()];
      }
      return [
        stopPollingActiveNavigationVehiclesAction(),
        endNavigationAsyncAction.request({navigation_id}),
        clearInitNavigationStartStateAction(),
      ];
    }),
  );

const initNavigationStartEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(initNavigationStartAction),
    mergeMap(() => {
      if (selectIsNavigationStartRequestInProgress(state$.value)) {
        // The worker may have left it meanwhile.
        navigateToNavigationMapScreen();
        return [];
      }
      if (getRunningNavigationId(state$.value) !== null) {
        navigateToNavigationMapScreen();
        return [startPollingActiveNavigationVehiclesAction()];
      }
      const {tasksNumber, cityAreaId} = selectInitNavigationState(state$.value);
      if (!tasksNumber) return [];
      return [
        startNavigationAsyncAction.request({
          tasks_to_complete: tasksNumber,
          ...(cityAreaId != null && {charger_responsibility_area_id: cityAreaId}),
        }),
      ];
    }),
  );

const startNavigationEpic: AppEpic = action$ =>
  action$.pipe(ofAction(startNavigationAsyncAction.request), tap(navigateToNavigationMapScreen), ignoreElements());

const startPollingActiveNavigationVehiclesEpic = createPollEpic(getVehiclesAsyncAction, {
  start: [startPollingActiveNavigationVehiclesAction],
  stop: navigationChangeActions,
  period: (_start, state) => {
    const seconds = selectTasksNavigationConfig(state)?.client_navigation_polling_interval_seconds ?? 0;
    return (seconds > 0 ? seconds : DEFAULT_PERIOD_S) * 1000;
  },
  payload: (_start, state) => {
    const navigation_id = getRunningNavigationId(state);
    return selectIsTasksNavigationEnabled(state) && navigation_id !== null ? {navigation_id} : null;
  },
});

/** The backend may have started or ended it though the worker is told that it failed. */
const reload = () => [getTasksNavigationConfigurationAsyncAction.request()];

const startNavigationRequestEpic = createRequestEpic(
  startNavigationAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOpsNavigation.chargerNavigationStart(payload),
  {
    andThen: (_answer, _payload, state) => [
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

const showEndEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(endNavigationAsyncAction.success),
    mergeMap(() => {
      // The worker does something else by now.
      if (selectIsNavigationGivenUp(state$.value)) return [clearActiveNavigationStateAction()];
      navigationService.navigate('TasksNavigationEndScreen');
      return [];
    }),
  );

/** If it runs all the same, the next configuration names it, and it is ended then. */
const forgetFailureOfGivenUpEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(startNavigationAsyncAction.failure, endNavigationAsyncAction.failure),
    filter(() => selectIsNavigationGivenUp(state$.value)),
    map(failure =>
      startNavigationAsyncAction.failure.match(failure)
        ? clearStartNavigationStateAction()
        : clearEndNavigationStateAction(),
    ),
  );

const restoreNavigationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getTasksNavigationConfigurationAsyncAction.success),
    filter(() => getRunningNavigationId(state$.value) !== null),
    map(() => {
      if (selectIsNavigationGivenUp(state$.value)) return endActiveNavigationAction();
      if (!isAtOpenHatch()) navigateToNavigationMapScreen();
      return startPollingActiveNavigationVehiclesAction();
    }),
  );

const completeNavigationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getVehiclesAsyncAction.success),
    // At an open hatch a later answer ends it.
    filter(() => selectIsActiveNavigationComplete(state$.value) && !isAtOpenHatch()),
    map(() => endActiveNavigationAction()),
  );

export const tasksNavigationEpic = combineEpics(
  endActiveNavigationEpic,
  initNavigationStartEpic,
  startNavigationEpic,
  startPollingActiveNavigationVehiclesEpic,
  startNavigationRequestEpic,
  getNavigationVehiclesEpic,
  endNavigationRequestEpic,
  showEndEpic,
  forgetFailureOfGivenUpEpic,
  restoreNavigationEpic,
  completeNavigationEpic,
);
