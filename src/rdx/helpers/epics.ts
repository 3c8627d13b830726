import type {UnknownAction} from 'redux';
import type {Epic, StateObservable} from 'redux-observable';
import {
  catchError,
  defer,
  filter,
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

import type {EpicDependencies} from '../epicDependencies';
import type {RootState} from '../rootState';
import {tellVehicleFailureAction} from '../vehicle/actions';
import type {ActionCreator, AsyncActionCreators, PayloadAction} from './actions';
import {ActionStream} from './ActionStream';
import {bindToAnswer} from './answerActions';
import {type LateOutcome, selectVehicleInFront, type VehicleInFront} from './vehicleInFront';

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

interface RequestEpicOptions<Request, Success> {
  /** Throws for an answer that is none, which then ends as the failure. */
  check?: (answer: Success) => void;
  /** Further actions after the success; `state` does not hold the answer yet. Late: another vehicle is in front now. */
  andThen?: (answer: Success, payload: Request, state: RootState, isLate: boolean) => UnknownAction[];
  /** Requests of different keys run side by side. By default all share one key. */
  key?: (payload: Request) => unknown;
}

interface FailureOptions<Request, Failure> {
  toFailure: (error: Error, payload: Request) => Failure;
}

type Call<Request, Success> = (
  payload: Request,
  dependencies: EpicDependencies,
  state: RootState,
) => ObservableInput<Success>;

/** What the payloads call the thing that they are about. */
type Target = {vehicle_uuid?: string; vehicleUuid?: string; battery_id?: string} | undefined;

/** Tells a failure with the name of its vehicle; the rest only changes what that vehicle's own card will show. */
function makeLateOutcome<Request, Success, Failure>(
  {success, failure, vehicleTitle: titleIntlId = ''}: AsyncActionCreators<Request, Success, Failure>,
  actions: UnknownAction[],
  payload: Request,
  lateFor: VehicleInFront | undefined,
): UnknownAction[] {
  const {vehicle_uuid, vehicleUuid = vehicle_uuid, battery_id} = (payload as Target) ?? {};
  return actions.flatMap((action): UnknownAction[] => {
    // Not a copy, which would no longer be bound to its answer.
    if (success.match(action)) return [Object.assign(action, {lateFor, isTold: false})];
    if (!failure.match(action)) return [action];
    const error = action.payload as Error;
    return [
      {...action, lateFor, isTold: true} satisfies LateOutcome,
      tellVehicleFailureAction({vehicleUuid: vehicleUuid ?? battery_id ?? lateFor ?? '', titleIntlId, error}),
    ];
  });
}

/**
 * Runs what the requests of one operation set off; its outcome and what follows come as one list.
 * Of one key the newest request wins; the older HTTP call is not aborted, its answer is dropped.
 */
export function runNewest<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  action$: Observable<UnknownAction>,
  state$: StateObservable<RootState>,
  run: (payload: Request, getIsLate: () => boolean) => Observable<UnknownAction[]>,
  key: (payload: Request) => unknown = () => undefined,
): Observable<UnknownAction> {
  const {request, clearOn, failure, vehicleTitle} = asyncAction;
  const getInFront = () => (vehicleTitle ? selectVehicleInFront(state$.value) : undefined);
  const news$ = new Subject<{action: UnknownAction; inFront?: VehicleInFront}>();
  return action$.pipe(
    ofTypes([request, ...clearOn].map(({type}) => type)),
    tap(action => news$.next({action, inFront: getInFront()})),
    ofAction(request),
    mergeMap(({payload}) => {
      const inFront = getInFront();
      let isCleared = false;
      const getIsLate = () => isCleared || getInFront() !== inFront;
      const outdated$ = news$.pipe(
        filter(news => news.inFront === inFront),
        filter(({action}) => {
          if (request.match(action)) return key(action.payload) === key(payload);
          isCleared = true;
          // Of what was done to a vehicle a failure is told even then.
          return !vehicleTitle;
        }),
      );
      return run(payload, getIsLate).pipe(
        map(actions => {
          // Where no card is open, none can tell of a failure.
          const isFailure = actions.some(failure.match);
          if (isCleared && !isFailure) return [];
          return getIsLate() || (isFailure && inFront === null)
            ? makeLateOutcome(asyncAction, actions, payload, inFront)
            : actions;
        }),
        takeUntil(outdated$),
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
    key,
    toFailure = error => error as Failure,
  }: RequestEpicOptions<Request, Success> & Partial<FailureOptions<Request, Failure>> = {},
): AppEpic {
  const success = asyncAction.success as (payload: Success) => UnknownAction;
  const failure = asyncAction.failure as (payload: Failure) => UnknownAction;
  return (action$, state$, dependencies) =>
    runNewest(
      asyncAction,
      action$,
      state$,
      (payload, getIsLate) => {
        const fail = (error: Error) => failure(toFailure(error, payload));
        return defer(() => call(payload, dependencies, state$.value)).pipe(
          tap(check),
          map(answer => bindToAnswer([success(answer), ...andThen(answer, payload, state$.value, getIsLate())], fail)),
          catchError((error: Error) => of([fail(error)])),
        );
      },
      key,
    );
}
