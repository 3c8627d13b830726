import type {CloseBatteryIssueRequest} from './actions';

/** The key is unique because a battery can have only one issue of each type. */
export const getBatteryIssueKey = ({battery_id, issue_type}: CloseBatteryIssueRequest) => `${battery_id} ${issue_type}`;
