import {applyMiddleware, legacy_createStore, type UnknownAction} from 'redux';
import {combineEpics, createEpicMiddleware as createLibraryMiddleware, type Epic} from 'redux-observable';
import {filter, ignoreElements, map, mergeMap, switchMap, take, takeUntil, tap} from 'rxjs';

import {createAction} from '../helpers/actions';
import {ofAction} from '../helpers/epics';
import {createEpicMiddleware} from './createEpicMiddleware';

const a = createAction('A');
const b = createAction('B');
const actionC = createAction('C');
const stopAction = createAction('STOP');

type State = string[];

/** Records which actions each epic receives, and the state at that time. */
function record(middleware: ReturnType<typeof createEpicMiddleware<State, unknown>>) {
  const seen: string[] = [];
  const see =
    (name: string) =>
    ({type}: {type: string}, state: State) =>
      seen.push(`${name} ${type} ${state.join('')}`);
  const watch =
    (name: string, ...creators: (typeof a)[]): Epic<UnknownAction, UnknownAction, State> =>
    (action$, state$) =>
      action$.pipe(
        ofAction(...creators),
        tap(action => see(name)(action, state$.value)),
        ignoreElements(),
      );
  const rootEpic = combineEpics<UnknownAction, UnknownAction, State, unknown>(
    watch('first', a, b, actionC),
    action$ =>
      action$.pipe(
        ofAction(a),
        mergeMap(() => [b(), actionC()]),
      ),
    (action$, state$) =>
      action$.pipe(
        tap(action => see('all')(action, state$.value)),
        ignoreElements(),
      ),
    // Subscribes to the stream again while an action is being processed.
    (action$, state$) =>
      action$.pipe(
        ofAction(b),
        switchMap(() =>
          action$.pipe(
            ofAction(b, actionC),
            tap(action => see('late')(action, state$.value)),
            take(2),
            takeUntil(action$.pipe(ofAction(stopAction))),
          ),
        ),
        filter(({type}) => type === actionC.type),
        map(() => stopAction()),
      ),
    watch('last', actionC, a, stopAction),
  );
  const store = legacy_createStore(
    (state: State = [], {type}: UnknownAction) => (/^[A-Z]+$/.test(type) ? [...state, type] : state),
    applyMiddleware(middleware),
  );
  middleware.run(rootEpic);
  for (const action of [a(), b(), actionC(), a(), stopAction(), actionC()]) store.dispatch(action);
  return seen;
}

it('passes actions to epics in the same order and with the same state as redux-observable', () => {
  const seen = record(createEpicMiddleware<State, unknown>({dependencies: undefined}));
  expect(seen.length).toBeGreaterThan(20);
  expect(seen).toEqual(record(createLibraryMiddleware() as ReturnType<typeof createEpicMiddleware<State, unknown>>));
});
