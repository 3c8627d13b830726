import type {EpicDependencies} from '../../epicDependencies';
import type {AsyncActionCreators} from '../../helpers/actions';
import {type AppEpic, createRequestEpic, type RequestEpicOptions} from '../../helpers/epics';
import {sendSparePartLogInOrder, type SparePartLogApi, type UnsettledLogs} from '../../helpers/sparePartLogs';
import type {SparePartsLog} from './actions';

/** Posts one log of a vehicle after the other. */
export function createSparePartLogEpic<Log extends SparePartsLog>(
  logs: UnsettledLogs,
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
    // The next worker waits for no call of the one before, which may never be answered.
    logs.inFlight.clear();
    return epic(...app);
  };
}
