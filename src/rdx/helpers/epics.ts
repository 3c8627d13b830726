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
  share,
  takeUntil,
  tap,
} from 'rxjs';

import type {EpicDependencies} from '../epicDependencies';
import {reloadWhenErrorDismissed} from '../failures/reloadActions';
import type {RootState} from '../rootState';
import type {ActionCreator, AsyncActionCreators, PayloadAction} from './actions';
import {ActionStream} from './ActionStream';
import {groupResponseActions} from './responseActions';
import {type RunRequest, runWriteRequests, type WriteOptions} from './writeRequests';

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

export interface LatestRequestOptions<Request, Success> extends WriteOptions<Request, Success> {
  /** Requests of different keys run side by side. By default all share one key. */
  key?: (payload: Request) => unknown;
}

export interface RequestEpicOptions<Request, Success> extends LatestRequestOptions<Request, Success> {
  /** Throws for an answer that is none, which then ends as the failure. */
  check?: (response: Success) => void;
  /** Further actions after the success; `state` does not hold the answer yet. Late: the worker has gone on. */
  andThen?: (response: Success, payload: Request, state: RootState, isLate: boolean) => UnknownAction[];
  /**
   * Asks for what is true now. The backend may have done what was asked though the worker is told that it failed, so
   * these follow when the failure is dismissed; `state` is that of this moment.
   */
  reload?: (payload: Request, state: RootState) => UnknownAction[];
}

interface CustomFailureOptions<Request, Failure> {
  toFailure: (error: Error, payload: Request) => Failure;
}

type ApiCall<Request, Success> = (
  payload: Request,
  dependencies: EpicDependencies,
  state: RootState,
  /** What was asked for before, where its answer was lost and no success or clear has come since: it may be done. */
  lost?: Request,
) => ObservableInput<Success>;

/**
 * Runs what the requests of one operation set off. Of one key the newest wins, until a clear: the older HTTP call is not
 * aborted, its answer is dropped. Deeds, which have a title, go on after a clear.
 */
export function runLatestRequest<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  action$: Observable<UnknownAction>,
  state$: StateObservable<RootState>,
  run: RunRequest<Request>,
  {key = () => undefined, ...options}: LatestRequestOptions<Request, Success> = {},
): Observable<UnknownAction> {
  const {request, resetOn, dropResponseOn = [], failureTitle} = asyncAction;
  // Shared, so that a request hears only of what comes after it.
  const next$ = action$.pipe(ofTypes([request, ...resetOn, ...dropResponseOn].map(({type}) => type)), share());
  const isNewer = (next: UnknownAction, {payload}: PayloadAction<Request>) =>
    request.match(next) && key(next.payload) === key(payload);

  const outcome$ = failureTitle
    ? runWriteRequests(asyncAction, {next$, isNewer}, state$, run, options)
    : next$.pipe(
        ofAction(request),
        mergeMap(action => {
          const end$ = next$.pipe(filter(next => !request.match(next) || isNewer(next, action)));
          return run(action.payload, () => false).pipe(takeUntil(end$));
        }),
      );
  // Only here, so that what the success sets off cannot cut off the actions after it.
  return outcome$.pipe(mergeMap(actions => actions));
}

/** The epic of one server operation: its request action starts the call, which ends in the success or the failure action. */
export function createRequestEpic<Request, Success>(
  asyncAction: AsyncActionCreators<Request, Success, Error>,
  call: ApiCall<Request, Success>,
  options?: RequestEpicOptions<Request, Success>,
): AppEpic;
export function createRequestEpic<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  call: ApiCall<Request, Success>,
  options: RequestEpicOptions<Request, Success> & CustomFailureOptions<Request, Failure>,
): AppEpic;
export function createRequestEpic<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  call: ApiCall<Request, Success>,
  {
    check,
    andThen = () => [],
    reload,
    toFailure = error => error as Failure,
    ...options
  }: RequestEpicOptions<Request, Success> & Partial<CustomFailureOptions<Request, Failure>> = {},
): AppEpic {
  const success = asyncAction.success as (payload: Success) => UnknownAction;
  const failure = asyncAction.failure as (payload: Failure) => UnknownAction;
  return (action$, state$, dependencies) =>
    runLatestRequest(
      asyncAction,
      action$,
      state$,
      (payload, getIsLate, lost) => {
        const fail = (error: Error) => failure(toFailure(error, payload));
        return defer(() => call(payload, dependencies, state$.value, lost)).pipe(
          tap(check),
          map(response =>
            groupResponseActions([success(response), ...andThen(response, payload, state$.value, getIsLate())], fail),
          ),
          catchError((error: Error) => {
            if (reload) reloadWhenErrorDismissed(error, state => reload(payload, state));
            return of([fail(error)]);
          }),
        );
      },
      options,
    );
}
