import type {UnknownAction} from 'redux';

import type {RootState} from '../rootState';

type GetActions = (state: RootState) => UnknownAction[];

/** Beside the errors, not in them: they are shown and reported. */
const reloads = new WeakMap<object, GetActions>();

/** Lets the actions follow once the worker has dismissed the error. */
export const reloadWhenDismissed = (error: object, getActions: GetActions) => void reloads.set(error, getActions);

export function takeReload(error: object): GetActions | undefined {
  const getActions = reloads.get(error);
  reloads.delete(error);
  return getActions;
}
