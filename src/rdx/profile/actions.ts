import type {OperationUserAgreementState} from '../../gen/didodoVazaz/enums/OperationUserAgreementState';
import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {createAsyncAction} from '../helpers/actions';

export const getUserProfileAsyncAction = createAsyncAction<void, {profile: UserProfile}>({
  request: '@profile/REQUEST_PROFILE_START',
  success: '@profile/REQUEST_PROFILE_SUCCESS',
  failure: '@profile/REQUEST_PROFILE_FAILURE',
});

export const saveOperationUserAgreementAction = createAsyncAction<{
  agreement_document_id: number;
  state: OperationUserAgreementState;
}>({
  request: '@profile/REQUEST_SAVE_AGREEMENT_START',
  success: '@profile/REQUEST_SAVE_AGREEMENT_SUCCESS',
  failure: '@profile/REQUEST_SAVE_AGREEMENT_FAILURE',
});
