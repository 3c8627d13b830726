import type {HttpInterceptor} from './HttpInterceptor';
import {HttpInterceptorJwtAuth, type JwtAuthStrategy} from './HttpInterceptorJwtAuth';
import {HttpInterceptorStandardRequest, type StandardRequestStrategy} from './HttpInterceptorStandardRequest';
import {HttpInterceptorUserIsolation} from './HttpInterceptorUserIsolation';
import {HttpInterceptorVirtualPaths} from './HttpInterceptorVirtualPaths';
import type {LocalDevelopmentConfig} from './LocalDevelopmentConfig';

export interface HttpClientInitOptionsZelvoServer {
  standardRequestStrategy?: StandardRequestStrategy;
  authStrategy?: {jwt?: JwtAuthStrategy; basic?: HttpInterceptor};
  /** Whose answers arrive; without it everybody's. */
  getUserId?: () => unknown;
  shardingStrategy?: {url?: HttpInterceptor; header?: HttpInterceptor};
}

/** The interceptors of the backend's client, made from what the app gives it. */
export class HttpClientExtensionZelvoServer {
  constructor(
    private readonly options: HttpClientInitOptionsZelvoServer,
    private readonly localDevelopment?: LocalDevelopmentConfig,
  ) {}

  /**
   * The token comes after the parameters: its repeated request must not add them twice. The user is compared on both
   * sides of it, or a request whose token had expired would be repeated in the name of the next user.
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
