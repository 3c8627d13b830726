import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import {appStateChangedAction} from '../../appState/actions';
import {NetworkRequestState} from '../../helpers/requestState';
import {runEpicMarbles} from '../../helpers/runEpicMarbles';
import type {RootState} from '../../rootState';
import {setSelectedVehicleAction} from '../../vehicle/actions';
import {getCollectableVehiclesListAsyncAction} from '../actions';
import {collectionReducer} from '../reducer';
import {
  changeFiltersRangeAction,
  changeFiltersValueAction,
  loadFiltersAsyncActions,
  resetFiltersStateAction,
  startPollingFiltersAction,
  stopPollingFiltersAction,
  toggleFiltersPanelAction,
} from './actions';
import {filtersEpic} from './epics';
import {convertFilterStateToFilterValue, type FiltersState} from './filtersState';
import {
  selectFilteredVehiclesTasksCount,
  selectFilters,
  selectFiltersError,
  selectFiltersState,
  selectFiltersValues,
  selectIsFiltersPanelOpen,
  selectNumberOfActiveFilters,
} from './selectors';

const {request, success, failure} = loadFiltersAsyncActions;

const getStateAfterActions = (...actions: {type: string}[]) =>
  ({collection: actions.reduce(collectionReducer, collectionReducer(undefined, {type: '@@INIT'}))}) as RootState;

const createFilterNode = (id: string, items?: ChargerVehicleFilter[], rest: Partial<ChargerVehicleFilter> = {}) => ({
  id,
  ...(items && {items}),
  ...rest,
});
const tasks = (...items: ChargerVehicleFilter[]) => success({filters: [createFilterNode('vehicle_task_types', items)]});
const createFilterChangeAction = (value: boolean, ...path: string[]) => changeFiltersValueAction({path, value});
const swap = ['vehicle_task_types', 'battery_swap'];
const taskAgeFilterPath = ['vehicle_task_availability_time'];
const serverApi = {rentalOpsSearch: {chargerGetVehiclesFilters: () => new Promise(() => {})}};
const reason = {title: 'No', text: 'Not now'};

it('resets child filters when their parent is switched on or off', () => {
  const chosen = getStateAfterActions(
    createFilterChangeAction(true, ...swap),
    createFilterChangeAction(true, ...swap, 'low'),
    createFilterChangeAction(true, 'vehicle_model', 'es4'),
  );
  expect(selectFiltersValues(chosen)).toEqual({
    vehicle_task_types: {
      id: 'vehicle_task_types',
      items: {battery_swap: {id: 'battery_swap', value: true, items: {low: {id: 'low', value: true}}}},
    },
    vehicle_model: {id: 'vehicle_model', items: {es4: {id: 'es4', value: true}}},
  });
  expect(selectNumberOfActiveFilters(chosen)).toBe(2);
  const again = getStateAfterActions(
    createFilterChangeAction(true, ...swap, 'low'),
    createFilterChangeAction(false, ...swap),
  );
  expect(selectFiltersValues(again)).toEqual({});
  expect(
    selectFiltersState({
      collection: collectionReducer(again.collection, createFilterChangeAction(true, ...swap)),
    } as RootState),
  ).toEqual({vehicle_task_types: {items: {battery_swap: {value: true}}}});
});

it.each<[FiltersState, object]>([
  [{a: {range: {older_than: 3600}}}, {a: {id: 'a', range: {max: 6400}}}],
  [{a: {range: {newer_than: 600}}}, {a: {id: 'a', range: {min: 9400}}}],
  [{a: {range: undefined}, b: {value: false, items: {c: {value: true}}}, d: {items: {}}}, {}],
])('%j is sent as %j', (chosen, expected) => {
  expect(convertFilterStateToFilterValue(chosen, 10_000.5)).toEqual(expected);
});

it('sends task ages relative to the current time, and does not count "any age" as an active filter', () => {
  jest.useFakeTimers({now: 10_000_000});
  const state = getStateAfterActions(changeFiltersRangeAction({path: taskAgeFilterPath, range: {newer_than: 7200}}));
  const min = () => selectFiltersValues(state).vehicle_task_availability_time?.range?.min;
  expect([min(), selectNumberOfActiveFilters(state)]).toEqual([2800, 1]);
  jest.setSystemTime(20_000_000);
  expect(min()).toBe(12_800);
  expect(selectNumberOfActiveFilters(getStateAfterActions(changeFiltersRangeAction({path: taskAgeFilterPath})))).toBe(
    0,
  );
  jest.useRealTimers();
});

