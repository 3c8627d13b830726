import {createUnsettledLogs} from '../../helpers/sparePartLogs';

/** Those on their way, and those whose answers were lost. */
export const unsettledUsedPartLogs = createUnsettledLogs();
export const unsettledMissingPartLogs = createUnsettledLogs();

/** A repair that was left takes no more counts, so it is left once they have arrived. Without them it is not. */
export function callAfterPendingLogs<Result>(vehicleUuid: string, call: () => Promise<Result>): Promise<Result> {
  const logs = [unsettledUsedPartLogs, unsettledMissingPartLogs].flatMap(
    ({inFlight}) => inFlight.get(vehicleUuid) ?? [],
  );
  return logs.length ? Promise.all(logs).then(call) : call();
}
