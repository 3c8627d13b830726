import type {OperationUserAgreementState} from '../../gen/didodoVazaz/enums/OperationUserAgreementState';
import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {SessionActions} from '../../session/SessionActions';
import {createAsyncAction} from '../helpers/actions';

export const getUserProfileAsyncAction = createAsyncAction<void, {profile: UserProfile}>(
  '@profile/REQUEST_PROFILE_START',
  {resetOn: [SessionActions.logoutAsync.success]},
);

export const saveOperationUserAgreementAction = createAsyncAction<
  {agreement_document_id: number; state: OperationUserAgreementState},
  {agreement_document_id: number}
>('@profile/REQUEST_SAVE_AGREEMENT_START');