describe('when the filter tree is loaded', () => {
  it('deselects disabled filters and their children', () => {
    const state = getStateAfterActions(
      createFilterChangeAction(true, ...swap),
      createFilterChangeAction(true, ...swap, 'low'),
      createFilterChangeAction(true, 'vehicle_task_types', 'collect'),
      tasks(
        createFilterNode('battery_swap', [createFilterNode('low')], {disabled_reason: reason}),
        createFilterNode('collect'),
      ),
    );
    expect(selectFiltersState(state)).toEqual({vehicle_task_types: {items: {collect: {value: true}}}});
  });

  it('clears the selection if the tree is empty', () => {
    expect(
      selectFiltersState(getStateAfterActions(createFilterChangeAction(true, ...swap), success({filters: []}))),
    ).toEqual({});
  });

  it('keeps the children of filters that are switched off, and references to unchanged data', () => {
    const off = getStateAfterActions(
      tasks(createFilterNode('battery_swap', [createFilterNode('low')])),
      createFilterChangeAction(false, ...swap),
    );
    const next = {
      collection: collectionReducer(
        off.collection,
        tasks(createFilterNode('battery_swap', [createFilterNode('high')], {count: 3})),
      ),
    } as RootState;
    expect(selectFilters(next)[0]?.items).toEqual([
      createFilterNode('battery_swap', [createFilterNode('low')], {count: 3}),
    ]);
    const same = {
      collection: collectionReducer(
        next.collection,
        tasks(createFilterNode('battery_swap', [createFilterNode('high')], {count: 3})),
      ),
    } as RootState;
    expect(selectFilters(same)).toBe(selectFilters(next));
    expect(selectFiltersState(same)).toBe(selectFiltersState(next));
  });

  it('keeps a selected filter that the new city does not have, until it is deselected', () => {
    const state = getStateAfterActions(
      tasks(createFilterNode('collect', undefined, {count: 2}), createFilterNode('park')),
      createFilterChangeAction(true, 'vehicle_task_types', 'collect'),
      tasks(),
    );
    expect(selectFilters(state)[0]?.items).toEqual([createFilterNode('collect', undefined, {count: 0})]);
    const deselected = [createFilterChangeAction(false, 'vehicle_task_types', 'collect'), tasks()].reduce(
      collectionReducer,
      state.collection,
    );
    expect(selectFilters({collection: deselected} as RootState)[0]?.items).toEqual([]);
  });

  it('counts the tasks of the selected types, or all tasks if no type is selected', () => {
    const tree = tasks(
      createFilterNode('collect', undefined, {count: 2}),
      createFilterNode('search', undefined, {count: 5}),
      createFilterNode('park'),
    );
    expect(selectFilteredVehiclesTasksCount(getStateAfterActions(tree))).toBe(7);
    expect(
      selectFilteredVehiclesTasksCount(
        getStateAfterActions(tree, createFilterChangeAction(true, 'vehicle_task_types', 'collect')),
      ),
    ).toBe(2);
  });
});

it('keeps the filter tree when a request fails, and clears the error on the next request', () => {
  const error = new Error('offline');
  const failed = getStateAfterActions(
    tasks(createFilterNode('collect')),
    createFilterChangeAction(true, ...swap),
    request(),
    failure(error),
  );
  expect([selectFiltersError(failed), selectFilters(failed).length]).toEqual([error, 1]);
  const {filters} = collectionReducer(failed.collection, request());
  expect(filters).toMatchObject({filtersRequestState: NetworkRequestState.STARTED, filtersState: {}});
  expect(filters).not.toHaveProperty('filtersRequestError');
});

it('closes the panel when a vehicle is selected', () => {
  const open = toggleFiltersPanelAction(true);
  expect(selectIsFiltersPanelOpen(getStateAfterActions(open, setSelectedVehicleAction(7)))).toBe(false);
});

it('reloads filters and vehicles immediately after the first change, and again within a second of the last one', () => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const change = hot('a 99ms b 99ms c 3s a', {
      a: createFilterChangeAction(true, ...swap),
      b: changeFiltersRangeAction({path: taskAgeFilterPath}),
      c: resetFiltersStateAction(),
    });
    expectObservable(run(filtersEpic, change, getStateAfterActions(), {serverApi})).toBe(
      '(fv) 996ms (fv) 2197ms (fv)',
      {
        f: request(),
        v: getCollectableVehiclesListAsyncAction.request(),
      },
    );
  });
});

it.each([
  [true, 'x 9s s'],
  [false, 'x'],
])('polls again when the phone is unlocked, if the panel is open (%s)', (isOpen, expected) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('l 9s u', {l: appStateChangedAction('background'), u: appStateChangedAction('active')});
    const state = getStateAfterActions(toggleFiltersPanelAction(isOpen));
    expectObservable(run(filtersEpic, actions, state)).toBe(expected, {
      s: startPollingFiltersAction(),
      x: stopPollingFiltersAction(),
    });
  });
});

it('polls until the panel is closed, even if a vehicle is selected', () => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('o 9s v 50s c', {
      o: toggleFiltersPanelAction(true),
      v: setSelectedVehicleAction(7),
      c: toggleFiltersPanelAction(false),
    });
    expectObservable(run(filtersEpic, actions, getStateAfterActions())).toBe('s 59s 1ms x', {
      s: startPollingFiltersAction(),
      x: stopPollingFiltersAction(),
    });
  });
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('s 59s x', {s: startPollingFiltersAction(), x: stopPollingFiltersAction()});
    expectObservable(run(filtersEpic, actions, getStateAfterActions(), {serverApi})).toBe('r 29999ms r', {
      r: request(),
    });
  });
});
