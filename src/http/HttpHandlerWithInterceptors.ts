import type {HttpFetchHandler} from './HttpFetchHandler';
import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';

/** Runs the interceptors in order, then sends the request. */
export class HttpHandlerWithInterceptors {
  readonly handle: HttpHandler;

  constructor(transport: HttpFetchHandler, interceptors: HttpInterceptor[]) {
    this.handle = interceptors.reduceRight<HttpHandler>(
      (next, interceptor) => request => interceptor.intercept(request, next),
      request => transport.handle(request),
    );
  }
}
