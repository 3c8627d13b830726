import {VehicleIssueCategoryId} from '../../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {createCanReplacePlateSelector} from '../vehicleAndReports/createCanReplacePlateSelector';

const selectParseLicensePlateSlice = (state: RootState) => state.service.licensePlate.parse;
const selectReplaceLicensePlateSlice = (state: RootState) => state.service.licensePlate.replace;

export const selectCanReplaceLicensePlate = createCanReplacePlateSelector(
  VehicleIssueCategoryId.LICENSE_PLATE_AND_REGULATORY_ITEMS,
);
export const getIsParseLicensePlateInProgress = (state: RootState) =>
  selectParseLicensePlateSlice(state).requestState === NetworkRequestState.STARTED;
export const getParseLicensePlateResult = (state: RootState) => selectParseLicensePlateSlice(state).requestResult;
export const getParseLicensePlateError = (state: RootState) => selectParseLicensePlateSlice(state).requestError;
export const getIsReplaceLicensePlateInProgress = (state: RootState) =>
  selectReplaceLicensePlateSlice(state).requestState === NetworkRequestState.STARTED;
export const getIsReplaceLicensePlateSuccessful = (state: RootState) =>
  selectReplaceLicensePlateSlice(state).requestState === NetworkRequestState.SUCCESS;
export const getReplaceLicensePlateError = (state: RootState) => selectReplaceLicensePlateSlice(state).requestError;
