import type {JwtPayload} from 'jwt-decode';

/** A token without an expiry time never expires. */
export const willAccessTokenExpireSoon = ({exp = Infinity}: JwtPayload, seconds: number): boolean =>
  exp - Date.now() / 1000 < seconds;

let pendingUpdate: Promise<string> | undefined;

/** Runs one update at a time in the whole app: a call made meanwhile gets the result of the running one. */
export function waitForNewAccessToken(updateAuthToken: () => Promise<string>): Promise<string> {
  pendingUpdate ??= updateAuthToken().finally(() => {
    pendingUpdate = undefined;
  });
  return pendingUpdate;
}
