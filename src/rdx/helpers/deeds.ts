import groupBy from 'lodash/groupBy';
import type {UnknownAction} from 'redux';
import type {StateObservable} from 'redux-observable';
import {filter, map, mergeMap, type Observable, takeUntil, tap} from 'rxjs';

import {isAnswerLost} from '../../http/isAnswerLost';
import {tellFailureAction} from '../failures/actions';
import type {RootState} from '../rootState';
import type {AsyncActionCreators, PayloadAction} from './actions';
import {isLateOutcome, type Late, type LateOutcome} from './lateOutcome';
import {selectVehicleInFront, type VehicleInFront} from './vehicleInFront';

/** A part of what was asked for that the backend has not done, though its answer is a success. */
interface Refusal {
  name: string;
  message?: string;
}

export interface DeedOptions<Request, Success> {
  /** Names what the deed is about, for a failure that is told elsewhere. By default found in the payload. */
  about?: (payload: Request, state: RootState) => string[];
  /** Finds what a success has refused: told like a failure when no screen shows it any more. */
  findRefusals?: (answer: Success) => Refusal[];
}

/** What the payloads call the things that they are about. */
interface Payload {
  vehicle_uuid?: string;
  vehicleUuid?: string;
  vehicle_uuids?: string[];
  battery_id?: string;
  batteries?: {battery_id: string}[];
}

/** The codes of the vehicles or batteries that a deed is about; without any, that of the one in front. */
function findNames(payload: unknown, inFront?: VehicleInFront): string[] {
  if (typeof payload === 'string') return [payload];
  const {vehicle_uuid, vehicleUuid, battery_id, vehicle_uuids = [], batteries = []} = (payload ?? {}) as Payload;
  const names = [...vehicle_uuids, ...batteries.map(battery => battery.battery_id)];
  const name = vehicle_uuid ?? vehicleUuid ?? battery_id ?? (names.length ? undefined : inFront);
  return name ? [name] : names;
}

/** Some failures carry more than their error. */
const getError = ({payload}: PayloadAction<unknown>): Error => (payload as {error?: Error}).error ?? (payload as Error);

/** Marks the outcome as late, and tells what has failed under the deed's title. */
function makeLateOutcome<Request, Success, Failure>(
  {success, failure, title: titleIntlId = ''}: AsyncActionCreators<Request, Success, Failure>,
  actions: UnknownAction[],
  late: Late,
  names: string[],
  findRefusals: (answer: Success) => Refusal[] = () => [],
): UnknownAction[] {
  return actions.flatMap((action): UnknownAction[] => {
    if (failure.match(action)) {
      return [
        {...action, late: {...late, isTold: true}} satisfies LateOutcome,
        tellFailureAction({titleIntlId, names, error: getError(action)}),
      ];
    }
    if (!success.match(action)) return [action];
    const refusals = Object.entries(groupBy(findRefusals(action.payload), ({message = ''}) => message));
    return [
      // Not a copy, which would no longer be bound to its answer.
      Object.assign(action, {late}),
      ...refusals.map(([message, refused]) =>
        tellFailureAction({titleIntlId, names: refused.map(({name}) => name), error: new Error(message)}),
      ),
    ];
  });
}

/**
 * Runs what a request sets off, and gives its outcome and what follows as one list. Only a deed is ever late; `lost` is
 * what was asked for before, if that answer was lost.
 */
export type Run<Request> = (payload: Request, getIsLate: () => boolean, lost?: Request) => Observable<UnknownAction[]>;

interface Requests<Request> {
  /** The requests of the operation, and its clears. */
  next$: Observable<UnknownAction>;
  /** Whether it is a request that takes the place of that one. */
  isNewer: (next: UnknownAction, action: PayloadAction<Request>) => boolean;
}

/** From the opening of a screen, or of a vehicle's card, to its clear. */
interface Visit<Request> {
  /** Whose card it is. */
  inFront?: VehicleInFront;
  /** The type of the clear that has ended it. */
  clearedBy?: string;
  /** What was asked for last, if its answer was lost and no success has come since: it may be done. */
  lost?: Request;
}

/**
 * Runs the deeds of one operation. The worker takes them for done, so a deed goes on when its visit is over: no newer
 * request ends it then, no screen shows its outcome, and its failure is told elsewhere.
 */
export function runDeeds<Request, Success, Failure>(
  asyncAction: AsyncActionCreators<Request, Success, Failure>,
  {next$, isNewer}: Requests<Request>,
  state$: StateObservable<RootState>,
  run: Run<Request>,
  {about, findRefusals}: DeedOptions<Request, Success>,
): Observable<UnknownAction[]> {
  const {request, failure, perVehicle} = asyncAction;
  /** Those that go on: one for each vehicle, or a single one. */
  const visits = new Map<VehicleInFront | undefined, Visit<Request>>();

  const getInFront = () => (perVehicle ? selectVehicleInFront(state$.value) : undefined);
  const getVisit = () => {
    const inFront = getInFront();
    const visit = visits.get(inFront) ?? {inFront};
    visits.set(inFront, visit);
    return visit;
  };
  const endVisit = ({type}: UnknownAction) => {
    getVisit().clearedBy = type;
    visits.delete(getInFront());
  };

  function runDeed(action: PayloadAction<Request>): Observable<UnknownAction[]> {
    const {payload} = action;
    // What is late from the start has a visit of its own, which is over.
    const visit: Visit<Request> = isLateOutcome(action)
      ? {inFront: getInFront(), clearedBy: action.late.clearedBy}
      : getVisit();
    const getIsLate = () => visit !== getVisit();
    const names = about?.(payload, state$.value) ?? findNames(payload, visit.inFront);

    function finish(actions: UnknownAction[]): UnknownAction[] {
      const {inFront, clearedBy} = visit;
      const failed = actions.find(failure.match);
      // After a refusal it may still be the lost one that was done.
      if (!failed) visit.lost = undefined;
      else if (isAnswerLost(getError(failed))) visit.lost = payload;
      // Where no card is open, none can tell of a failure.
      const isUnseen = getIsLate() || (inFront === null && failed);
      if (!isUnseen) return actions;
      const late = {...(perVehicle && {vehicle: inFront}), ...(clearedBy && {clearedBy})};
      return makeLateOutcome(asyncAction, actions, late, names, findRefusals);
    }

    const newer$ = next$.pipe(filter(next => isNewer(next, action) && !isLateOutcome(next) && !getIsLate()));
    return run(payload, getIsLate, visit.lost).pipe(map(finish), takeUntil(newer$));
  }

  return next$.pipe(
    tap(next => {
      if (!request.match(next)) endVisit(next);
    }),
    filter(request.match),
    mergeMap(runDeed),
  );
}
