import type {HttpInterceptor} from './HttpInterceptor';
import {HttpInterceptorJwtAuth, type JwtAuthStrategy} from './HttpInterceptorJwtAuth';
import {HttpInterceptorStandardRequest, type StandardRequestStrategy} from './HttpInterceptorStandardRequest';
import {HttpInterceptorUserIsolation} from './HttpInterceptorUserIsolation';
import {HttpInterceptorVirtualPaths} from './HttpInterceptorVirtualPaths';
import type {LocalDevelopmentConfig} from './LocalDevelopmentConfig';

export interface HttpClientInitOptionsZelvoServer {
  standardRequestStrategy?: StandardRequestStrategy;
  authStrategy?: {jwt?: JwtAuthStrategy; basic?: HttpInterceptor};
  /** Returns the ID of the current user. If this is set, responses are dropped after a change of user. */
  getUserId?: () => unknown;
  shardingStrategy?: {url?: HttpInterceptor; header?: HttpInterceptor};
}

/** Creates the interceptors of the backend client from the app's options. */
export class HttpClientExtensionZelvoServer {
  constructor(
    private readonly options: HttpClientInitOptionsZelvoServer,
    private readonly localDevelopment?: LocalDevelopmentConfig,
  ) {}

  /**
   * The order matters. The auth interceptor must come after the standard parameters, because it may resend the request,
   * and they must not be added twice. User isolation is needed before and after it: otherwise, a request that was
   * waiting for a new token could be resent with the token of the next user.
   */
  getInterceptors(): HttpInterceptor[] {
    const {getUserId} = this.options;
    const userIsolation = getUserId ? [new HttpInterceptorUserIsolation(getUserId)] : [];
    return [
      ...userIsolation,
      ...this.getVirtualPathsInterceptors(),
      ...this.getStandardRequestInterceptors(),
      ...this.getAuthInterceptors(),
      ...userIsolation,
      ...this.getShardingInterceptors(),
    ];
  }

  getVirtualPathsInterceptors(): HttpInterceptor[] {
    return [new HttpInterceptorVirtualPaths(this.localDevelopment)];
  }

  getStandardRequestInterceptors(): HttpInterceptor[] {
    const {standardRequestStrategy} = this.options;
    return standardRequestStrategy ? [new HttpInterceptorStandardRequest(standardRequestStrategy)] : [];
  }

  getAuthInterceptors(): HttpInterceptor[] {
    const {jwt, basic} = this.options.authStrategy ?? {};
    if (jwt) return [new HttpInterceptorJwtAuth(jwt)];
    return basic ? [basic] : [];
  }

  getShardingInterceptors(): HttpInterceptor[] {
    const {url, header} = this.options.shardingStrategy ?? {};
    return [url, header].filter(interceptor => interceptor !== undefined);
  }
}
