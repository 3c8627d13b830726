import {VehicleIssueCategoryId} from '../../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectCanReplacePlateOf} from '../vehicleAndReports/selectCanReplacePlateOf';

const selectParse = (state: RootState) => state.service.licensePlate.parse;
const selectReplace = (state: RootState) => state.service.licensePlate.replace;

export const selectCanReplaceLicensePlate = selectCanReplacePlateOf(
  VehicleIssueCategoryId.LICENSE_PLATE_AND_REGULATORY_ITEMS,
);
export const getIsParseLicensePlateInProgress = (state: RootState) =>
  selectParse(state).requestState === NetworkRequestState.STARTED;
export const getParseLicensePlateResult = (state: RootState) => selectParse(state).requestResult;
export const getParseLicensePlateError = (state: RootState) => selectParse(state).requestError;
export const getIsReplaceLicensePlateInProgress = (state: RootState) =>
  selectReplace(state).requestState === NetworkRequestState.STARTED;
export const getIsReplaceLicensePlateSuccessful = (state: RootState) =>
  selectReplace(state).requestState === NetworkRequestState.SUCCESS;
export const getReplaceLicensePlateError = (state: RootState) => selectReplace(state).requestError;
