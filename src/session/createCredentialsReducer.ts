import {createTokensReducer} from './createTokensReducer';
import {CredentialsAuthActions} from './CredentialsAuthActions';

export const createCredentialsReducer = () =>
  createTokensReducer(CredentialsAuthActions.authenticateAsync, CredentialsAuthActions);
