import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectIotErrorsSlice = (state: RootState) => state.service.iotErrors;

export const selectServiceIotErrorsInfoList = (state: RootState) => selectIotErrorsSlice(state).data?.data;
export const selectServiceIotErrorInfoByCode = (state: RootState, code: number) =>
  selectServiceIotErrorsInfoList(state)?.find(info => info.code === code);
export const selectServiceIotErrorsInfoError = (state: RootState) => selectIotErrorsSlice(state).requestError;
export const selectServiceIotErrorsInfoIsLoading = (state: RootState) =>
  selectIotErrorsSlice(state).requestState === NetworkRequestState.STARTED;
