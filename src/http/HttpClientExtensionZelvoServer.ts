import type {HttpInterceptor} from './HttpInterceptor';
import {HttpInterceptorJwtAuth, type JwtAuthStrategy} from './HttpInterceptorJwtAuth';
import {HttpInterceptorStandardRequest, type StandardRequestStrategy} from './HttpInterceptorStandardRequest';
import {HttpInterceptorUserIsolation} from './HttpInterceptorUserIsolation';
import {HttpInterceptorVirtualPaths} from './HttpInterceptorVirtualPaths';
import type {LocalDevelopmentConfig} from './LocalDevelopmentConfig';

export interface HttpClientInitOptionsZelvoServer {
  standardRequestStrategy?: StandardRequestStrategy;
  authStrategy?: {jwt?: JwtAuthStrategy; basic?: HttpInterceptor};
  /**
   * Returns the ID of the current user. If this option is set, a response is dropped if the user has changed since the
   * request.
   */
  getUserId?: () => unknown;
  shardingStrategy?: {url?: HttpInterceptor; header?: HttpInterceptor};
}

/** Creates the interceptors for the backend client from the app's options. */
export class HttpClientExtensionZelvoServer {
  constructor(
    private readonly options: HttpClientInitOptionsZelvoServer,
    private readonly localDevelopment?: LocalDevelopmentConfig,
  ) {}

  /**
   * The order matters:
   * - The auth interceptor can resend a request. It comes after the interceptor that adds the standard parameters, so
   *   that these aren't added twice.
   * - User isolation runs both before and after the auth interceptor. Otherwise, a request that was waiting for a new
   *   token could be sent with the next user's token.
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
