import type {UnknownAction} from 'redux';
import type {Epic} from 'redux-observable';
import {
  catchError,
  filter,
  from,
  map,
  mergeMap,
  type Observable,
  type ObservableInput,
  of,
  type OperatorFunction,
  switchMap,
} from 'rxjs';

import type {EpicDependencies} from '../epicDependencies';
import type {RootState} from '../rootState';
import type {ActionCreator, AsyncActionCreators, PayloadAction} from './actions';

export type AppEpic = Epic<UnknownAction, UnknownAction, RootState, EpicDependencies>;

/** Lets through the actions of the given creators, typed. */
export function ofAction<Payload>(
  ...creators: ActionCreator<Payload>[]
): OperatorFunction<unknown, PayloadAction<Payload>> {
  return filter((action): action is PayloadAction<Payload> => creators.some(creator => creator.match(action)));
}

interface RunRequestOptions {
  /** By default the newest request wins; the older HTTP call is not aborted, its answer is dropped. */
  sideBySide?: boolean;
}

/**
 * Runs one server operation for each item: success or failure action, with the error caught inside,
 * so that one failed call never ends the stream.
 */
export function runRequest<Input, Success>(
  asyncAction: Pick<AsyncActionCreators<never, Success, Error>, 'success' | 'failure'>,
  call: (input: Input) => ObservableInput<Success>,
  {sideBySide = false}: RunRequestOptions = {},
): OperatorFunction<Input, UnknownAction> {
  const success = asyncAction.success as unknown as (payload: Success) => UnknownAction;
  const run = (input: Input): Observable<UnknownAction> =>
    of(input).pipe(
      mergeMap(value => from(call(value))),
      map(success),
      catchError((error: Error) => of(asyncAction.failure(error))),
    );
  return sideBySide ? mergeMap(run) : switchMap(run);
}

/** The epic of one server operation: its request action starts the call. */
export function createRequestEpic<Request, Success>(
  asyncAction: AsyncActionCreators<Request, Success, Error>,
  call: (payload: Request, dependencies: EpicDependencies, state: RootState) => ObservableInput<Success>,
  options?: RunRequestOptions,
): AppEpic {
  return (action$, state$, dependencies) =>
    action$.pipe(
      ofAction(asyncAction.request),
      runRequest(
        asyncAction,
        ({payload}: PayloadAction<Request>) => call(payload, dependencies, state$.value),
        options,
      ),
    );
}
