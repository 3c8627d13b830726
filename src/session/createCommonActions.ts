import {createAsyncAction} from '../rdx/helpers/actions';
import type {SessionTokens} from './sessionState';

const createTypes = (request: string) => ({request, success: `${request}_SUCCESS`, failure: `${request}_FAILURE`});

/** The three operations that every login type and the session level share. */
export function createCommonActions(prefix: string) {
  return {
    updateAccessTokenAsync: createAsyncAction<{updateId: number}, {accessToken: string}>(
      createTypes(`@quorvel/${prefix}_UPDATE_ACCESS_TOKEN`),
    ),
    logoutAsync: createAsyncAction<{shouldResetToken: boolean}>(createTypes(`@quorvel/${prefix}_LOGOUT`)),
    restoreSessionAsync: createAsyncAction<void, SessionTokens>(createTypes(`@quorvel/${prefix}_RESTORE_SESSION`)),
  };
}

export type CommonSessionActions = ReturnType<typeof createCommonActions>;
