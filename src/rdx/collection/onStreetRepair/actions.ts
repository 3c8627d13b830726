import type {VehicleIssueSubcategoryId} from '../../../gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import type {VehicleIssueSelection} from '../../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../../gen/didodoVazaz/records/VehicleIssueToReport';
import {createAction, createAsyncAction} from '../../helpers/actions';

interface WithVehicleUuid {
  vehicle_uuid: string;
}

/** `cancel` resets the slice but doesn't abort the request. */
function createResettableAsyncAction<Request, Success = void>(name: string, options?: {failureTitle: string}) {
  const cancel = createAction(`${name}_CANCEL`);
  return {...createAsyncAction<Request, Success>(`${name}_REQUEST`, {...options, resetOn: [cancel]}), cancel};
}

const endRepairActionOptions = {failureTitle: $tk.global.vehicleTaskType.on_street_repair};

/** Sets the vehicle whose repair screen is open. */
export const onStreetRepairSetVehicleUuidAction = createAction<string>('@collection/ON_STREET_REPAIR_SET_VEHICLE_UUID');
export const onStreetRepairClearVehicleUuidAction = createAction('@collection/ON_STREET_REPAIR_CLEAR_VEHICLE_UUID');

export const onStreetRepairIssueGetListAsyncAction = createResettableAsyncAction<
  WithVehicleUuid,
  {issues: VehicleIssueToReport[]}
>('@collection/ON_STREET_REPAIR_ISSUE_GET_LIST');
export const onStreetRepairStartAsyncAction = createResettableAsyncAction<WithVehicleUuid>(
  '@collection/ON_STREET_REPAIR_START',
);
export const onStreetRepairFailAsyncAction = createResettableAsyncAction<WithVehicleUuid>(
  '@collection/ON_STREET_REPAIR_FAIL',
  endRepairActionOptions,
);
/** Cancels the repair and reports the vehicle's issues instead. */
export const onStreetRepairCancelAsyncAction = createResettableAsyncAction<
  WithVehicleUuid & {to_collect: boolean; vehicle_issues: VehicleIssueSelection[]}
>('@collection/ON_STREET_REPAIR_CANCEL', endRepairActionOptions);
export const onStreetRepairCompleteAsyncAction = createResettableAsyncAction<
  WithVehicleUuid & {vehicle_resolved_issues: (VehicleIssueSubcategoryId | null)[]}
>('@collection/ON_STREET_REPAIR_COMPLETE', endRepairActionOptions);
