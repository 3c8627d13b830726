import type {UnknownAction} from 'redux';

import type {RootState} from '../rootState';

type GetReloadActions = (state: RootState) => UnknownAction[];

/** Beside the errors, not in them: they are shown and reported. */
const reloadActionsByError = new WeakMap<object, GetReloadActions>();

/** Lets the actions follow once the worker has dismissed the error. */
export const reloadWhenErrorDismissed = (error: object, getActions: GetReloadActions) =>
  void reloadActionsByError.set(error, getActions);

export function takeReloadActions(error: object): GetReloadActions | undefined {
  const getActions = reloadActionsByError.get(error);
  reloadActionsByError.delete(error);
  return getActions;
}
