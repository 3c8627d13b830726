import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import type {HttpRequest} from './HttpRequest';

/**
 * Keeps responses from reaching the next user. If the user changes or logs out during a request, the request's promise
 * never settles. Code that waits for a response must therefore restart when the user changes.
 *
 * Run this interceptor both before and after the auth interceptor. Otherwise, a request that was waiting for a new
 * token could be sent with the next user's token.
 */
export class HttpInterceptorUserIsolation implements HttpInterceptor {
  private readonly userByRequest = new WeakMap<HttpRequest, unknown>();

  /** `getUserId` returns undefined while nobody is logged in. */
  constructor(private readonly getUserId: () => unknown) {}

  async intercept(request: HttpRequest, next: HttpHandler) {
    if (!request.meta?.auth?.enabled) return next(request);
    if (!this.userByRequest.has(request)) this.userByRequest.set(request, this.getUserId());
    await this.hangIfUserChanged(request);
    try {
      return await next(request);
    } finally {
      await this.hangIfUserChanged(request);
    }
  }

  private async hangIfUserChanged(request: HttpRequest): Promise<void> {
    if (this.getUserId() !== this.userByRequest.get(request)) await new Promise(() => {});
  }
}
