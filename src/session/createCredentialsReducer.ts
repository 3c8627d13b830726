import {createTokenPairReducer} from './createTokenPairReducer';
import {CredentialsAuthActions} from './CredentialsAuthActions';

export const createCredentialsReducer = () =>
  createTokenPairReducer(CredentialsAuthActions.authenticateAsync, CredentialsAuthActions);
