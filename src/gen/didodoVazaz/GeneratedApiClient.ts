import type {HttpRequestArgsZelvoServer, HttpRequestOptions} from '../../http/HttpRequestArgs';

export {AuthStrategy} from '../../http/AuthStrategy';
export {HttpMethod} from '../../http/HttpMethod';
export {ShardingStrategy} from '../../http/ShardingStrategy';

export interface ApiClientOptions {
  virtualPathsEnabled?: boolean;
}

/** Part of the HTTP client that the service clients use. */
export interface ServerHttpClient {
  sendRequest(args: HttpRequestArgsZelvoServer, options?: HttpRequestOptions): Promise<unknown>;
}

export interface GeneratedApiClientParams {
  httpClient: ServerHttpClient;
  apiClientOptions?: ApiClientOptions;
}

/** Base class of all service clients. */
export class GeneratedApiClient {
  readonly httpClient: ServerHttpClient;
  readonly apiClientOptions?: ApiClientOptions;

  constructor({httpClient, apiClientOptions}: GeneratedApiClientParams) {
    this.httpClient = httpClient;
    this.apiClientOptions = apiClientOptions;
  }
}
