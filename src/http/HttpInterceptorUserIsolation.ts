import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import type {HttpRequest} from './HttpRequest';

/**
 * Keeps what was asked for one user from the next, and from nobody: neither the answer nor the failure ever arrives.
 * Whoever waits for it must begin afresh when the user changes. Behind the access token it also keeps a request that
 * has waited for a new token from going out with that of the next user.
 */
export class HttpInterceptorUserIsolation implements HttpInterceptor {
  private readonly userByRequest = new WeakMap<HttpRequest, unknown>();

  /** Undefined while nobody is logged in. */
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
