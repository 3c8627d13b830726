import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import {callInOrder, type RunningCalls} from '../../helpers/callInOrder';
import {type AppEpic, createRequestEpic, type RequestEpicOptions} from '../../helpers/epics';
import type {SparePartsLog} from './actions';

/** Posts one log of a vehicle after the other. */
export function createLogEpic<Log extends SparePartsLog>(
  running: RunningCalls,
  log: AsyncActionCreators<Log, Log>,
  post: (payload: Log, dependencies: EpicDependencies) => Promise<unknown>,
  options?: RequestEpicOptions<Log, Log>,
): AppEpic {
  const epic = createRequestEpic(
    log,
    async (payload, dependencies) => {
      await callInOrder(running, payload.vehicle_uuid, () => post(payload, dependencies));
      return payload;
    },
    options,
  );
  return (...app) => {
    // The next worker waits for no call of the one before, which may never be answered.
    running.clear();
    return epic(...app);
  };
}
