import groupBy from 'lodash/groupBy';
import type {UnknownAction} from 'redux';

import {tellFailureAction} from '../failures/actions';
import type {AsyncActionCreators, PayloadAction} from './actions';
import type {VehicleInFront} from './vehicleInFront';

interface Late {
  /** Whose card has asked for it. */
  vehicle?: VehicleInFront;
  /** The type of the clear since the request: the slices that it has emptied stay as they are. */
  clearedBy?: string;
  /** The worker hears of it elsewhere, so no screen need tell it again. */
  isTold?: boolean;
}

/** An outcome that comes when the worker has gone on. */
interface LateOutcome extends UnknownAction {
  late: Late;
}

export const isLateOutcome = (action: UnknownAction): action is LateOutcome => 'late' in action;

/** For what no screen waits for: the second request of a deed that was left after the first, or one of several deeds side by side. */
export const makeLateRequest = (request: UnknownAction, clear: {type: string}): UnknownAction =>
  ({...request, late: {clearedBy: clear.type}}) satisfies LateOutcome;

/** A part of what was asked for that the backend has not done, though its answer is a success. */
export interface Refusal {
  name: string;
  message?: string;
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
export function findNames(payload: unknown, inFront?: VehicleInFront): string[] {
  if (typeof payload === 'string') return [payload];
  const {vehicle_uuid, vehicleUuid, battery_id, vehicle_uuids = [], batteries = []} = (payload ?? {}) as Payload;
  const names = [...vehicle_uuids, ...batteries.map(battery => battery.battery_id)];
  const name = vehicle_uuid ?? vehicleUuid ?? battery_id ?? (names.length ? undefined : inFront);
  return name ? [name] : names;
}

/** Some failures carry more than their error. */
export const getError = ({payload}: PayloadAction<unknown>): Error =>
  (payload as {error?: Error}).error ?? (payload as Error);

/** Marks the outcome as late, and tells what has failed under the deed's title. */
export function makeLateOutcome<Request, Success, Failure>(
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
