import {combineEpics} from 'redux-observable';
import {mergeMap} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {setActiveCityAction} from '../activeCity/actions';
import {watchAppStateStartAction} from '../appState/actions';
import {createPollEpic} from '../helpers/createPollEpic';
import {createRetryEpic} from '../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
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

const cityAreaGetListRestartPollingEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(
      watchAppStateStartAction,
      nextPositionBySensorSignificantlyChangedAction,
      setActiveCityAction,
      setCityAreasFilters,
    ),
    mergeMap(() => [pollCityAreaStopAction(), pollCityAreaStartAction()]),
  );

export const cityAreaEpic = combineEpics(
  cityAreaGetListEpic,
  // Retry failed requests, because the next poll is half an hour away.
  createRetryEpic(cityAreaGetListAsyncActions),
  pollCityAreaGetListEpic,
  cityAreaGetListRestartPollingEpic,
);
