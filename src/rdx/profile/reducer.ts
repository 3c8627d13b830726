import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {isResponseLost} from '../../http/isResponseLost';
import {workerChangeActions} from '../../session/workerChangeActions';
import {createReducer, createRequestFieldHandlers, keepIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {getUserProfileAsyncAction, saveOperationUserAgreementAction} from './actions';

export interface ProfileSlice {
  userProfile: UserProfile | null;
  userProfileError: Error | null;
  userProfileRequestState: NetworkRequestState | null;
  saveAgreementNetworkState: NetworkRequestState;
}

const initialState: ProfileSlice = {
  userProfile: null,
  userProfileError: null,
  userProfileRequestState: null,
  saveAgreementNetworkState: NetworkRequestState.NOT_REQUESTED,
};

/** The profile is asked for again and again: only the first failure is told, and a refusal after lost answers. */
const isErrorAlreadyShown = (shownError: Error | null, error: Error) =>
  shownError !== null && (isResponseLost(error) || !isResponseLost(shownError));

export const profileReducer = createReducer<ProfileSlice>(initialState, [
  on(getUserProfileAsyncAction.request, state => ({...state, userProfileRequestState: NetworkRequestState.STARTED})),
  on(getUserProfileAsyncAction.success, (state, {profile}) => ({
    ...state,
    userProfile: keepIfEqual(state.userProfile, profile),
    userProfileError: null,
    userProfileRequestState: NetworkRequestState.SUCCESS,
  })),
  on(getUserProfileAsyncAction.failure, (state, error) => ({
    ...state,
    // A lost answer says nothing against the worker, whom it would throw out of the app.
    userProfile: isResponseLost(error) ? state.userProfile : null,
    userProfileError: isErrorAlreadyShown(state.userProfileError, error) ? state.userProfileError : error,
    userProfileRequestState: NetworkRequestState.ERROR,
  })),
  ...createRequestFieldHandlers(initialState, saveOperationUserAgreementAction, {
    requestState: 'saveAgreementNetworkState',
  }),
  // Neither the profile nor the running requests of the worker before concern the next one.
  on(workerChangeActions, () => initialState),
]);
