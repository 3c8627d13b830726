import type {UnknownAction} from 'redux';

import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import {callInOrder, type RunningCalls} from '../../helpers/callInOrder';
import {type AppEpic, createRequestEpic} from '../../helpers/epics';
import {reloadWhenLate} from '../reloadWhenLate';
import type {SparePartsLog} from './actions';

/** Posts one log of a vehicle after the other. */
export function createLogEpic<Log extends SparePartsLog>(
  log: AsyncActionCreators<Log, Log>,
  post: (payload: Log, dependencies: EpicDependencies) => Promise<unknown>,
  reloadCounts: (vehicleUuid: string) => UnknownAction,
): AppEpic {
  return (...app) => {
    // Of this worker alone: a call of the one before may never be answered.
    const running: RunningCalls = new Map();
    return createRequestEpic(
      log,
      async (payload, dependencies) => {
        await callInOrder(running, payload.vehicle_uuid, () => post(payload, dependencies));
        return payload;
      },
      // The next count is sent as a total, so that one on top of an old total would lose a part.
      {andThen: reloadWhenLate(reloadCounts)},
    )(...app);
  };
}
