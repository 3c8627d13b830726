import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionActions} from '../../session/SessionActions';
import type {ActionCreator} from '../helpers/actions';

/** What a worker leaves on the phone is not the next one's. A session can also end without a logout. */
export const workerChangeActions = [
  SessionActions.logoutAsync.success,
  CredentialsAuthActions.authenticateAsync.success,
] as unknown as ReadonlyArray<ActionCreator<void>>;
