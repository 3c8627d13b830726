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

export interface AsyncActionTypes {
  request: string;
  success: string;
  failure: string;
}

export interface AsyncActionCreators<Request, Success, Failure = Error> {
  request: ActionCreator<Request>;
  success: ActionCreator<Success>;
  failure: ActionCreator<Failure>;
}

/** The action triple of one server operation. */
export function createAsyncAction<Request = void, Success = void, Failure = Error>(
  types: AsyncActionTypes,
): AsyncActionCreators<Request, Success, Failure> {
  return {
    request: createAction<Request>(types.request),
    success: createAction<Success>(types.success),
    failure: createAction<Failure>(types.failure),
  };
}
