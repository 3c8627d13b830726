import {createUnsettledSparePartLogs} from '../../helpers/sparePartLogs';

/** Changes to the number of used parts that are still being sent, or whose response was lost. */
export const unsettledUsedPartLogs = createUnsettledSparePartLogs();
export const unsettledMissingPartLogs = createUnsettledSparePartLogs();

/**
 * Waits for pending spare part logs before sending a request that ends or pauses a repair, because the backend rejects
 * logs after that. If sending a log fails, the request isn't sent.
 */
export function callAfterPendingSparePartLogs<Result>(
  vehicleUuid: string,
  call: () => Promise<Result>,
): Promise<Result> {
  const logs = [unsettledUsedPartLogs, unsettledMissingPartLogs].flatMap(
    ({inFlight}) => inFlight.get(vehicleUuid) ?? [],
  );
  return logs.length ? Promise.all(logs).then(call) : call();
}
