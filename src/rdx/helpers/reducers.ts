import isEqual from 'fast-deep-equal';
import type {Reducer, UnknownAction} from 'redux';

import type {ActionCreator, AsyncActionCreators} from './actions';
import {keepStatePerVehicle} from './focusedVehicle';
import {isLateAction} from './lateAction';
import {initialRequestState, NetworkRequestState, type RequestSlice} from './requestState';

interface ActionHandler<State> {
  types: string[];
  handle(state: State, payload: unknown): State;
}

/** One row of a reducer: what the state becomes on any of the given actions. */
export function on<State, Payload>(
  creators: ActionCreator<Payload> | ReadonlyArray<ActionCreator<Payload>>,
  handle: (state: State, payload: Payload) => State,
): ActionHandler<State> {
  const list = Array.isArray(creators) ? (creators as ActionCreator<Payload>[]) : [creators as ActionCreator<Payload>];
  return {types: list.map(({type}) => type), handle: handle as ActionHandler<State>['handle']};
}

/** No library's reducer: its drafts cost time at 20,000 vehicles, which is why actions and reducers are our own. */
export function createReducer<State>(initialState: State, handlers: ActionHandler<State>[]): Reducer<State> {
  const byType = new Map<string, ActionHandler<State>['handle'][]>();
  for (const {types, handle} of handlers) {
    for (const type of types) byType.set(type, [...(byType.get(type) ?? []), handle]);
  }
  return (state = initialState, action: UnknownAction) => {
    // What was cleared does not concern this slice any more, though it may concern a list.
    if (isLateAction(action) && byType.has(action.late.resetBy ?? '')) return state;
    return (byType.get(action.type) ?? []).reduce((current, handle) => handle(current, action.payload), state);
  };
}

/** Gives back the old reference when nothing changed, so that a poll redraws nothing. */
export function keepIfEqual<Value>(previous: Value, next: Value): Value {
  // Stored, the gap would break every screen that draws the list.
  if (next === undefined && Array.isArray(previous)) throw new TypeError('The answer lacks its list');
  return isEqual(previous, next) ? previous : next;
}

/** The slice's fields that can hold such a value. */
type FieldFor<State, Value> = {
  [Field in keyof State]-?: [Value] extends [State[Field]] ? Field : never;
}[keyof State];

interface RequestFieldNames<State, Success, Failure> {
  requestState: FieldFor<State, NetworkRequestState>;
  error?: FieldFor<State, Failure>;
  response?: FieldFor<State, Success>;
  /** A request and a failure forget the answer of before. */
  shouldResetResponse?: boolean;
  /** Forget the error and that there was a request. */
  dismissErrorOn?: ActionCreator<void> | ActionCreator<void>[];
  /** A clear concerns only a part of the slice: a row of its own says which. */
  hasCustomReset?: boolean;
}

/**
 * The usual transitions for a slice with field names of its own, or with several requests. A field that is forgotten
 * becomes what it is in the initial state. Rows after these add what else a request changes.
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
  }: RequestFieldNames<State, Success, Failure>,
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
      ...(response && {[response]: keepIfEqual<unknown>(state[response], payload)}),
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
    {types: hasCustomReset ? [] : asyncAction.resetOn.map(({type}) => type), handle: () => initialState},
  ];
}

interface RequestHandlersOptions<Data, Success> {
  /** Keeps only a part of the success payload. */
  toData?: (payload: Success, previous: Data | undefined) => Data;
  /** Remembers what the operation was asked for. */
  keepPayload?: boolean;
}

/** The same for a slice that tracks one server operation and nothing else. */
export function createRequestHandlers<Request, Success, Failure, Data = Success>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  {toData = payload => payload as unknown as Data, keepPayload}: RequestHandlersOptions<Data, Success> = {},
): ActionHandler<RequestSlice<Data, Request, Failure>>[] {
  type Slice = RequestSlice<Data, Request, Failure>;
  return [
    ...createRequestFieldHandlers<Slice, Request, Success, Failure>(initialRequestState, asyncAction, {
      requestState: 'requestState',
      error: 'requestError',
    }),
    on(asyncAction.request, (state: Slice, requestPayload) => (keepPayload ? {...state, requestPayload} : state)),
    on(asyncAction.success, (state: Slice, payload) => ({
      ...state,
      data: keepIfEqual(state.data, toData(payload, state.data)),
    })),
  ];
}

export function createRequestReducer<Request, Success, Failure, Data = Success>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  options?: RequestHandlersOptions<Data, Success>,
): Reducer<RequestSlice<Data, Request, Failure>> {
  const reducer = createReducer<RequestSlice<Data, Request, Failure>>(
    initialRequestState,
    createRequestHandlers(asyncAction, options),
  );
  return asyncAction.perVehicle ? keepStatePerVehicle(reducer) : reducer;
}
