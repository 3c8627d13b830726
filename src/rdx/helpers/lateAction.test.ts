import type {UnknownAction} from 'redux';
import {StateObservable} from 'redux-observable';
import {Subject} from 'rxjs';

import {HttpClientError} from '../../http/HttpClientError';
import {createDeferred, type Deferred} from '../../testing/createDeferred';
import type {EpicDependencies} from '../epicDependencies';
import {errorDismissedAction, showFailureAction} from '../failures/actions';
import {reloadAfterErrorDismissedEpic} from '../failures/epics';
import type {RootState} from '../rootState';
import {createAction, createAsyncAction} from './actions';
import {createRequestEpic} from './epics';
import {makeBackgroundRequest} from './lateAction';
import {createReducer, createRequestReducer, on} from './reducers';
import {NetworkRequestState} from './requestState';

interface MoveVehiclesPayload {
  vehicle_uuids: string[];
  refused?: {name: string; message: string}[];
}

const resetAction = createAction('@test/CLEAR');
const reload = createAction('@test/RELOAD');
const actions = {
  load: createAsyncAction<MoveVehiclesPayload, MoveVehiclesPayload>('@test/LOAD', {resetOn: [resetAction]}),
  deed: createAsyncAction<MoveVehiclesPayload, MoveVehiclesPayload>('@test/MOVE', {
    resetOn: [resetAction],
    failureTitle: 'Move',
  }),
};

/** An operation with its own slice and a list that follows it, and a backend that answers when the test wants it to. */
function start(asyncAction: (typeof actions)['deed']) {
  const answers: Deferred<MoveVehiclesPayload>[] = [];
  const told: unknown[] = [];
  const reduceOwn = createRequestReducer(asyncAction);
  const reduceList = createReducer<string[]>([], [on(asyncAction.success, (_, {vehicle_uuids}) => vehicle_uuids)]);
  const state = {own: reduceOwn(undefined, {type: '@@INIT'}), list: [] as string[], reloads: 0};
  const action$ = new Subject<UnknownAction>();
  const dispatch = (action: UnknownAction) => {
    state.own = reduceOwn(state.own, action);
    state.list = reduceList(state.list, action);
    if (showFailureAction.match(action)) {
      const {titleIntlId, names, error} = action.payload;
      told.push([titleIntlId, ...names, error.message]);
    }
    if (reload.match(action)) state.reloads++;
    action$.next(action);
  };
  const call = () => {
    answers.push(createDeferred());
    return answers.at(-1)!.promise;
  };
  const epics = [
    createRequestEpic(asyncAction, call, {getRejectedItems: ({refused = []}) => refused, reload: () => [reload()]}),
    reloadAfterErrorDismissedEpic,
  ];
  const state$ = new StateObservable(new Subject<RootState>(), {} as RootState);
  for (const epic of epics) epic(action$, state$, {} as EpicDependencies).subscribe(dispatch);
  const settle = async (index: number, response: MoveVehiclesPayload | Error) => {
    if (response instanceof Error) answers[index]!.reject(response);
    else answers[index]!.resolve(response);
    await new Promise(setImmediate);
  };
  return {state, told, dispatch, settle, request: (...uuids: string[]) => asyncAction.request({vehicle_uuids: uuids})};
}

const rejectionError = new Error('Refused');
const partlyRejectedResponse: MoveVehiclesPayload = {
  vehicle_uuids: ['A', 'B', 'C'],
  refused: [
    {name: 'B', message: 'Lost'},
    {name: 'C', message: 'Lost'},
  ],
};

it.each<[string, keyof typeof actions, boolean, MoveVehiclesPayload | Error, unknown[], string[]]>([
  ['a refused deed that is still watched', 'deed', false, rejectionError, [], []],
  ['a refused deed that was left', 'deed', true, rejectionError, [['Move', 'A', 'B', 'C', 'Refused']], []],
  [
    'a deed that was left, done in part',
    'deed',
    true,
    partlyRejectedResponse,
    [['Move', 'B', 'C', 'Lost']],
    ['A', 'B', 'C'],
  ],
  ['a refused load that was left', 'load', true, rejectionError, [], []],
  ['a load that was left', 'load', true, partlyRejectedResponse, [], []],
])('%s', async (_name, kind, hasLeft, response, expectedTold, expectedList) => {
  const {state, told, dispatch, settle, request} = start(actions[kind]);
  dispatch(request('A', 'B', 'C'));
  if (hasLeft) {
    dispatch(resetAction());
    // The next one of its kind neither silences it nor ends by it.
    dispatch(request('D'));
  }
  await settle(0, response);
  expect(told).toEqual(expectedTold);
  expect(state.list).toEqual(expectedList);
  expect(state.own.requestState).toBe(hasLeft ? NetworkRequestState.STARTED : NetworkRequestState.ERROR);
});

it('the second request of a deed that was left concerns no screen, and silences none', async () => {
  const {state, told, dispatch, settle, request} = start(actions.deed);
  dispatch(request('A'));
  dispatch(makeBackgroundRequest(request('B'), resetAction));
  await settle(1, rejectionError);
  expect(told).toEqual([['Move', 'B', 'Refused']]);
  expect(state.own.requestState).toBe(NetworkRequestState.STARTED);
  await settle(0, {vehicle_uuids: ['A']});
  expect(state.own.requestState).toBe(NetworkRequestState.SUCCESS);
});

it('asks once for what is true, when the failure is dismissed', async () => {
  const {state, dispatch, settle, request} = start(actions.deed);
  dispatch(request('A'));
  await settle(0, rejectionError);
  expect(state.reloads).toBe(0);
  dispatch(errorDismissedAction(rejectionError));
  dispatch(errorDismissedAction(rejectionError));
  expect(state.reloads).toBe(1);
});

it('a call learns what was asked for before, if that answer was lost and no success or clear came since', async () => {
  const calls: unknown[] = [];
  const outcomes = [
    new HttpClientError.RequestNetworkError(),
    rejectionError,
    new HttpClientError.RequestAbortError(),
    rejectionError,
  ];
  const epic = createRequestEpic(actions.deed, ({vehicle_uuids}, _dependencies, _state, lost) => {
    calls.push([...vehicle_uuids, lost?.vehicle_uuids]);
    return Promise.reject(outcomes[calls.length - 1]!);
  });
  const action$ = new Subject<UnknownAction>();
  epic(action$, new StateObservable(new Subject<RootState>(), {} as RootState), {} as EpicDependencies).subscribe();
  for (const uuid of ['A', 'B', 'C']) {
    action$.next(actions.deed.request({vehicle_uuids: [uuid]}));
    await new Promise(setImmediate);
  }
  action$.next(resetAction());
  action$.next(actions.deed.request({vehicle_uuids: ['D']}));
  expect(calls).toEqual([
    ['A', undefined],
    ['B', ['A']],
    // A refusal may come just because it was done.
    ['C', ['A']],
    ['D', undefined],
  ]);
});
