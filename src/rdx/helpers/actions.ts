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
  /** Put the slice back to its beginning; a call that still runs goes on, but its outcome no longer counts. */
  clearOn?: ReadonlyArray<{type: string}>;
  /**
   * For what is done to the vehicle in front: the title under which a failure is told once another one is there.
   * Each vehicle then has a request and a state of its own.
   */
  vehicleTitle?: string;
}

interface Clearable {
  clearOn: ReadonlyArray<{type: string}>;
}

export interface AsyncActionCreators<Request, Success, Failure = Error>
  extends Clearable, Omit<AsyncActionOptions, 'clearOn'> {
  request: ActionCreator<Request>;
  success: ActionCreator<Success>;
  failure: ActionCreator<Failure>;
}

/** LOAD_START, LOAD_REQUEST and LOAD all lead to LOAD_SUCCESS and LOAD_FAILURE. */
function deriveTypes(request: string): AsyncActionTypes {
  const name = request.replace(/_(START|REQUEST)$/, '');
  return {request, success: `${name}_SUCCESS`, failure: `${name}_FAILURE`};
}

/** The action triple of one server operation, named by its request. Only a triple without the pattern names all three. */
export function createAsyncAction<Request = void, Success = void, Failure = Error>(
  name: string | AsyncActionTypes,
  {clearOn = [], vehicleTitle}: AsyncActionOptions = {},
): AsyncActionCreators<Request, Success, Failure> {
  const types = typeof name === 'string' ? deriveTypes(name) : name;
  return {
    request: createAction<Request>(types.request),
    success: createAction<Success>(types.success),
    failure: createAction<Failure>(types.failure),
    clearOn,
    ...(vehicleTitle && {vehicleTitle}),
  };
}

/** Whether the action clears what the operation has brought or will bring. */
export const isClearedBy = ({clearOn}: Clearable, action: Action) => clearOn.some(({type}) => type === action.type);
