import type {UnknownAction} from 'redux';

import type {FocusedVehicle} from './focusedVehicle';

export interface LateInfo {
  /** Vehicle whose card sent the request. */
  vehicle?: FocusedVehicle;
  /** Type of the reset action that followed the request. Slices that handle this reset action ignore the response. */
  resetBy?: string;
  /** True if a dialog shows the failure, so that the screen doesn't have to. */
  isShownElsewhere?: boolean;
}

/**
 * Result of a late response: one that arrived after the worker had left the screen or moved on to another vehicle. See
 * `runWriteRequests`.
 */
export interface LateAction extends UnknownAction {
  late: LateInfo;
}

export const isLateAction = (action: UnknownAction): action is LateAction => 'late' in action;

/**
 * Marks a request as late from the start, because no screen waits for its response. Use this for a follow-up request
 * after the worker has left the screen, or for write requests that run in parallel.
 */
export const makeBackgroundRequest = (request: UnknownAction, clear: {type: string}): UnknownAction =>
  ({...request, late: {resetBy: clear.type}}) satisfies LateAction;
