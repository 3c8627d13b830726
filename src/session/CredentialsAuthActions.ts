import {createAsyncAction} from '../rdx/helpers/actions';
import {createCommonActions} from './createCommonActions';
import type {Credentials} from './SessionAdapters';
import type {SessionTokens} from './sessionState';

export const CredentialsAuthActions = {
  ...createCommonActions('CREDENTIALS_AUTH'),
  authenticateAsync: createAsyncAction<Credentials, SessionTokens>('@quorvel/CREDENTIALS_AUTH'),
};
