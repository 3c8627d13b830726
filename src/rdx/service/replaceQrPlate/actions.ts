import {createAction, createAsyncAction} from '../../helpers/actions';

export const setReplaceQRPlateVehicleIdentifier = createAction<number>('@replaceQRPlate/setVehicleIdentifier');
export const setReplaceQRPlateReplacementUuid = createAction<string>('@replaceQRPlate/setReplacementUuid');
export const resetReplaceQRPlateState = createAction('@replaceQRPlate/resetState');

export const replaceQrPlate = createAsyncAction<void, {uuid: string; replacedUuid?: string | null}>(
  {
    request: '@replaceQRPlate/REPLACE_QR_PLATE_START',
    success: '@replaceQRPlate/REPLACE_QR_PLATE_SUCCESS',
    failure: '@replaceQRPlate/REPLACE_QR_PLATE_ERROR',
  },
  {resetOn: [resetReplaceQRPlateState], failureTitle: $tk.screenTitles.QRPlateReplacement},
);
export const dismissReplaceQrPlateError = createAction('@replaceQRPlate/REPLACE_QR_PLATE_DISMISS_ERROR');
