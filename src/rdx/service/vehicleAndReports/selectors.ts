import keyBy from 'lodash/keyBy';
import partition from 'lodash/partition';
import {createSelector} from 'reselect';

import {ReporterType} from '../../../gen/didodoVazaz/enums/ReporterType';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {
  isModelWithoutSparePartsError,
  selectAvailableSparePartsStatus,
  selectHasMissingSpareParts,
  selectMissingSparePartList,
  selectMissingSparePartsStatus,
} from '../spareParts/selectors';

export const getVehicleAndReportsState = (state: RootState) => state.service.vehicleAndReports.vehicleState;
export const selectReportedVehicle = (state: RootState) => getVehicleAndReportsState(state)?.vehicle;
/** Returns undefined while the record is outdated, so that workers can't act on old data. */
export const selectUpToDateVehicle = (state: RootState) =>
  state.service.vehicleAndReports.isOutdated ? undefined : selectReportedVehicle(state);

const selectVehicleStateRequestState = (state: RootState) => state.service.vehicleAndReports.vehicleStateRequestState;
export const getIsVehicleStateRequestInProgress = (state: RootState) =>
  selectVehicleStateRequestState(state) === NetworkRequestState.STARTED;
export const getIsVehicleStateRequestSuccessful = (state: RootState) =>
  selectVehicleStateRequestState(state) === NetworkRequestState.SUCCESS;
export const getIsVehicleStateRequestFailed = (state: RootState) =>
  selectVehicleStateRequestState(state) === NetworkRequestState.ERROR;
export const getVehicleStateRequestErrorState = (state: RootState) => state.service.ui.vehicleStateForRepairError;
/** Returns the error from the last request, unless an up-to-date record is shown or a new request is in flight. */
export const selectVehicleRecordErrorToShow = (state: RootState) =>
  getIsVehicleStateRequestFailed(state) && !selectUpToDateVehicle(state)
    ? getVehicleStateRequestErrorState(state).error
    : undefined;

export const selectVehicleIssueReports = createSelector([getVehicleAndReportsState], record => ({
  vehicle_issues_to_inspect: record?.vehicle_issues_to_inspect ?? [],
  vehicle_issues_to_resolve: record?.vehicle_issues_to_resolve ?? [],
  vehicle_resolved_issues: record?.vehicle_resolved_issues ?? [],
}));

/** Puts reports from workers first. The API calls workers "chargers". */
export const selectVehicleReportsSorted = createSelector([getVehicleAndReportsState], record =>
  partition(record?.reports ?? [], ({reporter}) => reporter === ReporterType.CHARGER).flat(),
);

const countIssuesToInspect = (state: RootState) => selectVehicleIssueReports(state).vehicle_issues_to_inspect.length;
const countIssuesToResolve = (state: RootState) => selectVehicleIssueReports(state).vehicle_issues_to_resolve.length;
export const selectIsVehicleInspectedForService = (state: RootState) =>
  countIssuesToInspect(state) === 0 && countIssuesToResolve(state) > 0;
export const selectIsVehicleServiced = (state: RootState) =>
  countIssuesToInspect(state) === 0 && countIssuesToResolve(state) === 0;

export const selectIsVehicleBeingServiced = (state: RootState) =>
  selectReportedVehicle(state)?.state === VehicleState.BEING_SERVICED;

const repairVehicleStates: VehicleState[] = [VehicleState.WAITING_FOR_SERVICE, VehicleState.BEING_SERVICED];
/** True if the vehicle must be sent to service before the worker can report missing parts. */
export const selectMoveToServiceAfterLogMissingSparePartsNeeded = (state: RootState) => {
  const vehicle = selectReportedVehicle(state);
  return vehicle !== undefined && !repairVehicleStates.includes(vehicle.state);
};

const outOfFleetVehicleStates: VehicleState[] = [
  VehicleState.SOLD,
  VehicleState.LOST,
  VehicleState.LOST_FOREVER,
  VehicleState.DEAD,
  VehicleState.DISASSEMBLED,
];
export const selectIsReportIssuesAvailable = (state: RootState) => {
  const vehicle = selectReportedVehicle(state);
  return vehicle !== undefined && !outOfFleetVehicleStates.includes(vehicle.state);
};

export const selectMissingSparePartReport = (state: RootState) =>
  getVehicleAndReportsState(state)?.missing_spare_part_report;
export const selectMissingSparePartReportMap = createSelector(selectMissingSparePartReport, report =>
  keyBy(report?.items, 'item_id'),
);
export const selectIsVehicleHasMissingSparePartsReport = (state: RootState) =>
  Boolean(selectMissingSparePartReport(state));

/** Uses the counts shown on the card. Until the model's spare parts have loaded, uses those in the vehicle's record. */
export const selectIsAnySparePartMissing = (state: RootState) =>
  selectMissingSparePartList(state).isSuccessful
    ? selectHasMissingSpareParts(state)
    : (selectMissingSparePartReport(state)?.items ?? []).some(({quantity}) => quantity > 0);

export const selectIsUsedSparePartsAvailable = (state: RootState) =>
  selectIsVehicleBeingServiced(state) &&
  !isModelWithoutSparePartsError(selectAvailableSparePartsStatus(state).availableSparePartsError);

const vehicleStatesForMissingPartsReport: VehicleState[] = [
  VehicleState.WAITING_FOR_DEPLOYMENT,
  VehicleState.COLLECTED,
  ...repairVehicleStates,
];
export const selectIsMissingSparePartsAvailable = (state: RootState) => {
  const vehicle = selectReportedVehicle(state);
  if (!vehicle) return false;
  return (
    selectIsVehicleHasMissingSparePartsReport(state) ||
    (vehicleStatesForMissingPartsReport.includes(vehicle.state) &&
      !isModelWithoutSparePartsError(selectMissingSparePartsStatus(state).missingSparePartsError))
  );
};

export const selectIsMaintenanceTopOffender = (state: RootState) =>
  Boolean(getVehicleAndReportsState(state)?.is_maintenance_top_offender);
