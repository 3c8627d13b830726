import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import type {HttpRequest} from './HttpRequest';

export interface StandardRequestStrategy {
  /** Names and values as they are at this moment. */
  getStandardRequest(): object;
}

/** Puts the standard parameters behind the request's own. */
export class HttpInterceptorStandardRequest implements HttpInterceptor {
  constructor(private readonly config: StandardRequestStrategy) {}

  async intercept(request: HttpRequest, next: HttpHandler) {
    request.appendQueryParams(this.config.getStandardRequest());
    return next(request);
  }
}
