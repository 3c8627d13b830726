import type {BatteryIssueRequest} from './actions';

/** A battery has an issue of a type only once. */
export const getBatteryIssueKey = ({battery_id, issue_type}: BatteryIssueRequest) => `${battery_id} ${issue_type}`;
