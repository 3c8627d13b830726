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
import {markAsBackgroundRequest} from './lateResponseAction';
import {createReducer, createRequestReducer, on} from './reducers';
import {NetworkRequestState} from './requestState';

interface MoveVehiclesPayload {
  vehicle_uuids: string[];
  rejected?: {name: string; message: string}[];
}

const resetAction = createAction('@test/CLEAR');
const reload = createAction('@test/RELOAD');
const actions = {
  load: createAsyncAction<MoveVehiclesPayload, MoveVehiclesPayload>('@test/LOAD', {resetOn: [resetAction]}),
  write: createAsyncAction<MoveVehiclesPayload, MoveVehiclesPayload>('@test/MOVE', {
    resetOn: [resetAction],
    failureTitle: 'Move',
  }),
};

/**
 * Runs an operation that has its own slice, and a list that is updated on success. The test resolves or rejects the
 * responses manually.
 */
function start(asyncAction: (typeof actions)['write']) {
  const responses: Deferred<MoveVehiclesPayload>[] = [];
  const shownFailures: unknown[] = [];
  const reduceOwn = createRequestReducer(asyncAction);
  const reduceList = createReducer<string[]>([], [on(asyncAction.success, (_, {vehicle_uuids}) => vehicle_uuids)]);
  const state = {own: reduceOwn(undefined, {type: '@@INIT'}), list: [] as string[], reloads: 0};
  const action$ = new Subject<UnknownAction>();
  const dispatch = (action: UnknownAction) => {
    state.own = reduceOwn(state.own, action);
    state.list = reduceList(state.list, action);
    if (showFailureAction.match(action)) {
      const {titleIntlId, names, error} = action.payload;
      shownFailures.push([titleIntlId, ...names, error.message]);
    }
    if (reload.match(action)) state.reloads++;
    action$.next(action);
  };
  const call = () => {
    responses.push(createDeferred());
    return responses.at(-1)!.promise;
  };
  const epics = [
    createRequestEpic(asyncAction, call, {getRejectedItems: ({rejected = []}) => rejected, reload: () => [reload()]}),
    reloadAfterErrorDismissedEpic,
  ];
  const state$ = new StateObservable(new Subject<RootState>(), {} as RootState);
  for (const epic of epics) epic(action$, state$, {} as EpicDependencies).subscribe(dispatch);
  const settle = async (index: number, response: MoveVehiclesPayload | Error) => {
    if (response instanceof Error) responses[index]!.reject(response);
    else responses[index]!.resolve(response);
    await new Promise(setImmediate);
  };
  return {
    state,
    shownFailures,
    dispatch,
    settle,
    request: (...uuids: string[]) => asyncAction.request({vehicle_uuids: uuids}),
  };
}

const rejectionError = new Error('Rejected');
const partlyRejectedResponse: MoveVehiclesPayload = {
  vehicle_uuids: ['A', 'B', 'C'],
  rejected: [
    {name: 'B', message: 'Lost'},
    {name: 'C', message: 'Lost'},
  ],
};

it.each<[string, keyof typeof actions, boolean, MoveVehiclesPayload | Error, unknown[], string[]]>([
  ['shows no dialog for a rejected write while its screen is open', 'write', false, rejectionError, [], []],
  [
    'shows a dialog if a write is rejected after the worker has left the screen',
    'write',
    true,
    rejectionError,
    [['Move', 'A', 'B', 'C', 'Rejected']],
    [],
  ],
  [
    'shows a dialog for the rejected items of a late success, and updates the list',
    'write',
    true,
    partlyRejectedResponse,
    [['Move', 'B', 'C', 'Lost']],
    ['A', 'B', 'C'],
  ],
  ['ignores a failed fetch after the worker has left the screen', 'load', true, rejectionError, [], []],
  ['ignores a successful fetch after the worker has left the screen', 'load', true, partlyRejectedResponse, [], []],
])('%s', async (_name, kind, hasLeft, response, expectedFailures, expectedList) => {
  const {state, shownFailures, dispatch, settle, request} = start(actions[kind]);
  dispatch(request('A', 'B', 'C'));
  if (hasLeft) {
    dispatch(resetAction());
    // A newer request must neither hide the failure of the first one nor cancel it.
    dispatch(request('D'));
  }
  await settle(0, response);
  expect(shownFailures).toEqual(expectedFailures);
  expect(state.list).toEqual(expectedList);
  expect(state.own.requestState).toBe(hasLeft ? NetworkRequestState.STARTED : NetworkRequestState.ERROR);
});

it('shows the failure of a background request without changing the state of the current screen', async () => {
  const {state, shownFailures, dispatch, settle, request} = start(actions.write);
  dispatch(request('A'));
  dispatch(markAsBackgroundRequest(request('B'), resetAction));
  await settle(1, rejectionError);
  expect(shownFailures).toEqual([['Move', 'B', 'Rejected']]);
  expect(state.own.requestState).toBe(NetworkRequestState.STARTED);
  await settle(0, {vehicle_uuids: ['A']});
  expect(state.own.requestState).toBe(NetworkRequestState.SUCCESS);
});

it('refetches once, when the worker dismisses the error', async () => {
  const {state, dispatch, settle, request} = start(actions.write);
  dispatch(request('A'));
  await settle(0, rejectionError);
  expect(state.reloads).toBe(0);
  dispatch(errorDismissedAction(rejectionError));
  dispatch(errorDismissedAction(rejectionError));
  expect(state.reloads).toBe(1);
});

it('passes the payload of a lost response to later calls until a success or reset action', async () => {
  const calls: unknown[] = [];
  const outcomes = [
    new HttpClientError.RequestNetworkError(),
    rejectionError,
    new HttpClientError.RequestAbortError(),
    rejectionError,
  ];
  const epic = createRequestEpic(actions.write, ({vehicle_uuids}, _dependencies, _state, lost) => {
    calls.push([...vehicle_uuids, lost?.vehicle_uuids]);
    return Promise.reject(outcomes[calls.length - 1]!);
  });
  const action$ = new Subject<UnknownAction>();
  epic(action$, new StateObservable(new Subject<RootState>(), {} as RootState), {} as EpicDependencies).subscribe();
  for (const uuid of ['A', 'B', 'C']) {
    action$.next(actions.write.request({vehicle_uuids: [uuid]}));
    await new Promise(setImmediate);
  }
  action$.next(resetAction());
  action$.next(actions.write.request({vehicle_uuids: ['D']}));
  expect(calls).toEqual([
    ['A', undefined],
    ['B', ['A']],
    // The rejection of B doesn't prove that A wasn't processed, so A is still passed as `lost`.
    ['C', ['A']],
    ['D', undefined],
  ]);
});
