import {combineEpics} from 'redux-observable';

import type {ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {SessionActions} from '../../session/SessionActions';
import {setActiveCityAction} from '../activeCity/actions';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {getAreasWithSchedulesAsyncAction, stopPollingAreasWithSchedulesAction} from '../responsibilityAreas/actions';
import {responsibilityAreasEpic} from '../responsibilityAreas/epics';
import {responsibilityAreasReducer} from '../responsibilityAreas/reducer';
import {resetOnWorkerChange, restartOnWorkerChange} from '../store/resetOnWorkerChange';
import {areasStatisticsClosedAction, getAreasStatisticsActionAsync} from './actions';
import {areasStatisticsEpics} from './epics';
import {areasStatisticsReducer} from './reducer';

const {request, success} = getAreasStatisticsActionAsync;
const response = {
  vehicles_counts: [{area_name: 'Centre', excess_vehicle_count: 1, total_vehicle_count: 12, allowed_vehicle_count: 11}],
};
const logout = SessionActions.logoutAsync.success();

const {reduce} = resetOnWorkerChange({reduce: areasStatisticsReducer});

it("does not show one worker's statistics to the next, even if a response arrives after the logout", () => {
  const loaded = reduce(undefined, success(response));
  expect(loaded.statistics).toEqual(response.vehicles_counts);
  expect(reduce(loaded, logout).statistics).toEqual([]);

  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    const serverApi = {
      rentalOrderCharger: {vehicleGetCountsByStatisticalAreas: () => cold('--(a|)', {a: response})},
    };
    const actions = {a: request(), x: logout};
    expectObservable(run(restartOnWorkerChange([areasStatisticsEpics]), hot('a---ax', actions), {}, {serverApi})).toBe(
      '--s',
      {
        s: success(response),
      },
    );
  });
});

it('ignores a response that arrives after the worker has left the screen, because it may belong to another city', () => {
  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    const respond = () => cold('9ms (a|)', {a: response});
    const serverApi = {
      rentalOrderCharger: {
        vehicleGetCountsByStatisticalAreas: respond,
        chargerResponsibilityAreaGetList: respond,
      },
    };
    const actions = {
      a: request(),
      b: getAreasWithSchedulesAsyncAction.request(),
      x: areasStatisticsClosedAction(),
      y: stopPollingAreasWithSchedulesAction(),
    };
    const epic = combineEpics(areasStatisticsEpics, responsibilityAreasEpic);
    expectObservable(run(epic, hot('(ab)(xy)', actions), {}, {serverApi})).toBe('-');
  });
});

it("removes the previous city's list when the worker selects another city", () => {
  const areas = responsibilityAreasReducer(
    undefined,
    getAreasWithSchedulesAsyncAction.success({area_list: [{id: 1} as ResponsibilityArea]}),
  );
  const statistics = areasStatisticsReducer(undefined, success(response));
  const selectCity = (city: number | null) => {
    const action = setActiveCityAction(city);
    return [
      responsibilityAreasReducer(areas, action).areas.data,
      areasStatisticsReducer(statistics, action).statistics,
    ];
  };
  expect(selectCity(12)).toEqual([[], []]);
  expect(selectCity(0)).toEqual([[], []]);
  // The app resets the selection by itself whenever the profile has loaded and no city was selected.
  expect(selectCity(null)).toEqual([[{id: 1}], response.vehicles_counts]);
});
