import type {HttpRequest} from './HttpRequest';
import type {HttpResponse} from './HttpResponse';

/** Sends a request, or passes it to the rest of the interceptor chain. */
export type HttpHandler = (request: HttpRequest) => Promise<HttpResponse>;

export interface HttpInterceptor {
  intercept(request: HttpRequest, next: HttpHandler): Promise<HttpResponse>;
}
