import isEqual from 'fast-deep-equal';
import type {UnknownAction} from 'redux';
import type {StateObservable} from 'redux-observable';
import {
  concat,
  defer,
  EMPTY,
  filter,
  map,
  type Observable,
  repeat,
  startWith,
  switchMap,
  takeUntil,
  timer,
  withLatestFrom,
} from 'rxjs';

import {workerChangeActions} from '../../session/workerChangeActions';
import type {RootState} from '../rootState';
import type {ActionCreator, AsyncActionCreators, PayloadAction} from './actions';
import {type AppEpic, ofAction} from './epics';

/**
 * Returns the values that identify a request: two requests with equal values count as the same. Leave out times and
 * positions, because they change with every tick.
 */
type GetRequestIdentity<Request> = (payload: Request, state: RootState) => unknown;

/**
 * Emits a function that returns true if a request with the given payload is in flight. Polls must not repeat a pending
 * request, because its response would then be ignored. If responses took longer than the polling period, none would
 * ever be used.
 *
 * Call this when the epic starts, not inside `switchMap`, because it only knows requests that were sent after it
 * subscribed.
 */
export function watchIsInFlight<Request, Success, Failure>(
  {request, success, failure, resetOn, dropResponseOn = []}: AsyncActionCreators<Request, Success, Failure>,
  action$: Observable<UnknownAction>,
  state$: StateObservable<RootState>,
  getIdentity: GetRequestIdentity<Request> = payload => payload,
): Observable<(payload: Request) => boolean> {
  return action$.pipe(
    // After a login or logout, pending requests never get a response, so they no longer count as in flight.
    ofAction(request, success, failure, ...resetOn, ...dropResponseOn, ...workerChangeActions),
    map(action => (request.match(action) ? {identity: getIdentity(action.payload, state$.value)} : null)),
    startWith(null),
    map(inFlight => payload => inFlight !== null && isEqual(inFlight.identity, getIdentity(payload, state$.value))),
  );
}

interface PollStopMatcher<Start> {
  /** `start` is the payload of the action that started the poll. */
  match(action: UnknownAction, start: Start): boolean;
}

interface PollOptions<Request, Start> {
  /** Each of these actions starts or restarts the poll. */
  start: ReadonlyArray<ActionCreator<Start>>;
  stop: ReadonlyArray<PollStopMatcher<Start>>;
  /** Milliseconds until the next tick. Called again after each tick. */
  periodMs: (start: Start, state: RootState) => number;
  /** Milliseconds until the first tick. Default: 0. */
  initialDelayMs?: (start: Start, state: RootState) => number;
  /**
   * Returns the payload for every request that the poll sends, or null to send none. Called once when the poll starts.
   */
  payload?: (start: Start, state: RootState) => Request | null;
  /** Ticks are skipped while this returns true. */
  skipWhile?: (state: RootState) => boolean;
  /** By default, requests are identified by their payload. */
  getIdentity?: GetRequestIdentity<Request>;
}

/**
 * Repeats a request periodically. A tick is skipped while `skipWhile` is true, and while the same request is in flight.
 * But a first tick without a delay doesn't wait for a request in flight, because the worker is waiting for the
 * response.
 */
export function createPollEpic<Request, Success, Failure, Start>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  options: PollOptions<Request, Start> &
    (void extends Request ? unknown : Required<Pick<PollOptions<Request, Start>, 'payload'>>),
): AppEpic {
  const {
    start,
    stop,
    periodMs,
    initialDelayMs = () => 0,
    payload: getPayload,
    skipWhile = () => false,
    getIdentity,
  } = options;
  const request = asyncAction.request as (payload: Request) => PayloadAction<Request>;
  return (action$, state$) =>
    action$.pipe(
      ofAction(...start),
      switchMap(action => {
        const payload = getPayload?.(action.payload, state$.value) as Request | null;
        if (payload === null) return EMPTY;
        const firstDelay = initialDelayMs(action.payload, state$.value);
        const firstTick$ = timer(firstDelay).pipe(map(() => ({payload, isUrgent: firstDelay === 0})));
        const laterTicks$ = defer(() => timer(periodMs(action.payload, state$.value))).pipe(
          map(() => ({payload, isUrgent: false})),
          repeat(),
        );
        const stop$ = action$.pipe(filter(next => stop.some(matcher => matcher.match(next, action.payload))));
        return concat(firstTick$, laterTicks$).pipe(takeUntil(stop$));
      }),
      filter(() => !skipWhile(state$.value)),
      withLatestFrom(watchIsInFlight(asyncAction, action$, state$, getIdentity)),
      filter(([{payload, isUrgent}, isInFlight]) => isUrgent || !isInFlight(payload)),
      map(([{payload}]) => request(payload)),
    );
}
