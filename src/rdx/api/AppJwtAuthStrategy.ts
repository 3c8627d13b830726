import type {JwtAuthStrategy, JwtAuthUpdateConfig} from '../../http/HttpInterceptorJwtAuth';
import {waitForAccessTokenUpdate} from '../../session/accessTokenUpdateBridge';
import {SessionSelectors} from '../../session/SessionSelectors';
import type {RequestStrategyParams} from './AppStandardRequestStrategy';

/** Provides the session's access token for requests, and renews it when the HTTP client requires a new one. */
export class AppJwtAuthStrategy implements JwtAuthStrategy {
  constructor(private readonly params: Pick<RequestStrategyParams, 'store'>) {}

  getAuthToken(): string | undefined {
    return SessionSelectors.selectAccessToken(this.params.store.getState());
  }

  getExtraConfig(): JwtAuthUpdateConfig {
    return {
      updateAuthToken: () =>
        // If the renewal fails, send the request with the old token. The caller then gets the server's error.
        waitForAccessTokenUpdate(this.params.store).catch(() => this.getAuthToken() ?? ''),
    };
  }
}
