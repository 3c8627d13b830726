import {VehicleIssueCategoryId} from '../../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {createCanReplacePlateSelector} from '../vehicleAndReports/createCanReplacePlateSelector';

const selectReplaceQrPlateSlice = (state: RootState) => state.service.replaceQrPlate;

export const selectCanReplaceQR = createCanReplacePlateSelector(VehicleIssueCategoryId.QR_CODE);
export const selectReplaceQRPlateVehicleId = (state: RootState) => selectReplaceQrPlateSlice(state).vehicleId;
export const selectReplaceQrPlateReplacementUuid = (state: RootState) =>
  selectReplaceQrPlateSlice(state).replacementUuid;
export const selectReplaceQrPlateError = (state: RootState) => selectReplaceQrPlateSlice(state).replaceQrError ?? null;
export const selectReplaceQrPlateInProgress = (state: RootState) =>
  selectReplaceQrPlateSlice(state).replaceQrNetworkState === NetworkRequestState.STARTED;
export const selectReplaceQrPlateIsSuccessfull = (state: RootState) =>
  selectReplaceQrPlateSlice(state).replaceQrNetworkState === NetworkRequestState.SUCCESS;
