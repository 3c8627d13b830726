import {HttpResponseErrorZelvoServer} from '../../http/HttpResponseErrorZelvoServer';
import {SessionActions} from '../../session/SessionActions';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import type {RootState} from '../rootState';
import {resetOnWorkerChange} from '../store/resetOnWorkerChange';
import {
  chargerLocationsAsync,
  chargerLocationsDismissError,
  chargerLocationsPollingStart,
  chargerLocationsPollingStop,
  startPeriodicallyStoreLocation,
  stopPeriodicallyStoreLocation,
} from './actions';
import {chargersEpic} from './epics';
import {chagersReducer} from './reducer';
import {selectOtherChargerLocations} from './selectors';

const {AuthTokenExpiredError} = HttpResponseErrorZelvoServer;

const position = {sensorData: {coords: {latitude: 54, longitude: 25}, timestamp: 1}};
const stateWithPosition = {position, activeCity: {selected: 7}, locale: {locale: 'de-DE'}} as unknown as RootState;
const stateWithoutPosition = {position: {sensorData: null}} as unknown as RootState;

const createChargerLocation = (charger_id: number) => ({
  charger_id,
  first_name: {short: 'Ada'},
  last_name: {short: 'L.'},
  is_online: true,
  lat: 54,
  lng: 25,
});

describe("upload of the worker's position", () => {
  it.each([
    ['a response with an interval', stateWithPosition, '1ms (a|)', {next_update_in_seconds: 4}, '4001ms s'],
    ['a response without an interval', stateWithPosition, '1ms (a|)', {}, '10001ms s'],
    ['a response with interval 0', stateWithPosition, '1ms (a|)', {next_update_in_seconds: 0}, '10001ms s'],
    ['a failure', stateWithPosition, '1ms #', undefined, '10001ms s'],
    ['skipping an unknown position', stateWithoutPosition, undefined, undefined, '10000ms s'],
  ])('schedules the next upload after %s', (_name, state, responseMarbles, response, expected) => {
    runEpicMarbles(({hot, cold, run, expectObservable, flush}) => {
      const chargerStoreLocation = jest.fn(() => cold(responseMarbles ?? '', {a: response}));
      const output$ = run(chargersEpic, hot('s', {s: startPeriodicallyStoreLocation()}), state, {
        serverApi: {rentalOperationUser: {chargerStoreLocation}},
      });
      expectObservable(output$).toBe(expected, {s: startPeriodicallyStoreLocation()});
      flush();
      expect(chargerStoreLocation).toHaveBeenCalledTimes(responseMarbles ? 1 : 0);
      if (responseMarbles) {
        expect(chargerStoreLocation).toHaveBeenCalledWith(
          expect.objectContaining({gps_lat: 54, gps_lng: 25, city_id: 7}),
        );
      }
    });
  });

  it.each([
    ['during a request', 's 2ms e'],
    ['between two requests', 's 500ms e'],
  ])('ends when it is stopped %s', (_name, actions) => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const chargerStoreLocation = () => cold('5ms (a|)', {a: {next_update_in_seconds: 1}});
      const actions$ = hot(actions, {s: startPeriodicallyStoreLocation(), e: stopPeriodicallyStoreLocation()});
      expectObservable(
        run(chargersEpic, actions$, stateWithPosition, {serverApi: {rentalOperationUser: {chargerStoreLocation}}}),
      ).toBe('');
    });
  });
});

it.each([
  ['immediately and every ten seconds', null, 'r 9999ms r 9999ms r'],
  ['only if the worker has permission', new Error('NOT_AUTHORIZED'), ''],
  ['even after a failed renewal of the access token', new AuthTokenExpiredError(1), 'r 9999ms r 9999ms r'],
])('polls the positions of co-workers %s', (_name, chargerPositionsError, expected) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions$ = hot('s 25000ms e', {s: chargerLocationsPollingStart(), e: chargerLocationsPollingStop()});
    const output$ = run(chargersEpic, actions$, {chargers: {chargerPositions: [], chargerPositionsError}});
    expectObservable(output$).toBe(expected, {r: chargerLocationsAsync.request()});
  });
});

it('keeps an unchanged list, and keeps an error until it is dismissed or the worker logs out', () => {
  const loaded = chagersReducer(undefined, chargerLocationsAsync.success({locations: [createChargerLocation(1)]}));
  expect(chagersReducer(loaded, chargerLocationsAsync.success({locations: [createChargerLocation(1)]}))).toBe(loaded);

  const error = new Error('CITY_NOT_FOUND');
  const failed = chagersReducer(loaded, chargerLocationsAsync.failure(error));
  const recovered = chagersReducer(failed, chargerLocationsAsync.success({locations: [createChargerLocation(2)]}));
  expect(recovered).toEqual({chargerPositions: [createChargerLocation(2)], chargerPositionsError: error});
  expect(chagersReducer(recovered, chargerLocationsDismissError()).chargerPositionsError).toBeNull();
  const {reduce} = resetOnWorkerChange({reduce: chagersReducer});
  expect(reduce(recovered, SessionActions.logoutAsync.success())).toEqual(chagersReducer(undefined, {type: ''}));
});

it.each([
  [{id: 1}, [2]],
  [null, [1, 2]],
])('with profile %o, the other workers are %o', (userProfile, others) => {
  const chargers = {
    chargerPositions: [createChargerLocation(1), createChargerLocation(2)],
    chargerPositionsError: null,
  };
  const state = {chargers, profile: {userProfile}} as unknown as RootState;
  expect(selectOtherChargerLocations(state).map(({charger_id}) => charger_id)).toEqual(others);
});
