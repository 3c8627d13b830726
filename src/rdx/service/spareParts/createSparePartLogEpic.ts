import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import {type AppEpic, createRequestEpic, type RequestEpicOptions} from '../../helpers/epics';
import {sendSparePartLogInOrder, type SparePartLogApi, type UnsettledSparePartLogs} from '../../helpers/sparePartLogs';
import type {SparePartsLogRequest} from './actions';

/**
 * Creates an epic that sends spare part logs, which tell the backend how many parts were used or are missing. Logs for
 * the same vehicle are sent one at a time.
 */
export function createSparePartLogEpic<Log extends SparePartsLogRequest>(
  logs: UnsettledSparePartLogs,
  log: AsyncActionCreators<Log, Log>,
  createLogApi: (serverApi: EpicDependencies['serverApi'], vehicleUuid: string) => SparePartLogApi<Log>,
  options?: RequestEpicOptions<Log, Log>,
): AppEpic {
  const epic = createRequestEpic(
    log,
    (payload, {serverApi}) => {
      const uuid = payload.vehicle_uuid;
      return sendSparePartLogInOrder(logs, uuid, payload, createLogApi(serverApi, uuid));
    },
    options,
  );
  return (...app) => {
    // Epics restart when another worker logs in. The previous worker's pending logs may never complete, so don't wait
    // for them.
    logs.inFlight.clear();
    return epic(...app);
  };
}
