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
  type OperatorFunction,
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
import {type AppEpic, ofAction, ofTypes} from './epics';

/** What tells one request of an operation from another; never a time or a position, which differ at every tick. */
type GetRequestIdentity<Request> = (payload: Request, state: RootState) => unknown;

/**
 * Pairs each request action with whether the same request is on its way. A tick must not send it again: the new request
 * would drop the answer, and where answers take longer than the period, none would arrive.
 * Stands at the top level of an epic, because it knows only the requests since it was subscribed.
 */
export function withIsInFlight<Request, Success, Failure, Item extends PayloadAction<Request>>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  action$: Observable<UnknownAction>,
  state$: StateObservable<RootState>,
  getIdentity: GetRequestIdentity<Request> = payload => payload,
): OperatorFunction<Item, [Item, boolean]> {
  const {request, success, failure, resetOn, dropResponseOn = []} = asyncAction;
  const inFlight$ = action$.pipe(
    // What was asked for the worker before is never answered.
    ofTypes([request, success, failure, ...resetOn, ...dropResponseOn, ...workerChangeActions].map(({type}) => type)),
    map(action => (request.match(action) ? {identity: getIdentity(action.payload, state$.value)} : null)),
    startWith(null),
  );
  return item$ =>
    item$.pipe(
      withLatestFrom(inFlight$),
      map(([item, inFlight]) => [
        item,
        inFlight !== null && isEqual(inFlight.identity, getIdentity(item.payload, state$.value)),
      ]),
    );
}

interface StopMatcher<Start> {
  /** `start` is what the running poll was started with. */
  match(action: UnknownAction, start: Start): boolean;
}

interface PollOptions<Request, Start> {
  /** Each of these starts the poll afresh. */
  start: ReadonlyArray<ActionCreator<Start>>;
  stop: ReadonlyArray<StopMatcher<Start>>;
  /** Milliseconds between ticks, read anew after each. */
  periodMs: (start: Start, state: RootState) => number;
  /** Milliseconds until the first tick; by default it comes at once. */
  initialDelayMs?: (start: Start, state: RootState) => number;
  /** The payload of every request, read once at the start; null polls nothing. */
  payload?: (start: Start, state: RootState) => Request | null;
  /** Leaves out a tick. */
  skipWhile?: (state: RootState) => boolean;
  /** By default the payload. */
  getIdentity?: GetRequestIdentity<Request>;
}

/**
 * Sends the request again and again. A tick sends nothing while the same request is on its way; only a first tick
 * without delay always asks, because somebody waits for it.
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
        const payload = getPayload?.(action.payload, state$.value);
        if (payload === null) return EMPTY;
        const firstDelay = initialDelayMs(action.payload, state$.value);
        const tick = (isUrgent: boolean) => ({...request(payload as Request), isUrgent});
        return concat(
          timer(firstDelay).pipe(map(() => tick(firstDelay === 0))),
          defer(() => timer(periodMs(action.payload, state$.value))).pipe(
            map(() => tick(false)),
            repeat(),
          ),
        ).pipe(takeUntil(action$.pipe(filter(next => stop.some(matcher => matcher.match(next, action.payload))))));
      }),
      filter(() => !skipWhile(state$.value)),
      withIsInFlight(asyncAction, action$, state$, getIdentity),
      filter(([{isUrgent}, isInFlight]) => isUrgent || !isInFlight),
      map(([{isUrgent: _, ...action}]) => action),
    );
}
