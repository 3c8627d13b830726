import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {filter, mergeMap} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {setActiveCityAction} from '../activeCity/actions';
import {getSelectedActiveCity} from '../activeCity/selectors';
import {watchAppStateStartAction} from '../appState/actions';
import {createPollEpic} from '../helpers/createPollEpic';
import {createRetryEpic} from '../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import type {RootState} from '../rootState';
import {
  cityAreaGetListAsyncActions,
  pollCityAreaStartAction,
  pollCityAreaStopAction,
  setCityAreasFilters,
} from './actions';
import {selectCityAreasFilters} from './selectors';

const cityAreaGetListEpic = createRequestEpic(cityAreaGetListAsyncActions, (payload, {serverApi}, state) =>
  // All maps share this list, so requests without filters must use the filters that the worker has set.
  serverApi.rentalCityArea.chargerCityAreaGetListV2({filters: payload?.filters ?? selectCityAreasFilters(state)}),
);

const pollCityAreaGetListEpic = createPollEpic(cityAreaGetListAsyncActions, {
  start: [pollCityAreaStartAction],
  stop: [pollCityAreaStopAction],
  periodMs: () => appConfig.cityAreasPollingInterval,
  payload: (_start, state) => ({filters: selectCityAreasFilters(state)}),
});

const {authenticateAsync} = CredentialsAuthActions;

function shouldReloadAreas(action: UnknownAction, state: RootState): boolean {
  const isCitySelected = Boolean(getSelectedActiveCity(state));
  // If a city is selected, the areas don't depend on the position.
  if (firstSensorPositionAction.match(action)) return !isCitySelected;
  // If no city is selected, `setActiveCityAction` follows as soon as the profile has loaded.
  if (authenticateAsync.success.match(action)) return isCitySelected;
  return true;
}

const cityAreaGetListRestartPollingEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(
      watchAppStateStartAction,
      authenticateAsync.success,
      firstSensorPositionAction,
      nextPositionBySensorSignificantlyChangedAction,
      setActiveCityAction,
      setCityAreasFilters,
    ),
    filter(action => shouldReloadAreas(action, state$.value)),
    mergeMap(() => [pollCityAreaStopAction(), pollCityAreaStartAction()]),
  );

export const cityAreaEpic = combineEpics(
  cityAreaGetListEpic,
  // Retry failed requests, because the next poll is half an hour away.
  createRetryEpic(cityAreaGetListAsyncActions),
  pollCityAreaGetListEpic,
  cityAreaGetListRestartPollingEpic,
);
