import {createSelector} from 'reselect';

import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

export const selectRebalanceTaskFailConditionsState = (state: RootState) => state.rebalance.taskFailConditions;
export const selectRebalanceTaskFailConditions = (state: RootState) =>
  selectRebalanceTaskFailConditionsState(state).requestResponse;
export const selectIsRebalanceCheckPending = (state: RootState) =>
  selectRebalanceTaskFailConditionsState(state).requestState === NetworkRequestState.STARTED;

export const selectIsRebalancePossibleWithoutErrors = createSelector(
  [selectRebalanceTaskFailConditions],
  conditions => conditions !== null && !Object.values(conditions).includes(true),
);

export const selectRebalanceTaskFailConditionsVehicleUuid = (state: RootState) =>
  selectRebalanceTaskFailConditionsState(state).requestPayload?.vehicle_uuid ?? null;
export const selectRebalanceTaskFailConditionsVehicleIsScanned = (state: RootState) =>
  selectRebalanceTaskFailConditionsState(state).requestPayload?.is_scanned ?? null;

/**
 * Returns the first condition that is met. Returns undefined while a check is in flight, because `requestResponse`
 * still contains the result of the previous check.
 */
export function selectRebalanceTaskFailureReason(state: RootState): string | undefined {
  const {requestState, requestPayload, requestResponse} = selectRebalanceTaskFailConditionsState(state);
  if (requestState !== NetworkRequestState.SUCCESS || !requestPayload || !requestResponse) return undefined;
  return Object.keys(requestResponse).find(name => requestResponse[name]);
}
