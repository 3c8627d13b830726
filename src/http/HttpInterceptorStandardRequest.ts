import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import type {HttpRequest} from './HttpRequest';

export interface StandardRequestStrategy {
  /** Returns the current names and values. Called for each request. */
  getStandardRequest(): object;
}

/** Appends the standard parameters to the query string. */
export class HttpInterceptorStandardRequest implements HttpInterceptor {
  constructor(private readonly config: StandardRequestStrategy) {}

  async intercept(request: HttpRequest, next: HttpHandler) {
    request.appendQueryParams(this.config.getStandardRequest());
    return next(request);
  }
}
