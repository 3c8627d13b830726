import {createAction, createAsyncAction} from '../helpers/actions';

export interface RebalanceCheckRequest {
  vehicle_uuid: string;
  is_scanned: boolean;
}

/** Conditions that would make the rebalance task fail, keyed by name. The value is true if the condition is met. */
export type RebalanceTaskFailConditions = Record<string, boolean>;

export const resetRebalanceTaskFailConditionAction = createAction('@rebalance/RESET_REBALANCE_TASK_FAIL_CONDITION');

/** Checks whether deploying the vehicle here would make its rebalance task fail. */
export const evaluateRebalanceTaskFailConditionAsyncAction = createAsyncAction<
  RebalanceCheckRequest,
  RebalanceTaskFailConditions
>('@rebalance/EVALUATE_REBALANCE_TASK_FAIL_CONDITION_REQUEST', {resetOn: [resetRebalanceTaskFailConditionAction]});
