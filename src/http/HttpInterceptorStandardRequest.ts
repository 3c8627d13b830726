import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import type {HttpRequest} from './HttpRequest';

export interface StandardRequestStrategy {
  /**
   * Returns the names and values of the standard parameters. Called for each request, because the values can change.
   */
  getStandardRequest(): object;
}

/** Adds the standard parameters, which the backend expects with every request, to the query string. */
export class HttpInterceptorStandardRequest implements HttpInterceptor {
  constructor(private readonly config: StandardRequestStrategy) {}

  async intercept(request: HttpRequest, next: HttpHandler) {
    request.appendQueryParams(this.config.getStandardRequest());
    return next(request);
  }
}
