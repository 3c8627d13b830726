import type {UnknownAction} from 'redux';
import type {Epic, StateObservable} from 'redux-observable';
import {
  catchError,
  defer,
  filter,
  finalize,
  map,
  mergeMap,
  type Observable,
  type ObservableInput,
  of,
  type OperatorFunction,
  Subject,
  takeUntil,
  tap,
} from 'rxjs';

import {isAnswerLost} from '../../http/isAnswerLost';
import type {EpicDependencies} from '../epicDependencies';
import {reloadWhenDismissed} from '../failures/reloads';
import type {RootState} from '../rootState';
import type {ActionCreator, AsyncActionCreators, PayloadAction} from './actions';
import {ActionStream} from './ActionStream';
import {bindToAnswer} from './answerActions';
import {findNames, getError, isLateOutcome, makeLateOutcome, type Refusal} from './lateOutcome';
import {selectVehicleInFront, type VehicleInFront} from './vehicleInFront';

export type AppEpic = Epic<UnknownAction, UnknownAction, RootState, EpicDependencies>;

/** Lets through the actions of the given types. The store's own stream knows who waits for which. */
export function ofTypes(types: readonly string[]): OperatorFunction<unknown, UnknownAction> {
  const only = filter((action): action is UnknownAction => types.includes((action as UnknownAction).type));
  return source => (source instanceof ActionStream ? source.ofTypes(types) : only(source));
}

/** Lets through the actions of the given creators, typed. */
export function ofAction<Payload>(
  ...creators: ActionCreator<Payload>[]
): OperatorFunction<unknown, PayloadAction<Payload>> {
  return ofTypes(creators.map(({type}) => type)) as OperatorFunction<unknown, PayloadAction<Payload>>;
}

export interface DeedOptions<Request, Success> {
  /** Requests of different keys run side by side. By default all share one key. */
  key?: (payload: Request) => unknown;
  /** Names what the deed is about, for a failure that is told elsewhere. By default found in the payload. */
  about?: (payload: Request, state: RootState) => string[];
  /** Finds what a success has refused: told like a failure when no screen shows it any more. */
  findRefusals?: (answer: Success) => Refusal[];
  /**
   * Asks for what is true now. The backend may have done what was asked though the worker is told that it failed, so
   * these follow when the failure is dismissed; `state` is that of this moment.
   */
  reload?: (payload: Request, state: RootState) => UnknownAction[];
}

export interface RequestEpicOptions<Request, Success> extends DeedOptions<Request, Success> {
  /** Throws for an answer that is none, which then ends as the failure. */
  check?: (answer: Success) => void;
  /** Further actions after the success; `state` does not hold the answer yet. Late: the worker has gone on. */
  andThen?: (answer: Success, payload: Request, state: RootState, isLate: boolean) => UnknownAction[];
}

interface FailureOptions<Request, Failure> {
  toFailure: (error: Error, payload: Request) => Failure;
}

type Call<Request, Success> = (
  payload: Request,
  dependencies: EpicDependencies,
  state: RootState,
  /** What was asked for before, where its answer was lost and no success or clear has come since: it may be done. */
  lost?: Request,
) => ObservableInput<Success>;

interface RunningRequest<Request> {
  payload: Request;
  names: string[];
  /** Whose card has asked for it. */
  inFront?: VehicleInFront;
  /** The type of the clear by which the worker has left it. */
  clearedBy?: string;
  dropped$: Subject<void>;
}

/**
 * Runs what the requests of one operation set off; its outcome and what follows come as one list.
 * Of one key the newest request wins; the older HTTP call is not aborted, its answer is dropped.
 * A deed goes on when the worker has left it: no newer request concerns it then, and its failure is told.
 */
