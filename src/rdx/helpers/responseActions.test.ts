import {applyMiddleware, legacy_createStore, type Middleware, type UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';

import {HttpClientError} from '../../http/HttpClientError';
import {crashReporter} from '../../utils/crashReporter';
import {createEpicMiddleware} from '../store/createEpicMiddleware';
import {createAction, createAsyncAction} from './actions';
import {createPollEpic} from './createPollEpic';
import {createRequestEpic} from './epics';
import {createReducer, createRequestHandlers, on} from './reducers';

const loadAsyncAction = createAsyncAction<void, {items: number[]}>('@test/LOAD_START');
const start = createAction('@test/POLL_START');
const followUpAction = createAction<unknown>('@test/FOLLOW');
const {request, success, failure} = loadAsyncAction;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('fails the request if a reducer cannot read its response, and continues polling', async () => {
  const report = jest.spyOn(crashReporter, 'captureException');
  const responses: unknown[] = [{}, {items: [1]}];
  const epics = createEpicMiddleware<unknown, unknown>({dependencies: {}});
  const types: string[] = [];
  const log: Middleware = () => next => action => {
    const result = next(action);
    types.push((action as UnknownAction).type);
    return result;
  };
  const reducer = createReducer({}, [
    ...createRequestHandlers(loadAsyncAction),
    on(success, (state, {items}) => ({...state, count: items.length})),
  ]);
  const store = legacy_createStore(reducer, applyMiddleware(epics as Middleware, log));
  epics.run(
    combineEpics(
      createRequestEpic(loadAsyncAction, async () => responses.shift() as {items: number[]}, {
        andThen: () => [followUpAction(1)],
      }),
      createPollEpic(loadAsyncAction, {start: [start], stop: [], periodMs: () => 1000}),
    ) as never,
  );

  store.dispatch(start());
  await jest.advanceTimersByTimeAsync(500);
  expect(types).toEqual([start.type, request.type, failure.type]);
  expect(store.getState()).toMatchObject({requestError: new HttpClientError.ResponseBodyParseError()});
  expect(report).toHaveBeenCalledWith(expect.any(TypeError));
  await jest.advanceTimersByTimeAsync(1000);
  expect(types.slice(3)).toEqual([request.type, success.type, followUpAction.type]);
  expect(store.getState()).toMatchObject({count: 1});

  expect(() => store.dispatch(success({} as never))).toThrow(TypeError);
});
