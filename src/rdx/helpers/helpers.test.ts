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
])('%s names the outcomes', (name, ...outcomes) => {
  const {request, success, failure} = createAsyncAction(name);
  expect([request.type, success.type, failure.type]).toEqual([name, ...outcomes]);
});

describe('createRequestReducer', () => {
  const reducer = createRequestReducer(loadAsyncAction, {keepPayload: true});
  const start = reducer(undefined, {type: '@@INIT'});

  it('follows one operation from its start to its error and back', () => {
    const started = reducer(start, loadAsyncAction.request('a'));
    expect(started).toEqual({requestState: NetworkRequestState.STARTED, requestPayload: 'a'});
    const failed = reducer(started, loadAsyncAction.failure(new Error('no')));
    expect(failed).toMatchObject({requestState: NetworkRequestState.ERROR, requestError: new Error('no')});
    expect(reducer(failed, loadAsyncAction.request('b'))).not.toHaveProperty('requestError');
    expect(reducer(failed, resetAction())).toEqual(start);
  });

  it('keeps the old data when an equal reply arrives', () => {
    const first = reducer(start, loadAsyncAction.success({items: [1]}));
    expect(reducer(first, loadAsyncAction.success({items: [1]})).data).toBe(first.data);
  });

  it('refuses an answer that lacks its list', () => {
    const ofList = createRequestReducer(loadAsyncAction, {toData: ({items}) => items});
    const first = ofList(undefined, loadAsyncAction.success({items: [1]}));
    expect(() => ofList(first, loadAsyncAction.success({} as never))).toThrow('lacks its list');
  });
});

describe('namedRequestHandlers', () => {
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
  ])('forgets to what the slice begins with: %s', (_name, empty) => {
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
  const answers: Record<string, string> = {a: '---r', b: '-r', x: '-#'};

  it.each([
    // The answer to "a" would come at frame 4, after that to "b".
    ['the newest request wins', undefined, 'a-b-----', '---(sn)-'],
    ['requests of different keys run side by side', (id: string) => id, 'a-b-----', '---(snsn)-'],
    ['of one key the newest wins', (id: string) => id, 'a-a-----', '-----(sn)'],
    ['an outcome after a clear does not count', (id: string) => id, 'abc-----', ''],
    ['a request right after a clear counts', undefined, 'a(cb)---', '--(sn)--'],
    ['a failure does not end the stream', undefined, 'x--b----', '-f--(sn)'],
  ])('%s', (_name, key, requests, expected) => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const epic = createRequestEpic(loadAsyncAction, id => cold(answers[id], {r: {items: [1]}}, new Error('no')), {
        key,
        andThen: ({items}) => [next(items.length)],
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
