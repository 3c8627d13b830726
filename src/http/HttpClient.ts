import {fetchHandler} from './fetchHandler';
import type {HttpHandler, HttpInterceptor} from './HttpInterceptor';
import {HttpRequest} from './HttpRequest';
import type {HttpRequestArgs, HttpRequestOptions} from './HttpRequestArgs';
import type {HttpResponse} from './HttpResponse';

export interface HttpClientOptions {
  baseUrl: string;
}

export interface HttpResponseNormalizer {
  normalize(response: HttpResponse, request: HttpRequest): HttpResponse;
}

/** Sends requests through a chain of interceptors and normalises the answers. */
export class HttpClient<Args extends HttpRequestArgs = HttpRequestArgs> {
  readonly baseUrl: string;
  private requestHandler: HttpHandler = fetchHandler;
  private responseNormalizer: HttpResponseNormalizer = {normalize: response => response};

  constructor({baseUrl}: HttpClientOptions) {
    this.baseUrl = baseUrl;
  }

  /** Runs the interceptors in their order, and the transport after them. */
  createRequestHandler(interceptors: HttpInterceptor[]): HttpHandler {
    return interceptors.reduceRight<HttpHandler>(
      (next, interceptor) => request => interceptor.intercept(request, next),
      fetchHandler,
    );
  }

  /** Replaces the whole chain; requests under way keep theirs. */
  useInterceptors(interceptors: HttpInterceptor[]): this {
    this.requestHandler = this.createRequestHandler(interceptors);
    return this;
  }

  useNormalizer(normalizer: HttpResponseNormalizer): void {
    this.responseNormalizer = normalizer;
  }

  createRequest(args: Args, options?: HttpRequestOptions): HttpRequest {
    return new HttpRequest(this.baseUrl, args, options);
  }

  async sendRequest(args: Args, options?: HttpRequestOptions): Promise<unknown> {
    return (await this.sendRequestRaw(args, options)).body;
  }

  async sendRequestRaw(args: Args, options?: HttpRequestOptions): Promise<HttpResponse> {
    const request = this.createRequest(args, options);
    return this.responseNormalizer.normalize(await this.requestHandler(request), request);
  }
}