export function runNewest<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  action$: Observable<UnknownAction>,
  state$: StateObservable<RootState>,
  run: (payload: Request, getIsLate: () => boolean, lost?: Request) => Observable<UnknownAction[]>,
  {key = () => undefined, about, findRefusals, reload}: DeedOptions<Request, Success> = {},
): Observable<UnknownAction> {
  const {request, clearOn, failure, title, perVehicle} = asyncAction;
  const running = new Set<RunningRequest<Request>>();
  let lost: Request | undefined;
  const getInFront = () => (perVehicle ? selectVehicleInFront(state$.value) : undefined);
  const isLate = ({clearedBy, inFront}: RunningRequest<Request>) => Boolean(clearedBy) || getInFront() !== inFront;

  const isNewer = (action: PayloadAction<Request>, older: RunningRequest<Request>) =>
    !isLateOutcome(action) && key(action.payload) === key(older.payload);

  function leaveOlder(action: UnknownAction) {
    const isClear = !request.match(action);
    if (isClear) lost = undefined;
    for (const older of running) {
      if (isLate(older)) continue;
      if (isClear && title) older.clearedBy = action.type;
      else if (isClear || isNewer(action, older)) older.dropped$.next();
    }
  }

  function finish(own: RunningRequest<Request>, actions: UnknownAction[]): UnknownAction[] {
    const {payload, names, inFront, clearedBy} = own;
    const failed = actions.find(failure.match);
    const error = failed && getError(failed);
    if (isAnswerLost(error) && !isLate(own)) lost = payload;
    // After a refusal it may still be the lost one that was done.
    else if (!failed) lost = undefined;
    if (error && reload) reloadWhenDismissed(error, state => reload(payload, state));
    // Where no card is open, none can tell of a failure.
    const isUnseen = isLate(own) || (inFront === null && failed);
    if (!title || !isUnseen) return actions;
    const late = {...(perVehicle && {vehicle: inFront}), ...(clearedBy && {clearedBy})};
    return makeLateOutcome(asyncAction, actions, late, names, findRefusals);
  }

  return action$.pipe(
    ofTypes([request, ...clearOn].map(({type}) => type)),
    tap(leaveOlder),
    ofAction(request),
    mergeMap(action => {
      const {payload} = action;
      const inFront = getInFront();
      const own: RunningRequest<Request> = {
        payload,
        names: about?.(payload, state$.value) ?? findNames(payload, inFront),
        inFront,
        clearedBy: isLateOutcome(action) ? action.late.clearedBy : undefined,
        dropped$: new Subject(),
      };
      running.add(own);
      return run(payload, () => isLate(own), lost).pipe(
        map(actions => finish(own, actions)),
        takeUntil(own.dropped$),
        finalize(() => running.delete(own)),
      );
    }),
    // Only here, so that what the success sets off cannot cut off the actions after it.
    mergeMap(actions => actions),
  );
}

/** The epic of one server operation: its request action starts the call, which ends in the success or the failure action. */
export function createRequestEpic<Request, Success>(
  asyncAction: AsyncActionCreators<Request, Success, Error>,
  call: Call<Request, Success>,
  options?: RequestEpicOptions<Request, Success>,
): AppEpic;
export function createRequestEpic<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  call: Call<Request, Success>,
  options: RequestEpicOptions<Request, Success> & FailureOptions<Request, Failure>,
): AppEpic;
export function createRequestEpic<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  call: Call<Request, Success>,
  {
    check,
    andThen = () => [],
    toFailure = error => error as Failure,
    ...options
  }: RequestEpicOptions<Request, Success> & Partial<FailureOptions<Request, Failure>> = {},
): AppEpic {
  const success = asyncAction.success as (payload: Success) => UnknownAction;
  const failure = asyncAction.failure as (payload: Failure) => UnknownAction;
  return (action$, state$, dependencies) =>
    runNewest(
      asyncAction,
      action$,
      state$,
      (payload, getIsLate, lost) => {
        const fail = (error: Error) => failure(toFailure(error, payload));
        return defer(() => call(payload, dependencies, state$.value, lost)).pipe(
          tap(check),
          map(answer => bindToAnswer([success(answer), ...andThen(answer, payload, state$.value, getIsLate())], fail)),
          catchError((error: Error) => of([fail(error)])),
        );
      },
      options,
    );
}
