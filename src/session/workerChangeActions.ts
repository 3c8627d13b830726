import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';

/**
 * Actions after which another worker may be using the phone. A login is included because a session can also end without
 * a logout.
 */
export const workerChangeActions = [
  CredentialsAuthActions.authenticateAsync.success,
  SessionActions.logoutAsync.success,
];
