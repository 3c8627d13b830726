import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectIsReportVehicleInspectionInProgress} from '../reportVehicleInspection/selectors';
import {getIsVehicleStateRequestInProgress} from '../vehicleAndReports/selectors';

const {STARTED, SUCCESS} = NetworkRequestState;

const selectBeingServicedRequestState = (state: RootState) =>
  state.service.beingServicedState.beingServicedRequestState;
export const selectIsBeingServicedRequestSuccessful = (state: RootState) =>
  selectBeingServicedRequestState(state) === SUCCESS;
export const getBeingServicedRequestErrorState = (state: RootState) => state.service.ui.beingServicedRequestError;

export const getIsSendToWaitingToServiceRequestLoading = (state: RootState) =>
  state.service.sendToWaitingForServiceState.sendToWaitingForToServiceState === STARTED;
export const getSendToWaitingForServiceErrorState = (state: RootState) => state.service.ui.sendToWaitingForServiceError;
export const selectIsSendToWaitingForServiceSuccessFull = (state: RootState) =>
  getSendToWaitingForServiceErrorState(state).networkRequestState === SUCCESS;

const selectToCollectedSlice = (state: RootState) => state.service.toCollectedState;
export const selectIsToCollectedV2Loading = (state: RootState) =>
  selectToCollectedSlice(state).toCollectedV2RequestState === STARTED;
export const selectIsToCollectedV2Successful = (state: RootState) =>
  selectToCollectedSlice(state).toCollectedV2RequestState === SUCCESS;
export const selectToCollectedV2Error = (state: RootState) => selectToCollectedSlice(state).toCollectedV2Error ?? null;

const selectPauseRepairSlice = (state: RootState) => state.service.pauseRepair;
export const selectPauseRepairInProgress = (state: RootState) =>
  selectPauseRepairSlice(state).pauseRepairRequestState === STARTED;
export const selectPauseRepairIsSuccessful = (state: RootState) =>
  selectPauseRepairSlice(state).pauseRepairRequestState === SUCCESS;
export const selectPauseRepairError = (state: RootState) => selectPauseRepairSlice(state).pauseRepairError;

export const selectPutToChargeState = (state: RootState) => state.service.putToCharge;
export const selectIsPutToChargeInProgress = (state: RootState) =>
  selectPutToChargeState(state).requestState === STARTED;

export const selectRemoveVehicleIssueReportState = (state: RootState) => state.service.vehicleIssueActions.remove;
export const selectResolveVehicleIssueReportState = (state: RootState) => state.service.vehicleIssueActions.resolve;
export const selectIsRemoveVehicleIssueReportInProgress = (state: RootState) =>
  selectRemoveVehicleIssueReportState(state).requestState === STARTED;
export const selectIsResolveVehicleIssueReportInProgress = (state: RootState) =>
  selectResolveVehicleIssueReportState(state).requestState === STARTED;
export const selectIsAnyVehicleIssueReportActionInProgress = (state: RootState) =>
  selectIsRemoveVehicleIssueReportInProgress(state) || selectIsResolveVehicleIssueReportInProgress(state);

/**
 * True while the vehicle's record is being loaded or changed, even by a request from a screen that the worker has left.
 * During this time, the card must not allow any actions, because its data may be outdated.
 */
export const selectIsRepairCardLoading = (state: RootState) =>
  getIsVehicleStateRequestInProgress(state) ||
  selectBeingServicedRequestState(state) === STARTED ||
  getIsSendToWaitingToServiceRequestLoading(state) ||
  selectIsToCollectedV2Loading(state) ||
  selectPauseRepairInProgress(state) ||
  selectIsPutToChargeInProgress(state) ||
  selectIsReportVehicleInspectionInProgress(state) ||
  selectIsAnyVehicleIssueReportActionInProgress(state);
