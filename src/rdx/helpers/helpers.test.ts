import {createAction, createAsyncAction} from './actions';
import {createRequestEpic} from './epics';
import {createReducer, createRequestFieldHandlers, createRequestReducer} from './reducers';
import {NetworkRequestState} from './requestState';
import {runEpicMarbles} from './runEpicMarbles';

const resetAction = createAction('@test/CLEAR');
const dismiss = createAction('@test/DISMISS');
const loadAsyncAction = createAsyncAction<string, {items: number[]}>('@test/LOAD_START', {resetOn: [resetAction]});

it.each([
  ['@test/LOAD_START', '@test/LOAD_SUCCESS', '@test/LOAD_FAILURE'],
  ['@test/LOAD_REQUEST', '@test/LOAD_SUCCESS', '@test/LOAD_FAILURE'],
  ['@test/LOAD_REQUEST_START', '@test/LOAD_REQUEST_SUCCESS', '@test/LOAD_REQUEST_FAILURE'],
  ['@test/LOAD', '@test/LOAD_SUCCESS', '@test/LOAD_FAILURE'],
])('derives the success and failure types from %s', (name, ...outcomes) => {
  const {request, success, failure} = createAsyncAction(name);
  expect([request.type, success.type, failure.type]).toEqual([name, ...outcomes]);
});

describe('createRequestReducer', () => {
  const reducer = createRequestReducer(loadAsyncAction, {keepPayload: true});
  const start = reducer(undefined, {type: '@@INIT'});

  it('tracks a request from start to error, and resets', () => {
    const started = reducer(start, loadAsyncAction.request('a'));
    expect(started).toEqual({requestState: NetworkRequestState.STARTED, requestPayload: 'a'});
    const failed = reducer(started, loadAsyncAction.failure(new Error('no')));
    expect(failed).toMatchObject({requestState: NetworkRequestState.ERROR, requestError: new Error('no')});
    expect(reducer(failed, loadAsyncAction.request('b'))).not.toHaveProperty('requestError');
    expect(reducer(failed, resetAction())).toEqual(start);
  });

  it('keeps the old data object when an equal response arrives', () => {
    const first = reducer(start, loadAsyncAction.success({items: [1]}));
    expect(reducer(first, loadAsyncAction.success({items: [1]})).data).toBe(first.data);
  });

  it('rejects a response without the expected list', () => {
    const listAsyncAction = createAsyncAction<void, number[]>('@test/LIST_START');
    const ofList = createRequestReducer(listAsyncAction);
    const first = ofList(undefined, listAsyncAction.success([1]));
    expect(() => ofList(first, listAsyncAction.success(undefined as never))).toThrow('has no list');
  });
});

describe('createRequestFieldHandlers', () => {
  interface Slice {
    loadState: NetworkRequestState;
    loadError?: Error | null;
    found?: {items: number[]} | null;
    other: string;
  }
  const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;
  const error = new Error('no');
  const found = {items: [1]};

  it.each<[string, Partial<Slice>]>([
    ['null', {loadError: null, found: null}],
    ['absent', {}],
  ])('resets fields to their initial values (%s)', (_name, empty) => {
    const start: Slice = {loadState: NOT_REQUESTED, other: 'stays', ...empty};
    const fields = {requestState: 'loadState', error: 'loadError', response: 'found', dismissErrorOn: dismiss} as const;
    const keeping = createReducer(start, createRequestFieldHandlers(start, loadAsyncAction, fields));
    const dropping = createReducer(
      start,
      createRequestFieldHandlers(start, loadAsyncAction, {...fields, shouldResetResponse: true}),
    );

    const succeeded = keeping(start, loadAsyncAction.success(found));
    expect(succeeded).toStrictEqual({...start, loadState: SUCCESS, found});
    expect(keeping(succeeded, loadAsyncAction.success({items: [1]})).found).toBe(found);
    const failed = keeping(succeeded, loadAsyncAction.failure(error));
    expect(failed).toStrictEqual({...start, loadState: ERROR, loadError: error, found});
    expect(keeping(failed, loadAsyncAction.request('a'))).toStrictEqual({...start, loadState: STARTED, found});
    expect(keeping(failed, dismiss())).toStrictEqual({...start, found});
    expect(keeping(failed, resetAction())).toBe(start);
    expect(dropping(failed, loadAsyncAction.request('a'))).toStrictEqual({...start, loadState: STARTED});
    expect(dropping(succeeded, loadAsyncAction.failure(error))).toStrictEqual({
      ...start,
      loadState: ERROR,
      loadError: error,
    });
  });
});

describe('createRequestEpic', () => {
  const next = createAction<number>('@test/NEXT');
  const marbles: Record<string, string> = {a: '---r', b: '-r', x: '-#'};

  it.each([
    // The responses to "a" and "b" both arrive in frame 3. If the requests share a key, only the response to "b" is
    // used.
    ['uses only the latest request', undefined, 'a-b-----', '---(sn)-'],
    ['runs requests with different keys in parallel', (id: string) => id, 'a-b-----', '---(snsn)-'],
    ['uses only the latest request with the same key', (id: string) => id, 'a-a-----', '-----(sn)'],
    ['ignores responses after a reset action', (id: string) => id, 'abc-----', ''],
    ['handles a request that follows a reset action immediately', undefined, 'a(cb)---', '--(sn)--'],
    ['continues after a failure', undefined, 'x--b----', '-f--(sn)'],
  ])('%s', (_name, key, requests, expected) => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const epic = createRequestEpic(loadAsyncAction, id => cold(marbles[id], {r: {items: [1]}}, new Error('no')), {
        key,
        andThen: (_payload, _state, {response: {items}}) => [next(items.length)],
      });
      const actions = {
        a: loadAsyncAction.request('a'),
        b: loadAsyncAction.request('b'),
        x: loadAsyncAction.request('x'),
        c: resetAction(),
      };
      expectObservable(run(epic, hot(requests, actions))).toBe(expected, {
        s: loadAsyncAction.success({items: [1]}),
        n: next(1),
        f: loadAsyncAction.failure(new Error('no')),
      });
    });
  });
});
