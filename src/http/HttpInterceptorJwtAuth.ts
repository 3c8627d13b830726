import {jwtDecode, type JwtPayload} from 'jwt-decode';

import {waitForNewAccessToken, willAccessTokenExpireSoon} from './accessTokenRenewal';
import {AuthStrategy} from './AuthStrategy';
import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import type {HttpRequest} from './HttpRequest';
import {HttpResponseUtilsZelvoServer as Utils} from './HttpResponseUtilsZelvoServer';

export interface JwtAuthUpdateConfig {
  updateAuthToken(): Promise<string>;
  authTokenParseDidThrow?(token: string): void;
  /** If the token expires within this time, requests wait for a new token before they are sent. */
  accessTokenBlockingTimeoutBeforeExpiryInSeconds?: number;
  /** If the token expires within this time, requests still use it, and a new token is fetched in the background. */
  accessTokenRefreshTimeoutBeforeExpiryInSeconds?: number;
}

export interface JwtAuthStrategy {
  getAuthToken(): string | undefined;
  /** Without this, the token is never renewed. */
  getExtraConfig?(): JwtAuthUpdateConfig;
}

interface AccessTokenUpdateOptions {
  forceUpdate: boolean;
}

/**
 * Adds the access token to requests, and renews it before it expires. If the server reports an expired token, renews it
 * and resends the request once.
 */
export class HttpInterceptorJwtAuth implements HttpInterceptor {
  constructor(private readonly authStrategy: JwtAuthStrategy) {}

  async intercept(request: HttpRequest, next: HttpHandler) {
    const {enabled, strategy} = request.meta?.auth ?? {};
    if (!enabled || (strategy !== AuthStrategy.JWT && strategy !== AuthStrategy.MULTI)) return next(request);

    await this.appendAccessToken(request, {forceUpdate: false});
    const response = await next(request);
    if (!Utils.isZelvoServerResponse(response) || !Utils.isJwtTokenExpiredError(response)) return response;
    await this.appendAccessToken(request, {forceUpdate: true});
    return next(request);
  }

  private async appendAccessToken(request: HttpRequest, options: AccessTokenUpdateOptions): Promise<void> {
    const token = this.authStrategy.getAuthToken();
    if (!token) return;
    const config = this.authStrategy.getExtraConfig?.();
    const currentToken = config ? await this.updateAuthToken(token, config, options) : token;
    request.appendHeaders({Authorization: `Bearer ${currentToken}`});
  }

  private async updateAuthToken(
    token: string,
    {
      updateAuthToken,
      authTokenParseDidThrow,
      accessTokenBlockingTimeoutBeforeExpiryInSeconds: blockingSeconds = 10,
      accessTokenRefreshTimeoutBeforeExpiryInSeconds: refreshSeconds = 300,
    }: JwtAuthUpdateConfig,
    {forceUpdate}: AccessTokenUpdateOptions,
  ): Promise<string> {
    let decoded: JwtPayload;
    try {
      decoded = jwtDecode(token);
    } catch {
      authTokenParseDidThrow?.(token);
      return token;
    }
    const shouldStartBlockingRefresh = forceUpdate || willAccessTokenExpireSoon(decoded, blockingSeconds);
    const shouldStartAsyncRefresh = willAccessTokenExpireSoon(decoded, refreshSeconds);
    if (shouldStartBlockingRefresh) return waitForNewAccessToken(updateAuthToken);
    if (shouldStartAsyncRefresh) {
      // Ignore errors, because no request is waiting for this token. The next request tries again.
      waitForNewAccessToken(updateAuthToken).catch(() => undefined);
    }
    return token;
  }
}
