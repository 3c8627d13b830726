import {HttpRequest} from './HttpRequest';
import type {HttpRequestArgsZelvoServer, HttpRequestOptions} from './HttpRequestArgs';

/** Request to one of the backend's services. Puts the service ID, if there is one, at the start of the path. */
export class HttpRequestZelvoServer extends HttpRequest {
  readonly serviceId?: string;
  readonly subdomain?: string;

  constructor(baseUrl: string, args: HttpRequestArgsZelvoServer, options?: HttpRequestOptions) {
    const path = args.service_id ? `/${args.service_id}${args.path}` : args.path;
    super(baseUrl, {...args, path}, options);
    this.serviceId = args.service_id;
    this.subdomain = args.subdomain;
  }
}
