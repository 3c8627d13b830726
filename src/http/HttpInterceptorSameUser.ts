import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import type {HttpRequest} from './HttpRequest';

/**
 * Keeps what was asked for one user from the next, and from nobody: neither the answer nor the failure ever arrives.
 * Whoever waits for it must begin afresh when the user changes.
 */
export class HttpInterceptorSameUser implements HttpInterceptor {
  /** Undefined while nobody is logged in. */
  constructor(private readonly getUserId: () => unknown) {}

  async intercept(request: HttpRequest, next: HttpHandler) {
    if (!request.meta?.auth?.enabled) return next(request);
    const userId = this.getUserId();
    try {
      return await next(request);
    } finally {
      if (this.getUserId() !== userId) await new Promise(() => {});
    }
  }
}
