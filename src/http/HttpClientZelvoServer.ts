import {HttpClient, type HttpClientOptions} from './HttpClient';
import type {HttpInterceptor} from './HttpInterceptor';
import {HttpInterceptorJwtAuth, type JwtAuthStrategy} from './HttpInterceptorJwtAuth';
import {HttpInterceptorStandardRequest, type StandardRequestStrategy} from './HttpInterceptorStandardRequest';
import {HttpInterceptorVirtualPaths} from './HttpInterceptorVirtualPaths';
import type {HttpRequestArgsZelvoServer, HttpRequestOptions} from './HttpRequestArgs';
import {HttpRequestZelvoServer} from './HttpRequestZelvoServer';
import {HttpResponseNormalizerZelvoServer} from './HttpResponseNormalizerZelvoServer';
import type {LocalDevelopment} from './LocalDevelopment';

export interface HttpClientOptionsZelvoServer extends HttpClientOptions {
  localDevelopment?: LocalDevelopment;
}

export interface HttpClientInitOptionsZelvoServer {
  standardRequestStrategy?: StandardRequestStrategy;
  authStrategy?: {jwt?: JwtAuthStrategy; basic?: HttpInterceptor};
  shardingStrategy?: {url?: HttpInterceptor; header?: HttpInterceptor};
}

/** The client of the backend: addresses its services and turns every reply into data or a typed error. */
export class HttpClientZelvoServer extends HttpClient<HttpRequestArgsZelvoServer> {
  private readonly localDevelopment?: LocalDevelopment;

  constructor({localDevelopment, ...options}: HttpClientOptionsZelvoServer) {
    super(options);
    this.localDevelopment = localDevelopment;
    this.useNormalizer(HttpResponseNormalizerZelvoServer);
  }

  override createRequest(args: HttpRequestArgsZelvoServer, options?: HttpRequestOptions): HttpRequestZelvoServer {
    return new HttpRequestZelvoServer(this.baseUrl, args, options);
  }

  /** Replaces the chain. The token comes after the parameters: its repeated request must not add them twice. */
  init({standardRequestStrategy, authStrategy, shardingStrategy}: HttpClientInitOptionsZelvoServer): this {
    const interceptors = [
      new HttpInterceptorVirtualPaths(this.localDevelopment),
      standardRequestStrategy && new HttpInterceptorStandardRequest(standardRequestStrategy),
      authStrategy?.jwt ? new HttpInterceptorJwtAuth(authStrategy.jwt) : authStrategy?.basic,
      shardingStrategy?.url,
      shardingStrategy?.header,
    ];
    return this.useInterceptors(interceptors.filter(interceptor => interceptor !== undefined));
  }
}
