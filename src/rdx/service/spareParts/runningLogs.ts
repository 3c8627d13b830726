import type {RunningCalls} from '../../helpers/logInOrder';

/** Of each vehicle. */
export const runningUsedLogs: RunningCalls = new Map();
export const runningMissingLogs: RunningCalls = new Map();

/** A repair that was left takes no more counts, so it is left once they have arrived. Without them it is not. */
export function callAfterCounts<Answer>(vehicleUuid: string, call: () => Promise<Answer>): Promise<Answer> {
  const logs = [runningUsedLogs, runningMissingLogs].flatMap(running => running.get(vehicleUuid) ?? []);
  return logs.length ? Promise.all(logs).then(call) : call();
}
