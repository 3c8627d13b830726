import {applyMiddleware, legacy_createStore as createStore, type Middleware} from 'redux';
import {filter, ignoreElements, map, mergeMap, of, tap} from 'rxjs';

import type {EpicDependencies} from '../epicDependencies';
import type {AppEpic} from '../helpers/epics';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import type {RootState} from '../rootState';
import {createEpicMiddleware} from './createEpicMiddleware';
import {restartEpicsOnError} from './restartEpicsOnError';

const echoEpic: AppEpic = action$ =>
  action$.pipe(
    map(({type}) => {
      if (type === 'THROW') throw new Error('escaped');
      return {type: `ECHO ${type}`};
    }),
  );

it('restarts all epics after an error', () => {
  const captureException = jest.fn();
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('tx', {t: {type: 'THROW'}, x: {type: 'X'}});
    const output = run(restartEpicsOnError([echoEpic]), actions, {}, {crashReporter: {captureException}});
    expectObservable(output).toBe('-x', {x: {type: 'ECHO X'}});
  });
  expect(captureException).toHaveBeenCalledTimes(1);
  expect(captureException).toHaveBeenCalledWith(new Error('escaped'));
});

it('delivers actions that are emitted at the start to all epics, even after an asynchronous error', async () => {
  let heard = 0;
  const greetingEpic: AppEpic = () => of({type: 'HELLO'});
  const failingEpic: AppEpic = action$ =>
    action$.pipe(
      filter(({type}) => type === 'THROW'),
      mergeMap(() => Promise.reject(new Error('escaped'))),
    );
  const listeningEpic: AppEpic = action$ =>
    action$.pipe(
      filter(({type}) => type === 'HELLO'),
      tap(() => (heard += 1)),
      ignoreElements(),
    );
  const dependencies = {crashReporter: {captureException: jest.fn()}} as unknown as EpicDependencies;
  const middleware = createEpicMiddleware<RootState, EpicDependencies>({dependencies});
  const store = createStore(() => ({}), applyMiddleware(middleware as Middleware));
  middleware.run(restartEpicsOnError([greetingEpic, failingEpic, listeningEpic]));
  expect(heard).toBe(1);
  store.dispatch({type: 'THROW'});
  await new Promise(resolve => setTimeout(resolve));
  expect(heard).toBe(2);
});
