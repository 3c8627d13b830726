import {HttpFetchHandler} from './HttpFetchHandler';
import {HttpHandlerWithInterceptors} from './HttpHandlerWithInterceptors';
import type {HttpInterceptor} from './HttpInterceptor';
import {HttpRequest} from './HttpRequest';
import type {HttpRequestArgs, HttpRequestOptions} from './HttpRequestArgs';
import type {HttpResponse} from './HttpResponse';
import {HttpResponseNormalizerNoop} from './HttpResponseNormalizerNoop';

export interface HttpClientOptions {
  baseUrl: string;
}

export interface HttpResponseNormalizer {
  normalize(response: HttpResponse, request: HttpRequest): HttpResponse;
}

/** Sends requests through a chain of interceptors, and normalizes the responses. */
export class HttpClient<Args extends HttpRequestArgs = HttpRequestArgs> {
  readonly baseUrl: string;
  private requestHandler = this.createRequestHandler([]);
  private responseNormalizer: HttpResponseNormalizer = HttpResponseNormalizerNoop;

  constructor({baseUrl}: HttpClientOptions) {
    this.baseUrl = baseUrl;
  }

  createRequestHandler(interceptors: HttpInterceptor[]): HttpHandlerWithInterceptors {
    return new HttpHandlerWithInterceptors(new HttpFetchHandler(), interceptors);
  }

  /** Replaces all interceptors. Requests in flight keep the old ones. */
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
    return this.responseNormalizer.normalize(await this.requestHandler.handle(request), request);
  }
}
