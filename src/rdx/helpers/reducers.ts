import isEqual from 'fast-deep-equal';
import type {Reducer, UnknownAction} from 'redux';

import type {ActionCreator, AsyncActionCreators, PayloadOf} from './actions';
import {keepStatePerVehicle} from './focusedVehicle';
import {isLateResponseAction} from './lateResponseAction';
import {initialRequestState, NetworkRequestState, type RequestSlice} from './requestState';

export interface ActionHandler<State> {
  types: string[];
  handle(state: State, payload: unknown): State;
}

/** Defines how a slice changes in response to one or more actions. Pass the result to `createReducer`. */
export function on<State, Creator extends {type: string}>(
  creators: Creator | readonly Creator[],
  handle: (state: State, payload: PayloadOf<Creator>) => State,
): ActionHandler<State> {
  const list = Array.isArray(creators) ? (creators as Creator[]) : [creators as Creator];
  return {types: list.map(({type}) => type), handle: handle as ActionHandler<State>['handle']};
}

/**
 * Replaces Redux Toolkit's `createReducer`, which is too slow for 20,000 vehicles because it wraps the state in Immer
 * drafts. The app doesn't use Redux Toolkit at all, so it also has its own `createAction`.
 */
export function createReducer<State>(initialState: State, handlers: ActionHandler<State>[]): Reducer<State> {
  const byType = new Map<string, ActionHandler<State>['handle'][]>();
  for (const {types, handle} of handlers) {
    for (const type of types) byType.set(type, [...(byType.get(type) ?? []), handle]);
  }
  return (state = initialState, action: UnknownAction) => {
    // This slice has been reset since the request, so ignore the late response. Other slices still handle it.
    if (isLateResponseAction(action) && byType.has(action.late.resetBy ?? '')) return state;
    return (byType.get(action.type) ?? []).reduce((current, handle) => handle(current, action.payload), state);
  };
}

/** Returns the old reference if nothing has changed, so that polling doesn't cause re-renders. */
export function keepPreviousIfEqual<Value>(previous: Value, next: Value): Value {
  // Storing `undefined` would break every screen that renders the list.
  if (next === undefined && Array.isArray(previous)) throw new TypeError('The response has no list');
  return isEqual(previous, next) ? previous : next;
}

/** Names of the state's fields that can store a `Value`. */
type FieldNameForValue<State, Value> = {
  [Field in keyof State]-?: [Value] extends [State[Field]] ? Field : never;
}[keyof State];

interface RequestFieldOptions<State, Success, Failure> {
  requestState: FieldNameForValue<State, NetworkRequestState>;
  error?: FieldNameForValue<State, Failure>;
  response?: FieldNameForValue<State, Success>;
  /** Set this to reset the previous response when a new request starts or fails. */
  shouldResetResponse?: boolean;
  /** Actions that reset the error and the request state. */
  dismissErrorOn?: ActionCreator<void> | ActionCreator<void>[];
  /** Set this if the reset action should reset only part of the slice, and add your own handler for it. */
  hasCustomReset?: boolean;
}

/**
 * Creates the request, success and failure handlers for a slice that tracks several requests or has its own field
 * names. Fields are reset to their initial values. To change other fields in response to the same actions, add your
 * own handlers after the returned ones.
 */
export function createRequestFieldHandlers<State extends object, Request, Success, Failure>(
  initialState: State,
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  {
    requestState,
    error,
    response,
    shouldResetResponse,
    dismissErrorOn = [],
    hasCustomReset,
  }: RequestFieldOptions<State, Success, Failure>,
): ActionHandler<State>[] {
  const resetFields = (state: State, ...fields: Array<keyof State | false | undefined>): State => {
    const next = {...state};
    for (const field of fields) {
      if (!field) continue;
      if (field in initialState) next[field] = initialState[field];
      else delete next[field];
    }
    return next;
  };
  const responseToReset = shouldResetResponse && response;
  return [
    on(asyncAction.request, (state: State) => ({
      ...resetFields(state, error, responseToReset),
      [requestState]: NetworkRequestState.STARTED,
    })),
    on(asyncAction.success, (state: State, payload) => ({
      ...state,
      [requestState]: NetworkRequestState.SUCCESS,
      ...(response && {[response]: keepPreviousIfEqual<unknown>(state[response], payload)}),
    })),
    on(asyncAction.failure, (state: State, failure) => ({
      ...resetFields(state, responseToReset),
      [requestState]: NetworkRequestState.ERROR,
      ...(error && {[error]: failure}),
    })),
    on(dismissErrorOn, (state: State) => ({
      ...resetFields(state, error),
      [requestState]: NetworkRequestState.NOT_REQUESTED,
    })),
    on(hasCustomReset ? [] : asyncAction.resetOn, () => initialState),
  ];
}

interface RequestHandlerOptions {
  /** Set this to store the request's payload in `requestPayload`. */
  keepPayload?: boolean;
  /** Set this if the response shouldn't be stored in `data`. */
  ignoreResponse?: boolean;
}

/** Like `createRequestFieldHandlers`, but for a slice that tracks only one server operation. */
export function createRequestHandlers<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  {keepPayload, ignoreResponse}: RequestHandlerOptions = {},
): ActionHandler<RequestSlice<Success, Request, Failure>>[] {
  type Slice = RequestSlice<Success, Request, Failure>;
  return [
    ...createRequestFieldHandlers<Slice, Request, Success, Failure>(initialRequestState, asyncAction, {
      requestState: 'requestState',
      error: 'requestError',
      response: ignoreResponse ? undefined : 'data',
    }),
    on(asyncAction.request, (state: Slice, requestPayload) => (keepPayload ? {...state, requestPayload} : state)),
  ];
}

export function createRequestReducer<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  options?: RequestHandlerOptions,
): Reducer<RequestSlice<Success, Request, Failure>> {
  const reducer = createReducer<RequestSlice<Success, Request, Failure>>(
    initialRequestState,
    createRequestHandlers(asyncAction, options),
  );
  return asyncAction.perVehicle ? keepStatePerVehicle(reducer) : reducer;
}
