import type {ActionCreator} from '../rdx/helpers/actions';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';

/**
 * Actions after which another worker may be using the phone. A login is included because a session can also end without
 * a logout. The payloads of these actions aren't used, so the cast to `void` is safe.
 */
export const workerChangeActions = [
  CredentialsAuthActions.authenticateAsync.success,
  SessionActions.logoutAsync.success,
] as unknown as ReadonlyArray<ActionCreator<void>>;
