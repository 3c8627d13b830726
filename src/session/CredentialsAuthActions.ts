import type {Credentials} from '../rdx/epicDependencies';
import {createAsyncAction} from '../rdx/helpers/actions';
import {createCommonActions} from './createCommonActions';
import type {SessionTokens} from './sessionState';

export const CredentialsAuthActions = {
  ...createCommonActions('CREDENTIALS_AUTH'),
  authenticateAsync: createAsyncAction<Credentials, SessionTokens>('@quorvel/CREDENTIALS_AUTH'),
};
