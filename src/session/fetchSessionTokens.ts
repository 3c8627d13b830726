import {from, map, type Observable, type ObservableInput, switchMap} from 'rxjs';

import {readToken} from './readToken';
import type {RefreshTokenAdapter} from './SessionAdapters';
import type {SessionTokens} from './sessionState';

/** Last step of every login with a refresh token: fetches the first access token. */
export function fetchSessionTokens(
  login: ObservableInput<{refresh_token: string}>,
  adapter: RefreshTokenAdapter,
): Observable<SessionTokens> {
  return from(login).pipe(
    switchMap(loginResponse => {
      const refreshToken = readToken(loginResponse, 'refresh_token');
      return from(adapter.getAccessToken({refresh_token: refreshToken})).pipe(
        map(response => ({refreshToken, accessToken: readToken(response, 'access_token')})),
      );
    }),
  );
}
