import type {IotLogEntry, IotStatus} from '../../../gen/didodoVazaz/records/IotStatus';
import {createAction, createAsyncAction} from '../../helpers/actions';

interface WithVehicleUuid {
  vehicle_uuid: string;
}

export const startPollingIotLogsAction = createAction<WithVehicleUuid>('@service/POLLING_IOT_LOGS_START');
/** Has no effect if polling was started for another vehicle. */
export const stopPollingIotLogsAction = createAction<WithVehicleUuid>('@service/POLLING_IOT_LOGS_STOP');

export interface ParsedIotStatusResponse {
  status: IotStatus;
  display_errors: IotLogEntry[];
  /** True if the vehicle's last signal was recent when the response arrived. */
  isFreshUpdate: boolean;
}

export const iotStatusAsyncActions = createAsyncAction<WithVehicleUuid, ParsedIotStatusResponse>(
  '@service/IOT_LOGS_START',
);
export const dismissIotLogsRequestErrorAction = createAction('@service/DISMISS_IOT_LOGS_ERROR');
