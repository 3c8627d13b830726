import {SparePartLogs} from '../../helpers/sparePartLogs';

export const usedPartLogs = new SparePartLogs();
export const missingPartLogs = new SparePartLogs();

/**
 * Waits for pending spare part logs before sending a request that ends or pauses a repair, because the backend rejects
 * logs after that. If sending a log fails, the request isn't sent.
 */
export function callAfterPendingSparePartLogs<Result>(
  vehicleUuid: string,
  call: () => Promise<Result>,
): Promise<Result> {
  const pending = [usedPartLogs, missingPartLogs].flatMap(logs => logs.getPending(vehicleUuid) ?? []);
  return pending.length ? Promise.all(pending).then(call) : call();
}
