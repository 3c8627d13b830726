import type {UnknownAction} from 'redux';

import type {RootState} from '../rootState';

type GetReloadActions = (state: RootState) => UnknownAction[];

/**
 * Keyed by error. Kept outside the error objects, so that code that displays or reports errors doesn't have to handle
 * these functions.
 */
const reloadActionsByError = new WeakMap<object, GetReloadActions>();

/** Registers actions to dispatch after the worker has dismissed the error. */
export const registerReloadActions = (error: object, getActions: GetReloadActions) =>
  void reloadActionsByError.set(error, getActions);

export function takeReloadActions(error: object): GetReloadActions | undefined {
  const getActions = reloadActionsByError.get(error);
  reloadActionsByError.delete(error);
  return getActions;
}
