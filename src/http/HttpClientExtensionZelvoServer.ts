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
   * Returns the ID of the current user. With this option, a response is dropped if the user has changed since the
   * request was made.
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
   * - Standard parameters are added before the auth interceptor runs, because that interceptor can resend a request.
   *   Parameters that are added after it would be added again with each resend.
   * - User isolation stops a request if the user has changed since the request was made. It runs before the auth
   *   interceptor to remember the user, and again after it, because the user can change while the request waits for a
   *   new token.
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
