import type {UnknownAction} from 'redux';
import {StateObservable} from 'redux-observable';
import {Subject} from 'rxjs';

import {HttpClientError} from '../../http/HttpClientError';
import {type Answer, makeAnswer} from '../../testing/makeAnswer';
import type {EpicDependencies} from '../epicDependencies';
import {errorDismissedAction, tellFailureAction} from '../failures/actions';
import {reloadAfterFailureEpic} from '../failures/epics';
import type {RootState} from '../rootState';
import {createAction, createAsyncAction} from './actions';
import {createRequestEpic} from './epics';
import {makeLateRequest} from './lateOutcome';
import {createReducer, createRequestReducer, on} from './reducers';
import {NetworkRequestState} from './requestState';

interface Moved {
  vehicle_uuids: string[];
  refused?: {name: string; message: string}[];
}

const clear = createAction('@test/CLEAR');
const reload = createAction('@test/RELOAD');
const actions = {
  load: createAsyncAction<Moved, Moved>('@test/LOAD', {clearOn: [clear]}),
  deed: createAsyncAction<Moved, Moved>('@test/MOVE', {clearOn: [clear], title: 'Move'}),
};

/** An operation with its own slice and a list that follows it, and a backend that answers when the test wants it to. */
function start(asyncAction: (typeof actions)['deed']) {
  const answers: Answer<Moved>[] = [];
  const told: unknown[] = [];
  const reduceOwn = createRequestReducer(asyncAction);
  const reduceList = createReducer<string[]>([], [on(asyncAction.success, (_, {vehicle_uuids}) => vehicle_uuids)]);
  const state = {own: reduceOwn(undefined, {type: '@@INIT'}), list: [] as string[], reloads: 0};
  const action$ = new Subject<UnknownAction>();
  const dispatch = (action: UnknownAction) => {
    state.own = reduceOwn(state.own, action);
    state.list = reduceList(state.list, action);
    if (tellFailureAction.match(action)) {
      const {titleIntlId, names, error} = action.payload;
      told.push([titleIntlId, ...names, error.message]);
    }
    if (reload.match(action)) state.reloads++;
    action$.next(action);
  };
  const call = () => {
    answers.push(makeAnswer());
    return answers.at(-1)!.promise;
  };
  const epics = [
    createRequestEpic(asyncAction, call, {findRefusals: ({refused = []}) => refused, reload: () => [reload()]}),
    reloadAfterFailureEpic,
  ];
  const state$ = new StateObservable(new Subject<RootState>(), {} as RootState);
  for (const epic of epics) epic(action$, state$, {} as EpicDependencies).subscribe(dispatch);
  const settle = async (index: number, answer: Moved | Error) => {
    if (answer instanceof Error) answers[index]!.reject(answer);
    else answers[index]!.resolve(answer);
    await new Promise(setImmediate);
  };
  return {state, told, dispatch, settle, request: (...uuids: string[]) => asyncAction.request({vehicle_uuids: uuids})};
}

const refusal = new Error('Refused');
const partly: Moved = {
  vehicle_uuids: ['A', 'B', 'C'],
  refused: [
    {name: 'B', message: 'Lost'},
    {name: 'C', message: 'Lost'},
  ],
};

it.each<[string, keyof typeof actions, boolean, Moved | Error, unknown[], string[]]>([
  ['a refused deed that is still watched', 'deed', false, refusal, [], []],
  ['a refused deed that was left', 'deed', true, refusal, [['Move', 'A', 'B', 'C', 'Refused']], []],
  ['a deed that was left, done in part', 'deed', true, partly, [['Move', 'B', 'C', 'Lost']], ['A', 'B', 'C']],
  ['a refused load that was left', 'load', true, refusal, [], []],
  ['a load that was left', 'load', true, partly, [], []],
])('%s', async (_name, kind, hasLeft, answer, expectedTold, expectedList) => {
  const {state, told, dispatch, settle, request} = start(actions[kind]);
  dispatch(request('A', 'B', 'C'));
  if (hasLeft) {
    dispatch(clear());
    // The next one of its kind neither silences it nor ends by it.
    dispatch(request('D'));
  }
  await settle(0, answer);
  expect(told).toEqual(expectedTold);
  expect(state.list).toEqual(expectedList);
  expect(state.own.requestState).toBe(hasLeft ? NetworkRequestState.STARTED : NetworkRequestState.ERROR);
});

it('the second request of a deed that was left concerns no screen, and silences none', async () => {
  const {state, told, dispatch, settle, request} = start(actions.deed);
  dispatch(request('A'));
  dispatch(makeLateRequest(request('B'), clear));
  await settle(1, refusal);
  expect(told).toEqual([['Move', 'B', 'Refused']]);
  expect(state.own.requestState).toBe(NetworkRequestState.STARTED);
  await settle(0, {vehicle_uuids: ['A']});
  expect(state.own.requestState).toBe(NetworkRequestState.SUCCESS);
});

it('asks once for what is true, when the failure is dismissed', async () => {
  const {state, dispatch, settle, request} = start(actions.deed);
  dispatch(request('A'));
  await settle(0, refusal);
  expect(state.reloads).toBe(0);
  dispatch(errorDismissedAction(refusal));
  dispatch(errorDismissedAction(refusal));
  expect(state.reloads).toBe(1);
});

it('a call learns what was asked for before, if that answer was lost and no success or clear came since', async () => {
  const calls: unknown[] = [];
  const outcomes = [
    new HttpClientError.RequestNetworkError(),
    refusal,
    new HttpClientError.RequestAbortError(),
    refusal,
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
  action$.next(clear());
  action$.next(actions.deed.request({vehicle_uuids: ['D']}));
  expect(calls).toEqual([
    ['A', undefined],
    ['B', ['A']],
    // A refusal may come just because it was done.
    ['C', ['A']],
    ['D', undefined],
  ]);
});
