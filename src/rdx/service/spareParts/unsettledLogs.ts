import {createLogs} from '../../helpers/logInOrder';

/** Those on their way, and those whose answers were lost. */
export const unsettledUsedLogs = createLogs();
export const unsettledMissingLogs = createLogs();

/** A repair that was left takes no more counts, so it is left once they have arrived. Without them it is not. */
export function callAfterCounts<Answer>(vehicleUuid: string, call: () => Promise<Answer>): Promise<Answer> {
  const logs = [unsettledUsedLogs, unsettledMissingLogs].flatMap(({running}) => running.get(vehicleUuid) ?? []);
  return logs.length ? Promise.all(logs).then(call) : call();
}
