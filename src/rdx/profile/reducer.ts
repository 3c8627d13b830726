import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {isResponseLost} from '../../http/isResponseLost';
import {workerChangeActions} from '../../session/workerChangeActions';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {getUserProfileAsyncAction, saveOperationUserAgreementAction} from './actions';

export interface ProfileSlice {
  userProfile: UserProfile | null;
  userProfileError: Error | null;
  userProfileRequestState: NetworkRequestState | null;
  saveAgreementNetworkState: NetworkRequestState;
  /** Documents that the worker has confirmed or closed since the profile was loaded. */
  answeredAgreementIds: number[];
}

const initialState: ProfileSlice = {
  userProfile: null,
  userProfileError: null,
  userProfileRequestState: null,
  saveAgreementNetworkState: NetworkRequestState.NOT_REQUESTED,
  answeredAgreementIds: [],
};

/**
 * The profile request is retried until it succeeds. To avoid repeated dialogs, only the first error is shown. If that
 * error was a lost response, the first rejection by the server is shown as well.
 */
function getErrorToShow(shownError: Error | null, error: Error): Error {
  if (!shownError) return error;
  const isFirstRejection = isResponseLost(shownError) && !isResponseLost(error);
  return isFirstRejection ? error : shownError;
}

export const profileReducer = createReducer<ProfileSlice>(initialState, [
  on(getUserProfileAsyncAction.request, state => ({...state, userProfileRequestState: NetworkRequestState.STARTED})),
  on(getUserProfileAsyncAction.success, (state, {profile}) => ({
    ...state,
    userProfile: keepPreviousIfEqual(state.userProfile, profile),
    userProfileError: null,
    userProfileRequestState: NetworkRequestState.SUCCESS,
    answeredAgreementIds: initialState.answeredAgreementIds,
  })),
  on(getUserProfileAsyncAction.failure, (state, error) => ({
    ...state,
    // Keep the profile after a lost response. Without a profile, the app would return to the login screen.
    userProfile: isResponseLost(error) ? state.userProfile : null,
    userProfileError: getErrorToShow(state.userProfileError, error),
    userProfileRequestState: NetworkRequestState.ERROR,
  })),
  ...createRequestFieldHandlers(initialState, saveOperationUserAgreementAction, {
    requestState: 'saveAgreementNetworkState',
  }),
  on(saveOperationUserAgreementAction.success, (state, {agreement_document_id}) => ({
    ...state,
    answeredAgreementIds: [...state.answeredAgreementIds, agreement_document_id],
  })),
  // The next worker must not see the profile or the pending requests of the previous one.
  on(workerChangeActions, () => initialState),
]);
