import {createLogs} from '../../helpers/logInOrder';

export const runningUsedLogs = createLogs();
export const runningMissingLogs = createLogs();

/** A repair that was left takes no more counts, so it is left once they have arrived. Without them it is not. */
export function callAfterCounts<Answer>(vehicleUuid: string, call: () => Promise<Answer>): Promise<Answer> {
  const logs = [runningUsedLogs, runningMissingLogs].flatMap(({running}) => running.get(vehicleUuid) ?? []);
  return logs.length ? Promise.all(logs).then(call) : call();
}
