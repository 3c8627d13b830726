import type {UnknownAction} from 'redux';

import type {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import type {CityArea} from '../../gen/didodoVazaz/records/CityArea';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {setActiveCityAction} from '../activeCity/actions';
import {watchAppStateStartAction} from '../appState/actions';
import {NetworkRequestState} from '../helpers/requestState';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {firstSensorPositionAction} from '../position/actions';
import type {RootState} from '../rootState';
import {
  cityAreaGetListAsyncActions,
  pollCityAreaStartAction,
  pollCityAreaStopAction,
  setCityAreasFilters,
} from './actions';
import {cityAreaEpic} from './epics';
import {cityAreaReducer} from './reducer';
import {getCityAreasCentroid, selectCityAreasByType, selectNumberOfActiveCityAreasFilters} from './selectors';

const area = (id: number, type: string, icon?: object) => ({id, type, icon}) as CityArea;
const createStateWithCityArea = (cityArea: object) => ({cityArea}) as unknown as RootState;

it('fetches the areas immediately with the current filters, and then every half hour', () => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const filters = {vehicle_types: ['ebike' as const]};
    const actions$ = hot('s 1999999ms e', {s: pollCityAreaStartAction(), e: pollCityAreaStopAction()});
    expectObservable(run(cityAreaEpic, actions$, createStateWithCityArea({filters}))).toBe('r 1799999ms r', {
      r: cityAreaGetListAsyncActions.request({filters}),
    });
  });
});

const firstPosition = firstSensorPositionAction({coords: {latitude: 1, longitude: 2}, timestamp: 3});

const login = CredentialsAuthActions.authenticateAsync.success({refreshToken: 'r', accessToken: 'a'});

it.each<[UnknownAction, number | null, boolean]>([
  [watchAppStateStartAction(), 7, true],
  [setActiveCityAction(null), null, true],
  [setCityAreasFilters({}), 7, true],
  [firstPosition, null, true],
  [firstPosition, 7, false],
  [login, null, false],
  [login, 7, true],
])('%j with the selected city %s restarts the poll: %s', (action, selected, isRestarted) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const output$ = run(cityAreaEpic, hot('a', {a: action}), {activeCity: {selected}});
    expectObservable(output$).toBe(isRestarted ? '(es)' : '', {
      e: pollCityAreaStopAction(),
      s: pollCityAreaStartAction(),
    });
  });
});

it('uses the map filters if a request has none, and handles only the latest response', () => {
  const filters = {vehicle_types: ['scooter']} as never;
  runEpicMarbles(({hot, cold, run, expectObservable, flush}) => {
    const chargerCityAreaGetListV2 = jest.fn(() => cold('--(a|)', {a: {areas: []}}));
    const output$ = run(
      cityAreaEpic,
      hot('rr', {r: cityAreaGetListAsyncActions.request()}),
      {cityArea: cityAreaReducer(undefined, setCityAreasFilters(filters))},
      {
        serverApi: {rentalCityArea: {chargerCityAreaGetListV2}},
      },
    );
    expectObservable(output$).toBe('---a', {a: cityAreaGetListAsyncActions.success({areas: []})});
    flush();
    expect(chargerCityAreaGetListV2).toHaveBeenCalledWith({filters});
  });
});

it('keeps the areas after a failure, and stores only the message of the error', () => {
  const loaded = cityAreaReducer(undefined, cityAreaGetListAsyncActions.success({areas: [area(1, 'allowed')]}));
  const error = Object.assign(new Error('NO'), {request: {token: 'secret'}});
  const {list} = cityAreaReducer(loaded, cityAreaGetListAsyncActions.failure(error));
  expect(list).toEqual({
    data: loaded.list.data,
    requestState: NetworkRequestState.ERROR,
    requestError: {message: 'NO'},
  });
});

it('returns the same list for the same types', () => {
  const state = createStateWithCityArea({list: {data: [area(1, 'allowed'), area(2, 'no_parking')]}});
  const query = {types: ['no_parking' as const]};
  expect(selectCityAreasByType(state, query)).toEqual([area(2, 'no_parking')]);
  expect(selectCityAreasByType({...state}, query)).toBe(selectCityAreasByType(state, query));
  expect(selectCityAreasByType(state)).toHaveLength(2);
});

it('calculates the center of areas from their icons only', () => {
  expect(getCityAreasCentroid([area(1, 'allowed')])).toBeUndefined();
  const icons = [{lat: 1, lng: 10}, undefined, {lat: 3, lng: 20}];
  expect(getCityAreasCentroid(icons.map((icon, id) => area(id, 'allowed', icon)))).toEqual({lat: 2, lng: 15});
});

it.each<[VehicleType[] | undefined, number]>([
  [undefined, 0],
  [['scooter'], 1],
  [['scooter', 'ebike'], 0],
])('vehicle types %o count as %d active filters', (vehicle_types, count) => {
  expect(selectNumberOfActiveCityAreasFilters(createStateWithCityArea({filters: {vehicle_types}}))).toBe(count);
});
