import type {Dispatch} from 'redux';

import {SessionActions} from './SessionActions';

interface PendingTokenUpdate {
  resolve(accessToken: string): void;
  reject(error: unknown): void;
}

let currentUpdateId = 0;
let pendingTokenUpdate: PendingTokenUpdate | undefined;

function takePendingTokenUpdate(updateId: number): PendingTokenUpdate | undefined {
  if (updateId !== currentUpdateId) return undefined;
  const caller = pendingTokenUpdate;
  pendingTokenUpdate = undefined;
  return caller;
}

/**
 * Lets the HTTP client request a new access token from the session epics. Only one caller can wait at a time, so the
 * HTTP client must share the result among its requests.
 */
export function waitForAccessTokenUpdate(store: {dispatch: Dispatch}): Promise<string> {
  currentUpdateId += 1;
  const updateId = currentUpdateId;
  return new Promise((resolve, reject) => {
    pendingTokenUpdate = {resolve, reject};
    store.dispatch(SessionActions.updateAccessTokenAsync.request({updateId}));
  });
}

export function accessTokenUpdateSuccessHook(accessToken: string, updateId: number): void {
  takePendingTokenUpdate(updateId)?.resolve(accessToken);
}

export function accessTokenUpdateFailureHook(error: unknown, updateId: number): void {
  takePendingTokenUpdate(updateId)?.reject(error);
}
