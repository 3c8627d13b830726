import type {ActionCreator, AsyncActionCreators} from '../helpers/actions';
import {createReducer, createRequestFieldHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';

/** The request of a form, which stays open after a failure. */
export interface FormRequestState<Request> {
  requestState: NetworkRequestState;
  requestError: Error | null;
  /** What was last asked for. */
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

/** What has failed, once the worker has dismissed the error and is back at the form. */
export const getFailedRequest = <Request>({requestState, requestError, requestPayload}: FormRequestState<Request>) =>
  requestState === NetworkRequestState.ERROR && !requestError ? requestPayload : undefined;
