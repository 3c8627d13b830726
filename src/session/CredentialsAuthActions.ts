import type {Credentials} from '../rdx/epicDependencies';
import {createAsyncAction} from '../rdx/helpers/actions';
import {createCommonActions} from './createCommonActions';
import type {SessionTokens} from './sessionState';

export const CredentialsAuthActions = {
  ...createCommonActions('CREDENTIALS_AUTH'),
  authenticateAsync: createAsyncAction<Credentials, SessionTokens>({
    request: '@quorvel/CREDENTIALS_AUTH',
    success: '@quorvel/CREDENTIALS_AUTH_SUCCESS',
    failure: '@quorvel/CREDENTIALS_AUTH_FAILURE',
  }),
};
