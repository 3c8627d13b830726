import type {UnknownAction} from 'redux';
import type {Epic} from 'redux-observable';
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
import type {ActionCreator, AsyncActionCreators, PayloadAction} from './actions';
import {ActionStream} from './ActionStream';
import {bindToAnswer} from './answerActions';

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
  /** Further actions after the success; `state` does not hold the answer yet. */
  andThen?: (answer: Success, payload: Request, state: RootState) => UnknownAction[];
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

/**
 * The epic of one server operation: its request action starts the call, which ends in the success or the failure action.
 * Of one key the newest request wins; the older HTTP call is not aborted, its answer is dropped.
 */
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
    andThen = () => [],
    key = () => undefined,
    toFailure = error => error as Failure,
  }: RequestEpicOptions<Request, Success> & Partial<FailureOptions<Request, Failure>> = {},
): AppEpic {
  const {request} = asyncAction;
  const success = asyncAction.success as (payload: Success) => UnknownAction;
  const failure = asyncAction.failure as (payload: Failure) => UnknownAction;
  return (action$, state$, dependencies) => {
    const run = (payload: Request): Observable<UnknownAction[]> => {
      const fail = (error: Error) => failure(toFailure(error, payload));
      return defer(() => call(payload, dependencies, state$.value)).pipe(
        map(answer => bindToAnswer([success(answer), ...andThen(answer, payload, state$.value)], fail)),
        catchError((error: Error) => of([fail(error)])),
      );
    };
    const news$ = new Subject<UnknownAction>();
    return action$.pipe(
      ofTypes([request, ...asyncAction.clearOn].map(({type}) => type)),
      tap(action => news$.next(action)),
      ofAction(request),
      mergeMap(({payload}) => {
        const outdated$ = news$.pipe(filter(action => !request.match(action) || key(action.payload) === key(payload)));
        return run(payload).pipe(takeUntil(outdated$));
      }),
      // Only here, so that what the success sets off cannot cut off the actions after it.
      mergeMap(actions => actions),
    );
  };
}
