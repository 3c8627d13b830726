import groupBy from 'lodash/groupBy';
import type {UnknownAction} from 'redux';
import type {StateObservable} from 'redux-observable';
import {filter, finalize, map, mergeMap, type Observable, takeUntil, tap} from 'rxjs';

import {isResponseLost} from '../../http/isResponseLost';
import {showFailureAction} from '../failures/actions';
import type {RootState} from '../rootState';
import type {AsyncActionCreators, PayloadAction} from './actions';
import {type FocusedVehicleCode, selectFocusedVehicleCode} from './focusedVehicle';
import {isLateResponseAction, type LateResponseAction, type LateResponseInfo} from './lateResponseAction';
import {startWrite} from './pendingWrites';

/** Item that the server rejected, although the request as a whole succeeded. */
interface RejectedItem {
  name: string;
  message?: string;
}

export interface WriteRequestOptions<Request, Success> {
  /**
   * Returns the names of the affected items. They appear behind the `failureTitle`. By default, they are read from the
   * payload.
   */
  getTargetNames?: (payload: Request, state: RootState) => string[];
  /**
   * Returns the items that the server rejected although the request succeeded. If the worker has already left the
   * screen, a dialog shows them.
   */
  getRejectedItems?: (response: Success) => RejectedItem[];
}

/** Payload fields that identify the affected vehicles or batteries. */
interface VehicleOrBatteryPayload {
  vehicle_uuid?: string;
  vehicleUuid?: string;
  vehicle_uuids?: string[];
  battery_id?: string;
  batteries?: {battery_id: string}[];
}

/**
 * Returns the codes of the vehicles or batteries in the payload. If there are none, returns the focused vehicle's code.
 */
function getTargetNamesFromPayload(payload: unknown, focusedVehicle?: FocusedVehicleCode): string[] {
  if (typeof payload === 'string') return [payload];
  const {
    vehicle_uuid,
    vehicleUuid,
    battery_id,
    vehicle_uuids = [],
    batteries = [],
  } = (payload ?? {}) as VehicleOrBatteryPayload;
  const names = [...vehicle_uuids, ...batteries.map(battery => battery.battery_id)];
  const name = vehicle_uuid ?? vehicleUuid ?? battery_id ?? (names.length ? undefined : focusedVehicle);
  return name ? [name] : names;
}

/** The failure payload is either the error itself or an object that contains it. */
const getFailureError = ({payload}: PayloadAction<unknown>): Error =>
  (payload as {error?: Error}).error ?? (payload as Error);

/** Marks the actions from a late response, and adds actions that show failures in a dialog. */
function createLateResponseActions<Request, Success, Failure>(
  {success, failure, failureTitle: titleIntlId = ''}: AsyncActionCreators<Request, Success, Failure>,
  actions: UnknownAction[],
  late: LateResponseInfo,
  names: string[],
  getRejectedItems: (response: Success) => RejectedItem[] = () => [],
): UnknownAction[] {
  return actions.flatMap((action): UnknownAction[] => {
    if (failure.match(action)) {
      return [
        {...action, late: {...late, isShownElsewhere: true}} satisfies LateResponseAction,
        showFailureAction({titleIntlId, names, error: getFailureError(action)}),
      ];
    }
    if (!success.match(action)) return [action];
    const rejectedItemsByMessage = Object.entries(
      groupBy(getRejectedItems(action.payload), ({message = ''}) => message),
    );
    return [
      // Don't copy the action: the copy would lose its link to the response (see `linkActionsToResponse`).
      Object.assign(action, {late}),
      ...rejectedItemsByMessage.map(([message, rejectedItems]) =>
        showFailureAction({titleIntlId, names: rejectedItems.map(({name}) => name), error: new Error(message)}),
      ),
    ];
  });
}

/**
 * Runs a request, and emits its result and all follow-up actions as one array. For write requests, `getIsLate` returns
 * true once the worker has left the screen. For fetches, it always returns false. `lost` is the payload of an earlier
 * request whose response was lost, if there is one.
 */
export type RunRequest<Request> = (
  payload: Request,
  getIsLate: () => boolean,
  lost?: Request,
) => Observable<UnknownAction[]>;

interface RequestStreamOptions<Request> {
  /** Emits the requests and reset actions of the operation. */
  next$: Observable<UnknownAction>;
  /** True if `next` is a request that replaces `action`. */
  isNewer: (next: UnknownAction, action: PayloadAction<Request>) => boolean;
}

