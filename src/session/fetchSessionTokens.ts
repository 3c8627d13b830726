import {from, map, type Observable, type ObservableInput, switchMap} from 'rxjs';

import {requireTokenFromResponse} from './requireTokenFromResponse';
import type {RefreshTokenLoginAdapter} from './SessionAdapters';
import type {SessionTokens} from './sessionState';

/** Waits until the login has returned a refresh token, and uses it to fetch the first access token. */
export function fetchSessionTokens(
  login: ObservableInput<{refresh_token: string}>,
  adapter: RefreshTokenLoginAdapter,
): Observable<SessionTokens> {
  return from(login).pipe(
    switchMap(loginResponse => {
      const refreshToken = requireTokenFromResponse(loginResponse, 'refresh_token');
      return from(adapter.getAccessToken({refresh_token: refreshToken})).pipe(
        map(response => ({refreshToken, accessToken: requireTokenFromResponse(response, 'access_token')})),
      );
    }),
  );
}
