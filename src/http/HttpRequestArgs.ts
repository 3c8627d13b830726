import type {FileReference} from '../platform/createFormData.types';
import type {AuthStrategy} from './AuthStrategy';
import type {HttpMethod} from './HttpMethod';

/** Tells the interceptors how to handle a request. */
export interface HttpRequestMeta {
  auth?: {enabled: boolean; strategy?: AuthStrategy};
  sharding?: {enabled: boolean};
  virtualPaths?: {enabled: boolean};
}

export interface HttpRequestOptions {
  /** In milliseconds. Includes the time for reading the response body. */
  timeout?: number;
}

export interface HttpRequestArgs {
  path: string;
  http_method: HttpMethod;
  meta?: HttpRequestMeta;
  query?: object;
  body?: object;
  files?: Record<string, FileReference>;
}

export interface HttpRequestArgsZelvoServer extends HttpRequestArgs {
  service_id?: string;
  subdomain?: string;
}
