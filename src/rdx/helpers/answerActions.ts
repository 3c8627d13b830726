import type {UnknownAction} from 'redux';

import {HttpClientError} from '../../http/HttpClientError';
import {crashReporter} from '../../utils/crashReporter';

interface Answer {
  isRejected: boolean;
  toFailure: (error: Error) => UnknownAction;
}

/** Beside the actions, not in them: what they carry is compared and stored. */
const answers = new WeakMap<UnknownAction, Answer>();

/** Binds the actions that one answer leads to: if a reducer can't read one, the failure takes the place of the rest. */
export function bindToAnswer(actions: UnknownAction[], toFailure: Answer['toFailure']): UnknownAction[] {
  const answer = {isRejected: false, toFailure};
  for (const action of actions) answers.set(action, answer);
  return actions;
}

export const isOfRejectedAnswer = (action: UnknownAction) => answers.get(action)?.isRejected ?? false;

/** Takes what the action's reducer threw, and gives the failure of its request. Other actions throw on. */
export function rejectAnswer(action: UnknownAction, error: unknown): UnknownAction {
  const answer = answers.get(action);
  if (!answer) throw error;
  answer.isRejected = true;
  crashReporter.captureException(error);
  return answer.toFailure(new HttpClientError.ResponseBodyParseError());
}
