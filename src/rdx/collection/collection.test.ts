import type {CityArea} from '../../gen/didodoVazaz/records/CityArea';
import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import type {VehiclesByCity} from '../../gen/didodoVazaz/records/VehiclesByCity';
import {appStateChangedAction} from '../appState/actions';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import type {RootState} from '../rootState';
import {
  getCollectableVehiclesListAsyncAction,
  getVehiclesClusterAreasAsyncAction,
  pollCollectableVehiclesStartAction,
  pollCollectableVehiclesStopAction,
  rescheduleCollectableVehiclesPollingAction,
} from './actions';
import {pollCollectableVehiclesEpic} from './pollCollectableVehiclesEpic';
import {collectionReducer} from './reducer';
import {
  getCollectableVehiclesListError,
  selectClustersList,
  selectCollectableVehiclesList,
  selectLostVehicleByIotId,
  selectLostVehiclesMap,
  selectNonClusteredCollectableVehiclesList,
  selectNotFetchedClustersAreasIds,
} from './selectors';

const {request, success, failure} = getCollectableVehiclesListAsyncAction;

const getStateAfterActions = (...actions: {type: string}[]) =>
  ({collection: actions.reduce(collectionReducer, collectionReducer(undefined, {type: '@@INIT'}))}) as RootState;
const applyAction = ({collection}: RootState, action: {type: string}) =>
  ({collection: collectionReducer(collection, action)}) as RootState;

const vehicle = (id: number, charge = 50): CollectableVehicle => ({vehicle_id: id, charge});
const cluster = (id: number, ...vehicles: CollectableVehicle[]) => ({
  area_id: id,
  centroid: {lat: 54, lng: 25},
  vehicle_count: vehicles.length,
  vehicles,
});
const area = (id: number, rest: Partial<CityArea>) =>
  ({id, display_style: {icon_color: '#12345678'}, ...rest}) as CityArea;

it('keeps only the first entry of a duplicate vehicle', () => {
  const state = getStateAfterActions(
    success({
      cluster_info: {
        clusters: [cluster(7, vehicle(1), vehicle(2)), cluster(8, vehicle(2, 99))],
        non_clustered_vehicles: [vehicle(3), vehicle(1, 99)],
      },
    }),
  );
  expect(selectCollectableVehiclesList(state)).toEqual([vehicle(1), vehicle(2), vehicle(3)]);
  expect(selectNonClusteredCollectableVehiclesList(state)).toEqual([vehicle(1), vehicle(3)]);
});

it('keeps the names and colors of clusters across polls', () => {
  const named = getStateAfterActions(
    success({cluster_info: {clusters: [cluster(7, vehicle(1)), cluster(8)]}}),
    getVehiclesClusterAreasAsyncAction.success({areas: [area(7, {index: 4}), area(8, {})]}),
  );
  expect(selectNotFetchedClustersAreasIds(named)).toEqual([8]);
  const polled = applyAction(named, success({cluster_info: {clusters: [cluster(7), cluster(9)]}}));
  expect(selectClustersList(polled)).toMatchObject([
    {area_id: 7, vehicle_count: 0, name: '4', color: '#123456'},
    {area_id: 9},
  ]);

  const plain = applyAction(polled, success({vehicles: [vehicle(5), vehicle(6)]}));
  expect(selectNonClusteredCollectableVehiclesList(plain)).toEqual([vehicle(5), vehicle(6)]);
  expect(selectClustersList(plain)).toBe(selectClustersList(polled));
});

it('keeps references to unchanged data', () => {
  const createVehiclesResponse = (charge = 50): VehiclesByCity => ({
    cluster_info: {clusters: [cluster(7, vehicle(1, charge))], non_clustered_vehicles: [vehicle(2)]},
    lost_vehicles: {65537: vehicle(3)},
  });
  const first = getStateAfterActions(success(createVehiclesResponse()));
  const second = [request(), success(createVehiclesResponse())].reduce(applyAction, first);
  for (const select of [
    selectCollectableVehiclesList,
    selectClustersList,
    selectLostVehiclesMap,
    selectNonClusteredCollectableVehiclesList,
  ]) {
    expect(select(second)).toBe(select(first));
  }
  const [changed, same] = selectCollectableVehiclesList(applyAction(second, success(createVehiclesResponse(49))));
  expect(changed).toEqual(vehicle(1, 49));
  expect(same).toBe(selectCollectableVehiclesList(first)[1]);

  const withoutFirst = applyAction(first, success({vehicles: [vehicle(2)]}));
  expect(selectCollectableVehiclesList(withoutFirst)).toEqual([vehicle(2)]);
  expect(selectCollectableVehiclesList(withoutFirst)[0]).toBe(selectCollectableVehiclesList(first)[1]);
});

it('keeps the last list when a request fails', () => {
  const error = new Error('offline');
  const state = getStateAfterActions(
    success({vehicles: [vehicle(1)], lost_vehicles: {65537: vehicle(3)}}),
    request(),
    failure(error),
  );
  expect(selectCollectableVehiclesList(state)).toEqual([vehicle(1)]);
  expect(selectLostVehicleByIotId(state, 65537)).toEqual(vehicle(3));
  expect(getCollectableVehiclesListError(state)).toBe(error);
});

describe('polling', () => {
  const configured = (seconds?: number, isClustered = false) =>
    ({
      ...getStateAfterActions(),
      charger: {
        searchConfiguration: {data: {vehicles_polling_interval_s: seconds, is_cra_clusterization_enabled: isClustered}},
      },
    }) as unknown as RootState;
  const actions = {
    a: pollCollectableVehiclesStartAction({startImmediately: true}),
    r: rescheduleCollectableVehiclesPollingAction({startImmediately: false}),
    x: pollCollectableVehiclesStopAction(),
    b: appStateChangedAction('background'),
    q: request(),
    s: success({}),
    f: failure(new Error('offline')),
  };

  it.each([
    ['sends a request immediately and after each period until stopped', 4, 'a 9s x', 'q 3999ms q 3999ms q'],
    ['falls back to a period of 10 seconds', 0, 'a 10s x', 'q 9999ms q'],
    ['restarts the timer on each start action', 4, 'a 999ms a 5s x', 'q 999ms q 3999ms q'],
    ['stops a rescheduled timer when the app goes to the background', 4, 'r 5s b', '4s q'],
    ['skips ticks while a request is in flight', 4, 'a q 8s s 5s x', 'q 11999ms q'],
    ['continues after a failed request', 4, 'a q 5s f 4s x', 'q 7999ms q'],
    ['sends a request on each start, even if one is in flight', 4, 'a q 1s a 1s x', 'q 1001ms q'],
  ])('%s', (_name, seconds, given, expected) => {
    runEpicMarbles(({hot, run, expectObservable}) => {
      expectObservable(run(pollCollectableVehiclesEpic, hot(given, actions), configured(seconds))).toBe(
        expected,
        actions,
      );
    });
  });

  it('applies a new period from the next tick on', () => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const state$ = cold('a 5s b', {a: configured(10), b: configured(30)});
      const epic$ = run(pollCollectableVehiclesEpic, hot('-a 41s x', actions), state$);
      expectObservable(epic$).toBe('-q 9999ms q 29999ms q', actions);
    });
  });

  it('does not skip a tick if the request in flight has other parameters', () => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const state$ = cold('a 2s b', {a: configured(4), b: configured(4, true)});
      expectObservable(run(pollCollectableVehiclesEpic, hot('-aq 4s x', actions), state$)).toBe('-q 3999ms q', actions);
    });
  });
});
