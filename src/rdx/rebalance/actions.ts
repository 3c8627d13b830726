import {createAction, createAsyncAction} from '../helpers/actions';

export interface RebalanceCheckRequest {
  vehicle_uuid: string;
  is_scanned: boolean;
}

/** From the name of a condition that would fail the task to whether it holds. */
export type RebalanceTaskFailConditions = Record<string, boolean>;

export const resetRebalanceTaskFailConditionAction = createAction('@rebalance/RESET_REBALANCE_TASK_FAIL_CONDITION');

/** Asks whether a deploy here would fail the vehicle's rebalance task. */
export const evaluateRebalanceTaskFailConditionAsyncAction = createAsyncAction<
  RebalanceCheckRequest,
  RebalanceTaskFailConditions
>('@rebalance/EVALUATE_REBALANCE_TASK_FAIL_CONDITION_REQUEST', {resetOn: [resetRebalanceTaskFailConditionAction]});
