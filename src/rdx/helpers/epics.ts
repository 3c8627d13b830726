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
import {registerReloadActions} from '../failures/reloadActions';
import type {RootState} from '../rootState';
import type {AsyncActionCreators, PayloadAction, PayloadOf} from './actions';
import {ActionStream} from './ActionStream';
import {linkActionsToResponse} from './responseActions';
import {type RunRequest, runWriteRequests, type WriteRequestOptions} from './writeRequests';

export type AppEpic = Epic<UnknownAction, UnknownAction, RootState, EpicDependencies>;

/** Filters actions by action creator. If the source is the store's `ActionStream`, uses its fast lookup by type. */
export function ofAction<Creators extends ReadonlyArray<{type: string}>>(
  ...creators: Creators
): OperatorFunction<unknown, PayloadAction<PayloadOf<Creators[number]>>> {
  type Action = PayloadAction<PayloadOf<Creators[number]>>;
  const types = creators.map(({type}) => type);
  const only = filter((action): action is Action => types.includes((action as Action).type));
  return source => (source instanceof ActionStream ? (source.ofTypes(types) as Observable<Action>) : only(source));
}

export interface LatestRequestOptions<Request, Success> extends WriteRequestOptions<Request, Success> {
  /**
   * Returns the key of a request. Requests with different keys run in parallel, and a newer request replaces a pending
   * one with the same key (for the exceptions, see `runLatestRequest`). By default, all requests share one key.
   */
  key?: (payload: Request) => unknown;
}

export interface RequestEpicOptions<Request, Success> extends LatestRequestOptions<Request, Success> {
  /** Throw an error here if the response is malformed. The request then fails. */
  check?: (response: Success) => void;
  /**
   * Returns actions to dispatch after the success action. `state` doesn't include the response yet. `isLate` is true if
   * the worker has left the screen or moved on to another vehicle.
   */
  andThen?: (payload: Request, state: RootState, result: {response: Success; isLate: boolean}) => UnknownAction[];
  /**
   * Returns actions that refetch the affected data. They are dispatched when the worker dismisses the error, because
   * the server may have processed the request despite the error. `state` is the state at that time.
   */
  reload?: (payload: Request, state: RootState) => UnknownAction[];
}

interface CustomFailurePayloadOptions<Request, Failure> {
  toFailure: (error: Error, payload: Request) => Failure;
}

type ApiCall<Request, Success> = (
  payload: Request,
  dependencies: EpicDependencies,
  state: RootState,
  /**
   * Payload of the last request whose response was lost, unless a success or a reset action followed. The server may
   * have processed that request.
   */
  lost?: Request,
) => ObservableInput<Success>;

/**
 * Runs the requests of one operation. A newer request with the same key replaces a pending one: the older HTTP call
 * isn't aborted, but its response is ignored. Reset actions also cause pending responses to be ignored.
 *
 * Write requests (operations with a `failureTitle`) are different: they continue after a reset action. A newer request
 * doesn't replace them if the worker has left the screen or the vehicle. Background requests never replace them.
 */
export function runLatestRequest<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  action$: Observable<UnknownAction>,
  state$: StateObservable<RootState>,
  run: RunRequest<Request>,
  {key = () => undefined, ...options}: LatestRequestOptions<Request, Success> = {},
): Observable<UnknownAction> {
  const {request, resetOn, dropResponseOn = [], failureTitle} = asyncAction;
  // Share the stream, so that `takeUntil` also sees resets and newer requests that are already queued.
  const next$ = action$.pipe(ofAction(request, ...resetOn, ...dropResponseOn), share());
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
  // Flatten the arrays here, after `takeUntil`. Otherwise, if the success action triggered a reset or a new request,
  // the actions after it would be lost.
  return outcome$.pipe(mergeMap(actions => actions));
}

/**
 * Creates the epic for a server operation. Each request action starts an API call, which results in the success or
 * failure action.
 */
export function createRequestEpic<Request, Success>(
  asyncAction: AsyncActionCreators<Request, Success, Error>,
  call: ApiCall<Request, Success>,
  options?: RequestEpicOptions<Request, Success>,
): AppEpic;
export function createRequestEpic<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  call: ApiCall<Request, Success>,
  options: RequestEpicOptions<Request, Success> & CustomFailurePayloadOptions<Request, Failure>,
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
  }: RequestEpicOptions<Request, Success> & Partial<CustomFailurePayloadOptions<Request, Failure>> = {},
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
          map(response => {
            const next = andThen(payload, state$.value, {response, isLate: getIsLate()});
            return linkActionsToResponse([success(response), ...next], fail);
          }),
          catchError((error: Error) => {
            if (reload) registerReloadActions(error, state => reload(payload, state));
            return of([fail(error)]);
          }),
        );
      },
      options,
    );
}
