import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceTriageEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceTriageEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type TriageEndpoints = typeof serviceTriageEndpoints;

export const clearVehicleTriageFetchStateAction = createAction('@service/CLEAR_VEHICLE_TRIAGE_FETCH_STATE');
export const clearVehicleTriageStartStateAction = createAction('@service/CLEAR_VEHICLE_TRIAGE_START_STATE');
export const resetVehicleTriageStateAction = createAction('@service/RESET_VEHICLE_TRIAGE_STATE');

export const fetchVehicleTriageOpenAction = createAsyncAction<
  BodyOf<TriageEndpoints['serviceTriageGetOpen']>,
  ResponseOf<TriageEndpoints['serviceTriageGetOpen']>
>('@service/FETCH_VEHICLE_TRIAGE_OPEN_REQUEST', {resetOn: [resetVehicleTriageStateAction]});
export const startVehicleTriageAction = createAsyncAction<
  BodyOf<TriageEndpoints['serviceTriageStart']>,
  ResponseOf<TriageEndpoints['serviceTriageStart']>
>('@service/START_VEHICLE_TRIAGE_REQUEST', {
  resetOn: [resetVehicleTriageStateAction],
  failureTitle: $tk.views.RepairCardScreen.assignVehicleServiceDifficultyLevel,
});
