import {createAsyncAction} from '../rdx/helpers/actions';
import type {SessionTokens} from './sessionState';

/** Creates the actions that all login types with a refresh token have in common. */
export function createCommonActions(prefix: string) {
  return {
    updateAccessTokenAsync: createAsyncAction<{updateId: number}, {accessToken: string}>(
      `@quorvel/${prefix}_UPDATE_ACCESS_TOKEN`,
    ),
    logoutAsync: createAsyncAction<{shouldResetToken: boolean}>(`@quorvel/${prefix}_LOGOUT`),
    restoreSessionAsync: createAsyncAction<void, SessionTokens>(`@quorvel/${prefix}_RESTORE_SESSION`),
  };
}

export type CommonSessionActions = ReturnType<typeof createCommonActions>;
