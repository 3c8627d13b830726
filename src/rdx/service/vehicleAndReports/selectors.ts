import type {RootState} from '../../rootState';

export const getVehicleAndReportsState = (state: RootState) => state.service.vehicleAndReports.vehicleState;
export const selectReportedVehicle = (state: RootState) => getVehicleAndReportsState(state)?.vehicle;
export const selectIsVehicleHasMissingSparePartsReport = (state: RootState) =>
  Boolean(getVehicleAndReportsState(state)?.missing_spare_part_report);
export const getVehicleStateRequestErrorState = (state: RootState) => state.service.ui.vehicleStateForRepairError;
