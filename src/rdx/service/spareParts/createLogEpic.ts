import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import {type AppEpic, createRequestEpic, type RequestEpicOptions} from '../../helpers/epics';
import {type LogCalls, logInOrder, type Logs} from '../../helpers/logInOrder';
import type {SparePartsLog} from './actions';

/** Posts one log of a vehicle after the other. */
export function createLogEpic<Log extends SparePartsLog>(
  logs: Logs,
  log: AsyncActionCreators<Log, Log>,
  makeCalls: (serverApi: EpicDependencies['serverApi'], vehicleUuid: string) => LogCalls<Log>,
  options?: RequestEpicOptions<Log, Log>,
): AppEpic {
  const epic = createRequestEpic(
    log,
    (payload, {serverApi}) => {
      const uuid = payload.vehicle_uuid;
      return logInOrder(logs, uuid, payload, makeCalls(serverApi, uuid));
    },
    options,
  );
  return (...app) => {
    // The next worker waits for no call of the one before, which may never be answered.
    logs.running.clear();
    return epic(...app);
  };
}
