import {combineEpics} from 'redux-observable';
import {map, mergeMap, throttleTime} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {appStateChangedAction} from '../../appState/actions';
import {createPollEpic} from '../../helpers/createPollEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {getCollectableVehiclesListAsyncAction} from '../actions';
import {
  changeFiltersRangeAction,
  changeFiltersValueAction,
  loadFiltersAsyncActions,
  resetFiltersStateAction,
  startPollingFiltersAction,
  stopPollingFiltersAction,
  toggleFiltersPanelAction,
} from './actions';
import {selectFiltersValues, selectIsFiltersPanelOpen} from './selectors';

const FILTER_CHANGE_RELOAD_THROTTLE_MS = 1000;

const loadFiltersEpic = createRequestEpic(loadFiltersAsyncActions, (_payload, {serverApi}, state) =>
  serverApi.rentalOpsSearch.chargerGetVehiclesFilters({filter_values: selectFiltersValues(state)}),
);

const startPollingFiltersEpic = createPollEpic(loadFiltersAsyncActions, {
  start: [startPollingFiltersAction],
  stop: [stopPollingFiltersAction],
  periodMs: () => appConfig.filtersPollingInterval,
});

const pausePollingFiltersEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(appStateChangedAction),
    mergeMap(({payload}) => {
      if (payload !== 'active') return [stopPollingFiltersAction()];
      return selectIsFiltersPanelOpen(state$.value) ? [startPollingFiltersAction()] : [];
    }),
  );

const changeFiltersEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(changeFiltersValueAction, changeFiltersRangeAction, resetFiltersStateAction),
    // Reload immediately after the first change. During a series of changes, limit the number of reloads, but always
    // reload after the last change.
    throttleTime(FILTER_CHANGE_RELOAD_THROTTLE_MS, undefined, {leading: true, trailing: true}),
    mergeMap(() => [loadFiltersAsyncActions.request(), getCollectableVehiclesListAsyncAction.request()]),
  );

const toggleFiltersPanelEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(toggleFiltersPanelAction),
    map(({payload: isOpen}) => (isOpen ? startPollingFiltersAction() : stopPollingFiltersAction())),
  );

export const filtersEpic = combineEpics(
  startPollingFiltersEpic,
  pausePollingFiltersEpic,
  loadFiltersEpic,
  changeFiltersEpic,
  toggleFiltersPanelEpic,
);
