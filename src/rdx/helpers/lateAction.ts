import type {UnknownAction} from 'redux';

import type {FocusedVehicle} from './focusedVehicle';

export interface LateInfo {
  /** Whose card has asked for it. */
  vehicle?: FocusedVehicle;
  /** The type of the clear since the request: the slices that it has emptied stay as they are. */
  resetBy?: string;
  /** The worker hears of it elsewhere, so no screen need tell it again. */
  isShownElsewhere?: boolean;
}

/** An outcome that comes when the worker has gone on. */
export interface LateAction extends UnknownAction {
  late: LateInfo;
}

export const isLateAction = (action: UnknownAction): action is LateAction => 'late' in action;

/** For what no screen waits for: the second request of a deed that was left after the first, or one of several deeds side by side. */
export const makeBackgroundRequest = (request: UnknownAction, clear: {type: string}): UnknownAction =>
  ({...request, late: {resetBy: clear.type}}) satisfies LateAction;
