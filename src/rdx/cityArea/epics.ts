import {combineEpics} from 'redux-observable';
import {filter, map, mergeMap, switchMap, takeUntil, timer} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {setActiveCityAction} from '../activeCity/actions';
import {watchAppStateStartAction} from '../appState/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import {
  cityAreaGetListAsyncActions,
  pollCityAreaStartAction,
  pollCityAreaStopAction,
  setCityAreasFilters,
} from './actions';
import {selectCityAreasFilters} from './selectors';

const cityAreaGetListEpic = createRequestEpic(cityAreaGetListAsyncActions, (payload, {serverApi}) =>
  serverApi.rentalCityArea.chargerCityAreaGetListV2(payload ?? {}),
);

const pollCityAreaGetListEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(pollCityAreaStartAction),
    switchMap(() => {
      const filters = selectCityAreasFilters(state$.value);
      return timer(0, appConfig.cityAreasPollingInterval).pipe(
        map(() => cityAreaGetListAsyncActions.request({filters})),
        takeUntil(action$.pipe(ofAction(pollCityAreaStopAction))),
      );
    }),
  );

const restartTriggers = [
  watchAppStateStartAction,
  nextPositionBySensorSignificantlyChangedAction,
  setActiveCityAction,
  setCityAreasFilters,
];

const cityAreaGetListRestartPollingEpic: AppEpic = action$ =>
  action$.pipe(
    filter(action => restartTriggers.some(({match}) => match(action))),
    mergeMap(() => [pollCityAreaStopAction(), pollCityAreaStartAction()]),
  );

export const cityAreaEpic = combineEpics(
  cityAreaGetListEpic,
  pollCityAreaGetListEpic,
  cityAreaGetListRestartPollingEpic,
);
