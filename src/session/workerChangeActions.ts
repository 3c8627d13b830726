import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';

/** After these another worker may hold the phone. A session can also end without a logout, hence the login. */
export const workerChangeActions = [
  CredentialsAuthActions.authenticateAsync.success,
  SessionActions.logoutAsync.success,
] as const;
