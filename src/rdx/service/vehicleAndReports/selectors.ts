import partition from 'lodash/partition';
import {createSelector} from 'reselect';

import {ReporterType} from '../../../gen/didodoVazaz/enums/ReporterType';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

export const getVehicleAndReportsState = (state: RootState) => state.service.vehicleAndReports.vehicleState;
export const selectReportedVehicle = (state: RootState) => getVehicleAndReportsState(state)?.vehicle;
export const selectIsVehicleHasMissingSparePartsReport = (state: RootState) =>
  Boolean(getVehicleAndReportsState(state)?.missing_spare_part_report);

export const selectVehicleIssueReports = createSelector([getVehicleAndReportsState], record => ({
  vehicle_issues_to_inspect: record?.vehicle_issues_to_inspect ?? [],
  vehicle_issues_to_resolve: record?.vehicle_issues_to_resolve ?? [],
  vehicle_resolved_issues: record?.vehicle_resolved_issues ?? [],
}));

/** The workers' reports first. */
export const selectVehicleReportsSorted = createSelector([getVehicleAndReportsState], record =>
  partition(record?.reports ?? [], ({reporter}) => reporter === ReporterType.CHARGER).flat(),
);

export const getIsVehicleStateRequestInProgress = (state: RootState) =>
  state.service.vehicleAndReports.vehicleStateRequestState === NetworkRequestState.STARTED;
export const getVehicleStateRequestErrorState = (state: RootState) => state.service.ui.vehicleStateForRepairError;
