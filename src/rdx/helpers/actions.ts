import type {Action} from 'redux';

// A type, not an interface: only a type fits redux's UnknownAction.
export type PayloadAction<Payload> = {type: string; payload: Payload};

export interface ActionCreator<Payload> {
  (...args: void extends Payload ? [payload?: Payload] : [payload: Payload]): PayloadAction<Payload>;
  type: string;
  match(action: unknown): action is PayloadAction<Payload>;
}

export function createAction<Payload = void>(type: string): ActionCreator<Payload> {
  const creator = (payload?: Payload) => (payload === undefined ? {type} : {type, payload});
  return Object.assign(creator, {
    type,
    match: (action: unknown): action is PayloadAction<Payload> => (action as Action | undefined)?.type === type,
  }) as ActionCreator<Payload>;
}

interface AsyncActionTypes {
  request: string;
  success: string;
  failure: string;
}

interface AsyncActionOptions {
  /** Put the slice back to its beginning: what the operation still brings no longer concerns it. */
  resetOn?: ReadonlyArray<{type: string}>;
  /** For what is only loaded: make an answer on its way out of date. It is dropped, and the slice stays as it is. */
  dropResponseOn?: ReadonlyArray<{type: string}>;
  /**
   * For a deed, which the worker takes for done: the title under which its failure is told wherever the worker is by
   * then. Without it nobody hears of what comes after a clear.
   */
  failureTitle?: string;
  /** For a deed done to the vehicle in front: each vehicle has a request and a state of its own. */
  perVehicle?: boolean;
}

export interface AsyncActionCreators<Request, Success, Failure = Error> extends AsyncActionOptions {
  request: ActionCreator<Request>;
  success: ActionCreator<Success>;
  failure: ActionCreator<Failure>;
  resetOn: ReadonlyArray<{type: string}>;
}

/** LOAD_START, LOAD_REQUEST and LOAD all lead to LOAD_SUCCESS and LOAD_FAILURE. */
function deriveActionTypes(request: string): AsyncActionTypes {
  const name = request.replace(/_(START|REQUEST)$/, '');
  return {request, success: `${name}_SUCCESS`, failure: `${name}_FAILURE`};
}

/** The action triple of one server operation, named by its request. Only a triple without the pattern names all three. */
export function createAsyncAction<Request = void, Success = void, Failure = Error>(
  name: string | AsyncActionTypes,
  {resetOn = [], ...options}: AsyncActionOptions = {},
): AsyncActionCreators<Request, Success, Failure> {
  const types = typeof name === 'string' ? deriveActionTypes(name) : name;
  return {
    request: createAction<Request>(types.request),
    success: createAction<Success>(types.success),
    failure: createAction<Failure>(types.failure),
    resetOn,
    ...options,
  };
}
