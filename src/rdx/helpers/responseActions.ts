import type {UnknownAction} from 'redux';

import {HttpClientError} from '../../http/HttpClientError';
import {crashReporter} from '../../utils/crashReporter';

interface LinkedResponse {
  isRejected: boolean;
  toFailure: (error: Error) => UnknownAction;
}

/** Keyed by action. Don't store this data in the actions themselves, because their contents are compared and stored. */
const responseByAction = new WeakMap<UnknownAction, LinkedResponse>();

/**
 * Links all actions that result from one response. If a reducer throws an error for one of them, the failure action
 * replaces that action and all later ones.
 */
export function linkActionsToResponse(
  actions: UnknownAction[],
  toFailure: LinkedResponse['toFailure'],
): UnknownAction[] {
  const pendingResponse = {isRejected: false, toFailure};
  for (const action of actions) responseByAction.set(action, pendingResponse);
  return actions;
}

export const isFromUnprocessableResponse = (action: UnknownAction) => responseByAction.get(action)?.isRejected ?? false;

/**
 * Converts an error thrown by a reducer into the failure action of the request. Rethrows the error if the action didn't
 * result from a response.
 */
export function convertToFailureAction(action: UnknownAction, error: unknown): UnknownAction {
  const pendingResponse = responseByAction.get(action);
  if (!pendingResponse) throw error;
  pendingResponse.isRejected = true;
  crashReporter.captureException(error);
  return pendingResponse.toFailure(new HttpClientError.ResponseBodyParseError());
}
