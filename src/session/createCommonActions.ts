import {createAsyncAction} from '../rdx/helpers/actions';
import type {SessionTokens} from './sessionState';

/** The three operations that every login type and the session level share. */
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
