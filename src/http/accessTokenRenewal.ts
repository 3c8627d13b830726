import type {JwtPayload} from 'jwt-decode';

/** Also returns true if the token has already expired. */
export const willAccessTokenExpireSoon = ({exp = Infinity}: JwtPayload, seconds: number): boolean =>
  exp - Date.now() / 1000 < seconds;

let pendingUpdate: Promise<string> | undefined;

/** Renews the token. Only one renewal runs at a time. Further calls during a renewal wait for its result. */
export function waitForNewAccessToken(updateAuthToken: () => Promise<string>): Promise<string> {
  pendingUpdate ??= updateAuthToken().finally(() => {
    pendingUpdate = undefined;
  });
  return pendingUpdate;
}
