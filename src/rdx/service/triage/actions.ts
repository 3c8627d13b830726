import type {BodyOf, ReplyOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceTriageEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceTriageEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';

type Endpoints = typeof serviceTriageEndpoints;

export const clearVehicleTriageFetchStateAction = createAction('@service/CLEAR_VEHICLE_TRIAGE_FETCH_STATE');
export const clearVehicleTriageStartStateAction = createAction('@service/CLEAR_VEHICLE_TRIAGE_START_STATE');
export const resetVehicleTriageStateAction = createAction('@service/RESET_VEHICLE_TRIAGE_STATE');

export const fetchVehicleTriageOpenAction = createAsyncAction<
  BodyOf<Endpoints['serviceTriageGetOpen']>,
  ReplyOf<Endpoints['serviceTriageGetOpen']>
>('@service/FETCH_VEHICLE_TRIAGE_OPEN_REQUEST', {clearOn: [resetVehicleTriageStateAction]});
export const startVehicleTriageAction = createAsyncAction<
  BodyOf<Endpoints['serviceTriageStart']>,
  ReplyOf<Endpoints['serviceTriageStart']>
>('@service/START_VEHICLE_TRIAGE_REQUEST', {
  clearOn: [resetVehicleTriageStateAction],
  title: $tk.views.RepairCardScreen.assignVehicleServiceDifficultyLevel,
});
