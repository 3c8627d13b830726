import type {ActionCreator, AsyncActionCreators} from '../helpers/actions';
import {createReducer, createRequestFieldHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';

/** Request state of a form that stays open after a failure. */
export interface FormRequestState<Request> {
  requestState: NetworkRequestState;
  requestError: Error | null;
  requestPayload?: Request;
}

export function createFormRequestReducer<Request, Success>(
  asyncAction: AsyncActionCreators<Request, Success>,
  dismissErrorAction: ActionCreator<void>,
) {
  const initialState: FormRequestState<Request> = {requestState: NetworkRequestState.NOT_REQUESTED, requestError: null};
  return createReducer(initialState, [
    ...createRequestFieldHandlers(initialState, asyncAction, {requestState: 'requestState', error: 'requestError'}),
    on(asyncAction.request, (state, requestPayload) => ({...state, requestPayload})),
    on(dismissErrorAction, state => ({...state, requestError: null})),
  ]);
}

/** Returns the payload of a failed request, once the worker has dismissed the error and returned to the form. */
export const getFailedRequestPayload = <Request>({
  requestState,
  requestError,
  requestPayload,
}: FormRequestState<Request>) =>
  requestState === NetworkRequestState.ERROR && !requestError ? requestPayload : undefined;
