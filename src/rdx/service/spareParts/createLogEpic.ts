import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import {callInOrder, type RunningCalls} from '../../helpers/callInOrder';
import {type AppEpic, createRequestEpic} from '../../helpers/epics';
import type {SparePartsLog} from './actions';

/** Posts one log of a vehicle after the other. */
export function createLogEpic<Log extends SparePartsLog>(
  log: AsyncActionCreators<Log, Log>,
  post: (payload: Log, dependencies: EpicDependencies) => Promise<unknown>,
): AppEpic {
  return (...app) => {
    // Of this worker alone: a call of the one before may never be answered.
    const running: RunningCalls = new Map();
    return createRequestEpic(log, async (payload, dependencies) => {
      await callInOrder(running, payload.vehicle_uuid, () => post(payload, dependencies));
      return payload;
    })(...app);
  };
}
