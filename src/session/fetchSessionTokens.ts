import {from, map, type Observable, type ObservableInput, switchMap} from 'rxjs';

import type {RefreshTokenAdapter} from './SessionAdapters';
import type {SessionTokens} from './sessionState';
import {takeToken} from './takeToken';

/** The end of every login with a refresh token: its answer buys the first access token. */
export function fetchSessionTokens(
  login: ObservableInput<{refresh_token: string}>,
  adapter: RefreshTokenAdapter,
): Observable<SessionTokens> {
  return from(login).pipe(
    switchMap(answer => {
      const refreshToken = takeToken(answer, 'refresh_token');
      return from(adapter.getAccessToken({refresh_token: refreshToken})).pipe(
        map(reply => ({refreshToken, accessToken: takeToken(reply, 'access_token')})),
      );
    }),
  );
}
