import type {Action} from 'redux';

// Must be a type: TypeScript doesn't let you pass an interface where Redux expects an `UnknownAction`.
export type PayloadAction<Payload> = {type: string; payload: Payload};

export interface ActionCreator<Payload> {
  (...args: void extends Payload ? [payload?: Payload] : [payload: Payload]): PayloadAction<Payload>;
  type: string;
  match(action: unknown): action is PayloadAction<Payload>;
}

/** Payload type of an action creator, or `unknown` if only the action's type is known, as in `resetOn`. */
export type PayloadOf<Creator> = Creator extends ActionCreator<infer Payload> ? Payload : unknown;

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
  /** Actions that reset the slice to its initial state. The slice then ignores responses to earlier requests. */
  resetOn?: ReadonlyArray<{type: string}>;
  /**
   * For fetches only: actions that make a pending response outdated. The response is then ignored, but the slice isn't
   * reset.
   */
  dropResponseOn?: ReadonlyArray<{type: string}>;
  /**
   * Message ID of a dialog title that names the operation. Setting it marks the operation as a write request: if the
   * request fails after the worker has left the screen, a dialog with this title appears on whatever screen is open. If
   * the worker logs out during the request, a dialog lists the title. Without a title, responses that arrive after a
   * reset action are ignored.
   */
  failureTitle?: string;
  /**
   * Set this for write requests that affect the focused vehicle (the one whose card is open). Each vehicle then has its
   * own pending request and state.
   */
  perVehicle?: boolean;
}

export interface AsyncActionCreators<Request, Success, Failure = Error> extends AsyncActionOptions {
  request: ActionCreator<Request>;
  success: ActionCreator<Success>;
  failure: ActionCreator<Failure>;
  resetOn: ReadonlyArray<{type: string}>;
}

/** For example, LOAD_START, LOAD_REQUEST and LOAD all result in LOAD_SUCCESS and LOAD_FAILURE. */
function deriveActionTypes(request: string): AsyncActionTypes {
  const name = request.replace(/_(START|REQUEST)$/, '');
  return {request, success: `${name}_SUCCESS`, failure: `${name}_FAILURE`};
}

/**
 * Creates the request, success and failure actions of a server operation. `name` is the type of the request action,
 * from which the other two are derived. Pass all three types if they don't follow this pattern.
 */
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
