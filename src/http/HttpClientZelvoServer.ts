import {HttpClient, type HttpClientOptions} from './HttpClient';
import {HttpClientExtensionZelvoServer, type HttpClientInitOptionsZelvoServer} from './HttpClientExtensionZelvoServer';
import type {HttpInterceptor} from './HttpInterceptor';
import type {HttpRequestArgsZelvoServer, HttpRequestOptions} from './HttpRequestArgs';
import {HttpRequestZelvoServer} from './HttpRequestZelvoServer';
import {HttpResponseNormalizerZelvoServer} from './HttpResponseNormalizerZelvoServer';
import type {LocalDevelopmentConfig} from './LocalDevelopmentConfig';

export interface HttpClientOptionsZelvoServer extends HttpClientOptions {
  localDevelopment?: LocalDevelopmentConfig;
}

/**
 * HTTP client for the backend. Builds the URLs of the backend's services, and converts responses into data or typed
 * errors.
 */
export class HttpClientZelvoServer extends HttpClient<HttpRequestArgsZelvoServer> {
  private readonly localDevelopment?: LocalDevelopmentConfig;
  private extension?: HttpClientExtensionZelvoServer;

  constructor({localDevelopment, ...options}: HttpClientOptionsZelvoServer) {
    super(options);
    this.localDevelopment = localDevelopment;
    this.useNormalizer(HttpResponseNormalizerZelvoServer);
  }

  override createRequest(args: HttpRequestArgsZelvoServer, options?: HttpRequestOptions): HttpRequestZelvoServer {
    return new HttpRequestZelvoServer(this.baseUrl, args, options);
  }

  /** Adds interceptors after those created by `init`. Replaces the interceptors from an earlier call. */
  override useInterceptors(interceptors: HttpInterceptor[]): this {
    return super.useInterceptors([...(this.extension?.getInterceptors() ?? []), ...interceptors]);
  }

  /** Sets up the client's own interceptors. Removes all interceptors added earlier. */
  init(options: HttpClientInitOptionsZelvoServer): this {
    this.extension = new HttpClientExtensionZelvoServer(options, this.localDevelopment);
    return this.useInterceptors([]);
  }
}
