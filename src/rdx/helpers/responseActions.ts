import type {UnknownAction} from 'redux';

import {HttpClientError} from '../../http/HttpClientError';
import {crashReporter} from '../../utils/crashReporter';

interface PendingResponse {
  isRejected: boolean;
  toFailure: (error: Error) => UnknownAction;
}

/** Beside the actions, not in them: what they carry is compared and stored. */
const responseByAction = new WeakMap<UnknownAction, PendingResponse>();

/** Binds the actions that one answer leads to: if a reducer can't read one, the failure takes the place of the rest. */
export function groupResponseActions(
  actions: UnknownAction[],
  toFailure: PendingResponse['toFailure'],
): UnknownAction[] {
  const pendingResponse = {isRejected: false, toFailure};
  for (const action of actions) responseByAction.set(action, pendingResponse);
  return actions;
}

export const isFromRejectedResponse = (action: UnknownAction) => responseByAction.get(action)?.isRejected ?? false;

/** Takes what the action's reducer threw, and gives the failure of its request. Other actions throw on. */
export function rejectResponse(action: UnknownAction, error: unknown): UnknownAction {
  const pendingResponse = responseByAction.get(action);
  if (!pendingResponse) throw error;
  pendingResponse.isRejected = true;
  crashReporter.captureException(error);
  return pendingResponse.toFailure(new HttpClientError.ResponseBodyParseError());
}
