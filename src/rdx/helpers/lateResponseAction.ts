import type {UnknownAction} from 'redux';

import type {FocusedVehicleCode} from './focusedVehicle';

export interface LateResponseInfo {
  /** Vehicle whose card was open when the request was sent. */
  vehicle?: FocusedVehicleCode;
  /** Type of the reset action that followed the request. Slices that handle this reset action ignore the response. */
  resetBy?: string;
  /** True if the failure is shown in a separate dialog, so that the screen doesn't show it again. */
  isShownElsewhere?: boolean;
  /**
   * True if the request undoes something that the server may not have done, because the response was lost. The worker
   * doesn't know about this request, so its failure isn't shown.
   */
  isPrecaution?: boolean;
}

/**
 * Action that results from a late response: one that arrived after the worker had left the screen or moved on to
 * another vehicle. See `runWriteRequests`. Background requests carry the same mark, because their responses always
 * count as late.
 */
export interface LateResponseAction extends UnknownAction {
  late: LateResponseInfo;
}

export const isLateResponseAction = (action: UnknownAction): action is LateResponseAction => 'late' in action;

/**
 * Marks a request so that its response always counts as late. Use this if no screen waits for the response: for
 * follow-up requests after the worker has left the screen, or for write requests that run in parallel.
 */
export const markAsBackgroundRequest = (
  request: UnknownAction,
  clear: {type: string},
  options?: Pick<LateResponseInfo, 'isPrecaution'>,
): UnknownAction => ({...request, late: {resetBy: clear.type, ...options}}) satisfies LateResponseAction;
