import type {JwtAuthStrategy, JwtAuthUpdateConfig} from '../../http/HttpInterceptorJwtAuth';
import {waitForAccessTokenUpdate} from '../../session/accessTokenUpdateBridge';
import {SessionSelectors} from '../../session/SessionSelectors';
import type {RequestStrategyParams} from './AppStandardRequestStrategy';

/** Takes the access token from the session, and new ones through it. */
export class AppJwtAuthStrategy implements JwtAuthStrategy {
  constructor(private readonly params: Pick<RequestStrategyParams, 'store'>) {}

  getAuthToken(): string | undefined {
    return SessionSelectors.selectAccessToken(this.params.store.getState());
  }

  getExtraConfig(): JwtAuthUpdateConfig {
    return {
      updateAuthToken: () =>
        // Without a new token the request goes out with the old one, and the server's answer tells the caller.
        waitForAccessTokenUpdate(this.params.store).catch(() => this.getAuthToken() ?? ''),
    };
  }
}
