import type {UnknownAction} from 'redux';

import type {VehicleInFront} from './vehicleInFront';

export interface Late {
  /** Whose card has asked for it. */
  vehicle?: VehicleInFront;
  /** The type of the clear since the request: the slices that it has emptied stay as they are. */
  clearedBy?: string;
  /** The worker hears of it elsewhere, so no screen need tell it again. */
  isTold?: boolean;
}

/** An outcome that comes when the worker has gone on. */
export interface LateOutcome extends UnknownAction {
  late: Late;
}

export const isLateOutcome = (action: UnknownAction): action is LateOutcome => 'late' in action;

/** For what no screen waits for: the second request of a deed that was left after the first, or one of several deeds side by side. */
export const makeLateRequest = (request: UnknownAction, clear: {type: string}): UnknownAction =>
  ({...request, late: {clearedBy: clear.type}}) satisfies LateOutcome;
