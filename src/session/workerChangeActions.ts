import type {ActionCreator} from '../rdx/helpers/actions';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';

/**
 * After these another worker may hold the phone. A session can also end without a logout, hence the login.
 * Nobody reads their payloads.
 */
export const workerChangeActions = [
  CredentialsAuthActions.authenticateAsync.success,
  SessionActions.logoutAsync.success,
] as unknown as ReadonlyArray<ActionCreator<void>>;
