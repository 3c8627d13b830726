import type {VehicleIssueSubcategoryId} from '../../../gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import type {VehicleIssueSelection} from '../../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../../gen/didodoVazaz/records/VehicleIssueToReport';
import {createAction, createAsyncAction} from '../../helpers/actions';

interface WithVehicle {
  vehicle_uuid: string;
}

/** `cancel` forgets the request, but its call goes on. */
function createCancellableAction<Request, Success = void>(name: string, options?: {title: string}) {
  const cancel = createAction(`${name}_CANCEL`);
  return {...createAsyncAction<Request, Success>(`${name}_REQUEST`, {...options, clearOn: [cancel]}), cancel};
}

/** What ends a repair. */
const deed = {title: $tk.global.vehicleTaskType.on_street_repair};

/** Names the vehicle whose repair screen is open. */
export const onStreetRepairSetVehicleUuidAction = createAction<string>('@collection/ON_STREET_REPAIR_SET_VEHICLE_UUID');
export const onStreetRepairClearVehicleUuidAction = createAction('@collection/ON_STREET_REPAIR_CLEAR_VEHICLE_UUID');

export const onStreetRepairIssueGetListAsyncAction = createCancellableAction<
  WithVehicle,
  {issues: VehicleIssueToReport[]}
>('@collection/ON_STREET_REPAIR_ISSUE_GET_LIST');
export const onStreetRepairStartAsyncAction = createCancellableAction<WithVehicle>(
  '@collection/ON_STREET_REPAIR_START',
);
export const onStreetRepairFailAsyncAction = createCancellableAction<WithVehicle>(
  '@collection/ON_STREET_REPAIR_FAIL',
  deed,
);
/** The worker gives the repair up and reports the issues instead. */
export const onStreetRepairCancelAsyncAction = createCancellableAction<
  WithVehicle & {to_collect: boolean; vehicle_issues: VehicleIssueSelection[]}
>('@collection/ON_STREET_REPAIR_CANCEL', deed);
export const onStreetRepairCompleteAsyncAction = createCancellableAction<
  WithVehicle & {vehicle_resolved_issues: (VehicleIssueSubcategoryId | null)[]}
>('@collection/ON_STREET_REPAIR_COMPLETE', deed);
