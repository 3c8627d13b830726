import {VehicleIssueCategoryId} from '../../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectCanReplacePlateOf} from '../vehicleAndReports/selectCanReplacePlateOf';

const selectReplaceQrPlate = (state: RootState) => state.service.replaceQrPlate;

export const selectCanReplaceQR = selectCanReplacePlateOf(VehicleIssueCategoryId.QR_CODE);
export const selectReplaceQRPlateVehicleId = (state: RootState) => selectReplaceQrPlate(state).vehicleId;
export const selectReplaceQrPlateReplacementUuid = (state: RootState) => selectReplaceQrPlate(state).replacementUuid;
export const selectReplaceQrPlateError = (state: RootState) => selectReplaceQrPlate(state).replaceQrError ?? null;
export const selectReplaceQrPlateInProgress = (state: RootState) =>
  selectReplaceQrPlate(state).replaceQrNetworkState === NetworkRequestState.STARTED;
export const selectReplaceQrPlateIsSuccessfull = (state: RootState) =>
  selectReplaceQrPlate(state).replaceQrNetworkState === NetworkRequestState.SUCCESS;