/** Time from when a screen or vehicle card opens until its reset action is dispatched. */
interface ScreenVisit<Request> {
  /** Vehicle whose card is open. */
  focusedVehicle?: FocusedVehicleCode;
  /** Type of the reset action that ended the visit. */
  resetBy?: string;
  /**
   * Payload of the last request whose response was lost, unless a later one succeeded. The server may have processed
   * that request.
   */
  lost?: Request;
}

/**
 * Runs the write requests of one operation. The worker assumes that they succeed, so they continue after the worker has
 * left the screen.
 *
 * Two terms are used throughout the app:
 * - A late response arrives after the worker has left the screen or moved on to another vehicle. The screen can't show
 *   its result anymore, so failures appear in a dialog on whatever screen is open.
 * - A lost response never arrives, for example because the connection broke. The server may have processed the request,
 *   so a retry must not repeat its effect.
 */
export function runWriteRequests<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  {next$, isNewer}: RequestStreamOptions<Request>,
  state$: StateObservable<RootState>,
  run: RunRequest<Request>,
  {getTargetNames, getRejectedItems}: WriteRequestOptions<Request, Success>,
): Observable<UnknownAction[]> {
  const {request, success, failure, failureTitle = '', perVehicle} = asyncAction;
  /** Visits that haven't ended, keyed by focused vehicle. If the operation isn't `perVehicle`, there is only one. */
  const visits = new Map<FocusedVehicleCode | undefined, ScreenVisit<Request>>();

  const getFocusedVehicle = () => (perVehicle ? selectFocusedVehicleCode(state$.value) : undefined);
  const getCurrentVisit = () => {
    const focusedVehicle = getFocusedVehicle();
    const visit = visits.get(focusedVehicle) ?? {focusedVehicle};
    visits.set(focusedVehicle, visit);
    return visit;
  };
  const endCurrentVisit = ({type}: UnknownAction) => {
    getCurrentVisit().resetBy = type;
    visits.delete(getFocusedVehicle());
  };

  function runWriteRequest(action: PayloadAction<Request>): Observable<UnknownAction[]> {
    const {payload} = action;
    // A background request doesn't belong to the current visit. Give it a separate visit that has already ended, so
    // that its response counts as late.
    const visit: ScreenVisit<Request> = isLateResponseAction(action)
      ? {focusedVehicle: getFocusedVehicle(), resetBy: action.late.resetBy}
      : getCurrentVisit();
    const getIsLate = () => visit !== getCurrentVisit();
    const names = getTargetNames?.(payload, state$.value) ?? getTargetNamesFromPayload(payload, visit.focusedVehicle);
    const isPrecaution = isLateResponseAction(action) && action.late.isPrecaution;
    const endWrite = startWrite({titleIntlId: failureTitle, names});

    function finish(actions: UnknownAction[]): UnknownAction[] {
      const {focusedVehicle, resetBy} = visit;
      const failed = actions.find(failure.match);
      const hasRejectedItems = actions.some(
        action => success.match(action) && getRejectedItems?.(action.payload).length,
      );
      // Don't wait for `run` to complete. After a lost response, it may keep checking whether the server has processed
      // the request.
      if (failed || hasRejectedItems) endWrite(!isPrecaution);
      // Keep `lost` after a rejection: the server may have rejected this request because it had processed the lost one.
      if (!failed) visit.lost = undefined;
      else if (isResponseLost(getFailureError(failed))) visit.lost = payload;
      // Null means that no card is open, so no screen can show the failure.
      const isUnseen = getIsLate() || (focusedVehicle === null && failed);
      if (!isUnseen) return actions;
      const late = {...(perVehicle && {vehicle: focusedVehicle}), ...(resetBy && {resetBy})};
      const lateActions = createLateResponseActions(asyncAction, actions, late, names, getRejectedItems);
      return isPrecaution ? lateActions.filter(next => !showFailureAction.match(next)) : lateActions;
    }

    const newer$ = next$.pipe(filter(next => isNewer(next, action) && !isLateResponseAction(next) && !getIsLate()));
    return run(payload, getIsLate, visit.lost).pipe(
      map(finish),
      takeUntil(newer$),
      finalize(() => endWrite()),
    );
  }

  return next$.pipe(
    tap(next => {
      if (!request.match(next)) endCurrentVisit(next);
    }),
    filter(request.match),
    mergeMap(runWriteRequest),
  );
}
