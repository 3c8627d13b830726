import {createAction, createAsyncAction} from './actions';
import {createRequestEpic} from './epics';
import {createRequestReducer} from './reducers';
import {NetworkRequestState} from './requestState';
import {runEpicMarbles} from './runEpicMarbles';

const load = createAsyncAction<string, {items: number[]}>({
  request: '@test/LOAD_START',
  success: '@test/LOAD_SUCCESS',
  failure: '@test/LOAD_FAILURE',
});
const clear = createAction('@test/CLEAR');

describe('createRequestReducer', () => {
  const reducer = createRequestReducer(load, {keepPayload: true, clearOn: [clear]});
  const start = reducer(undefined, {type: '@@INIT'});

  it('follows one operation from its start to its error and back', () => {
    const started = reducer(start, load.request('a'));
    expect(started).toEqual({requestState: NetworkRequestState.STARTED, requestPayload: 'a'});
    const failed = reducer(started, load.failure(new Error('no')));
    expect(failed).toMatchObject({requestState: NetworkRequestState.ERROR, requestError: new Error('no')});
    expect(reducer(failed, load.request('b'))).not.toHaveProperty('requestError');
    expect(reducer(failed, clear())).toEqual(start);
  });

  it('keeps the old data when an equal reply arrives', () => {
    const first = reducer(start, load.success({items: [1]}));
    expect(reducer(first, load.success({items: [1]})).data).toBe(first.data);
  });
});

describe('createRequestEpic', () => {
  const answers: Record<string, string> = {a: '---r', b: '-r', x: '-#'};

  it.each([
    // The answer to "a" would come at frame 4, after that to "b".
    ['the newest request wins', false, 'a-b-----', '---s----'],
    ['side by side, every answer counts', true, 'a-b-----', '---(ss)-'],
    ['a failure does not end the stream', false, 'x--b----', '-f--s---'],
  ])('%s', (_name, sideBySide, requests, expected) => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const epic = createRequestEpic(load, id => cold(answers[id], {r: {items: [1]}}, new Error('no')), {sideBySide});
      const actions = hot(requests, {a: load.request('a'), b: load.request('b'), x: load.request('x')});
      expectObservable(run(epic, actions)).toBe(expected, {
        s: load.success({items: [1]}),
        f: load.failure(new Error('no')),
      });
    });
  });
});
