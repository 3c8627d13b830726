import type {HttpRequest} from './HttpRequest';
import type {HttpResponse} from './HttpResponse';

/** Performs a request, or runs the rest of the chain. */
export type HttpHandler = (request: HttpRequest) => Promise<HttpResponse>;

export interface HttpInterceptor {
  intercept(request: HttpRequest, next: HttpHandler): Promise<HttpResponse>;
}
