import type {EpicDependencies} from '../epicDependencies';
import type {AsyncActionCreators} from './actions';
import {type AppEpic, createRequestEpic, type RequestEpicOptions} from './epics';
import type {SparePartLog, SparePartLogApi, SparePartLogs} from './sparePartLogs';

/** Creates an epic that sends spare part logs. `getKey` returns the vehicle or battery that a log belongs to. */
export function createSparePartLogEpic<Log extends SparePartLog>(
  logs: SparePartLogs,
  log: AsyncActionCreators<Log, Log>,
  getKey: (payload: Log) => string,
  createLogApi: (serverApi: EpicDependencies['serverApi'], key: string) => SparePartLogApi<Log>,
  options?: RequestEpicOptions<Log, Log>,
): AppEpic {
  const epic = createRequestEpic(
    log,
    (payload, {serverApi}) => {
      const key = getKey(payload);
      return logs.sendInOrder(key, payload, createLogApi(serverApi, key));
    },
    options,
  );
  return (...app) => {
    // Epics restart when another worker logs in.
    logs.reset();
    return epic(...app);
  };
}
