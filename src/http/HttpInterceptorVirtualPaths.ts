import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import {HttpRequestUrl} from './HttpRequestUrl';
import type {HttpRequestZelvoServer} from './HttpRequestZelvoServer';
import type {LocalDevelopmentConfig} from './LocalDevelopmentConfig';

/**
 * Sends each request to the subdomain of its service. Local development hosts have no subdomains, so the subdomain
 * becomes part of the path there.
 */
export class HttpInterceptorVirtualPaths implements HttpInterceptor {
  constructor(private readonly localDevelopment?: LocalDevelopmentConfig) {}

  static isVirtualPathsEnabled({meta, subdomain}: HttpRequestZelvoServer): boolean {
    return Boolean(meta?.virtualPaths?.enabled && subdomain);
  }

  async intercept(request: HttpRequestZelvoServer, next: HttpHandler) {
    const {subdomain, serviceId, baseUrl} = request;
    if (!HttpInterceptorVirtualPaths.isVirtualPathsEnabled(request)) return next(request);

    if (serviceId) {
      if (!request.path.startsWith(`/${serviceId}`)) throw new Error('Path should start with service ID');
      request.setPath(request.path.slice(serviceId.length + 1));
    }
    const url = new URL(request.url.href);
    if (this.localDevelopment?.hosts.includes(new URL(baseUrl).host)) {
      url.host = this.localDevelopment.gatewayHost;
      request.setPath(`__virtual/${subdomain}/${HttpRequestUrl.getNormalizedPath(request.path)}`);
    } else {
      url.host = `${subdomain}.${url.host}`;
    }
    url.pathname = HttpRequestUrl.buildRequestUrl(baseUrl, request.path).pathname;
    request.setUrl(url);
    return next(request);
  }
}
