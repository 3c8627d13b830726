import type {ActionCreator} from '../rdx/helpers/actions';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';

/**
 * Actions after which another worker may be using the phone. This includes the login, because a session can also end
 * without a logout. Only the action types matter, so the cast to `void` payloads is safe.
 */
export const workerChangeActions = [
  CredentialsAuthActions.authenticateAsync.success,
  SessionActions.logoutAsync.success,
] as unknown as ReadonlyArray<ActionCreator<void>>;
