import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionActions} from '../../session/SessionActions';
import {createReducer, keepIfEqual, namedRequestHandlers, on} from '../helpers/reducers';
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

export const profileReducer = createReducer<ProfileSlice>(initialState, [
  on(getUserProfileAsyncAction.request, state => ({...state, userProfileRequestState: NetworkRequestState.STARTED})),
  on(getUserProfileAsyncAction.success, (state, {profile}) => ({
    ...state,
    userProfile: keepIfEqual(state.userProfile, profile),
    userProfileError: null,
    userProfileRequestState: NetworkRequestState.SUCCESS,
  })),
  on(getUserProfileAsyncAction.failure, (state, userProfileError) => ({
    ...state,
    userProfile: null,
    userProfileError,
    userProfileRequestState: NetworkRequestState.ERROR,
  })),
  ...namedRequestHandlers(initialState, saveOperationUserAgreementAction, {requestState: 'saveAgreementNetworkState'}),
  // A session can end without a logout; the next worker must not get the profile of the one before.
  on(CredentialsAuthActions.authenticateAsync.success, state => ({...state, userProfile: null})),
  on(SessionActions.logoutAsync.success, () => initialState),
]);
