import type {UnknownAction} from 'redux';
import {map} from 'rxjs';

import {
  appStateChangedAction,
  appStateInitAction,
  watchAppStateStartAction,
  watchAppStateStopAction,
} from '../appState/actions';
import type {AppEpic} from '../helpers/epics';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {surviveErrors} from './surviveErrors';

const echoEpic: AppEpic = action$ =>
  action$.pipe(
    map(({type}) => {
      if (type === 'THROW') throw new Error('escaped');
      return {type: `ECHO ${type}`};
    }),
  );

const marbles: Record<string, UnknownAction> = {
  i: appStateInitAction(),
  e: watchAppStateStopAction(),
  t: {type: 'THROW'},
  x: {type: 'X'},
  I: {type: `ECHO ${appStateInitAction.type}`},
  E: {type: `ECHO ${watchAppStateStopAction.type}`},
  X: {type: 'ECHO X'},
  w: watchAppStateStartAction(),
  c: appStateChangedAction('background'),
};

it.each([
  ['reaches all epics again after an error', 'tx', '-X'],
  ['watches the app state again when it was watched', 'i-t---x', 'I-(wc)X'],
  ['leaves the watch ended when it had ended', 'ie-tx', 'IE--X'],
])('%s', (_name, actions, expected) => {
  const captureException = jest.fn();
  runEpicMarbles(({hot, run, expectObservable}) => {
    const state = {appState: {currentState: 'background', isAppDisabled: false}};
    const output = run(surviveErrors([echoEpic]), hot(actions, marbles), state, {crashReporter: {captureException}});
    expectObservable(output).toBe(expected, marbles);
  });
  expect(captureException).toHaveBeenCalledTimes(1);
  expect(captureException).toHaveBeenCalledWith(new Error('escaped'));
});
