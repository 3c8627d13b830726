import groupBy from 'lodash/groupBy';
import type {UnknownAction} from 'redux';
import type {StateObservable} from 'redux-observable';
import {filter, map, mergeMap, type Observable, takeUntil, tap} from 'rxjs';

import {isResponseLost} from '../../http/isResponseLost';
import {showFailureAction} from '../failures/actions';
import type {RootState} from '../rootState';
import type {AsyncActionCreators, PayloadAction} from './actions';
import {type FocusedVehicle, selectFocusedVehicle} from './focusedVehicle';
import {isLateAction, type LateAction, type LateInfo} from './lateAction';

/** A part of what was asked for that the backend has not done, though its answer is a success. */
interface RejectedItem {
  name: string;
  message?: string;
}

export interface WriteOptions<Request, Success> {
  /** Names what the deed is about, for a failure that is told elsewhere. By default found in the payload. */
  getTargetNames?: (payload: Request, state: RootState) => string[];
  /** Finds what a success has refused: told like a failure when no screen shows it any more. */
  getRejectedItems?: (response: Success) => RejectedItem[];
}

/** What the payloads call the things that they are about. */
interface TargetPayload {
  vehicle_uuid?: string;
  vehicleUuid?: string;
  vehicle_uuids?: string[];
  battery_id?: string;
  batteries?: {battery_id: string}[];
}

/** The codes of the vehicles or batteries that a deed is about; without any, that of the one in front. */
function findTargetNames(payload: unknown, focusedVehicle?: FocusedVehicle): string[] {
  if (typeof payload === 'string') return [payload];
  const {vehicle_uuid, vehicleUuid, battery_id, vehicle_uuids = [], batteries = []} = (payload ?? {}) as TargetPayload;
  const names = [...vehicle_uuids, ...batteries.map(battery => battery.battery_id)];
  const name = vehicle_uuid ?? vehicleUuid ?? battery_id ?? (names.length ? undefined : focusedVehicle);
  return name ? [name] : names;
}

/** Some failures carry more than their error. */
const getFailureError = ({payload}: PayloadAction<unknown>): Error =>
  (payload as {error?: Error}).error ?? (payload as Error);

/** Marks the outcome as late, and tells what has failed under the deed's title. */
function createLateActions<Request, Success, Failure>(
  {success, failure, failureTitle: titleIntlId = ''}: AsyncActionCreators<Request, Success, Failure>,
  actions: UnknownAction[],
  late: LateInfo,
  names: string[],
  getRejectedItems: (response: Success) => RejectedItem[] = () => [],
): UnknownAction[] {
  return actions.flatMap((action): UnknownAction[] => {
    if (failure.match(action)) {
      return [
        {...action, late: {...late, isShownElsewhere: true}} satisfies LateAction,
        showFailureAction({titleIntlId, names, error: getFailureError(action)}),
      ];
    }
    if (!success.match(action)) return [action];
    const rejectedItemsByMessage = Object.entries(
      groupBy(getRejectedItems(action.payload), ({message = ''}) => message),
    );
    return [
      // Not a copy, which would no longer be bound to its answer.
      Object.assign(action, {late}),
      ...rejectedItemsByMessage.map(([message, rejectedItems]) =>
        showFailureAction({titleIntlId, names: rejectedItems.map(({name}) => name), error: new Error(message)}),
      ),
    ];
  });
}

/**
 * Runs what a request sets off, and gives its outcome and what follows as one list. Only a deed is ever late; `lost` is
 * what was asked for before, if that answer was lost.
 */
export type RunRequest<Request> = (
  payload: Request,
  getIsLate: () => boolean,
  lost?: Request,
) => Observable<UnknownAction[]>;

interface RequestStreams<Request> {
  /** The requests of the operation, and its clears. */
  next$: Observable<UnknownAction>;
  /** Whether it is a request that takes the place of that one. */
  isNewer: (next: UnknownAction, action: PayloadAction<Request>) => boolean;
}

/** From the opening of a screen, or of a vehicle's card, to its clear. */
interface ScreenVisit<Request> {
  /** Whose card it is. */
  focusedVehicle?: FocusedVehicle;
  /** The type of the clear that has ended it. */
  resetBy?: string;
  /** What was asked for last, if its answer was lost and no success has come since: it may be done. */
  lost?: Request;
}

/**
 * Runs the deeds of one operation. The worker takes them for done, so a deed goes on when its visit is over: no newer
 * request ends it then, no screen shows its outcome, and its failure is told elsewhere.
 */
export function runWriteRequests<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  {next$, isNewer}: RequestStreams<Request>,
  state$: StateObservable<RootState>,
  run: RunRequest<Request>,
  {getTargetNames, getRejectedItems}: WriteOptions<Request, Success>,
): Observable<UnknownAction[]> {
  const {request, failure, perVehicle} = asyncAction;
  /** Those that go on: one for each vehicle, or a single one. */
  const visits = new Map<FocusedVehicle | undefined, ScreenVisit<Request>>();

  const getFocusedVehicle = () => (perVehicle ? selectFocusedVehicle(state$.value) : undefined);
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
    // What is late from the start has a visit of its own, which is over.
    const visit: ScreenVisit<Request> = isLateAction(action)
      ? {focusedVehicle: getFocusedVehicle(), resetBy: action.late.resetBy}
      : getCurrentVisit();
    const getIsLate = () => visit !== getCurrentVisit();
    const names = getTargetNames?.(payload, state$.value) ?? findTargetNames(payload, visit.focusedVehicle);

    function finish(actions: UnknownAction[]): UnknownAction[] {
      const {focusedVehicle, resetBy} = visit;
      const failed = actions.find(failure.match);
      // After a refusal it may still be the lost one that was done.
      if (!failed) visit.lost = undefined;
      else if (isResponseLost(getFailureError(failed))) visit.lost = payload;
      // Where no card is open, none can tell of a failure.
      const isUnseen = getIsLate() || (focusedVehicle === null && failed);
      if (!isUnseen) return actions;
      const late = {...(perVehicle && {vehicle: focusedVehicle}), ...(resetBy && {resetBy})};
      return createLateActions(asyncAction, actions, late, names, getRejectedItems);
    }

    const newer$ = next$.pipe(filter(next => isNewer(next, action) && !isLateAction(next) && !getIsLate()));
    return run(payload, getIsLate, visit.lost).pipe(map(finish), takeUntil(newer$));
  }

  return next$.pipe(
    tap(next => {
      if (!request.match(next)) endCurrentVisit(next);
    }),
    filter(request.match),
    mergeMap(runWriteRequest),
  );
}
