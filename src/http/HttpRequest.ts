import type {FormPart} from '../platform/createFormData.types';
import type {HttpMethod} from './HttpMethod';
import type {HttpRequestArgs, HttpRequestMeta, HttpRequestOptions} from './HttpRequestArgs';
import {HttpRequestUrl} from './HttpRequestUrl';

const getDefinedEntries = (record: object): [string, unknown][] =>
  Object.entries(record).filter(([, value]) => value !== null && value !== undefined);

/** A request in progress. Interceptors modify it in place. */
export class HttpRequest {
  static readonly defaultTimeout = 30000;

  url: URL;
  path: string;
  meta?: HttpRequestMeta;
  opts: HttpRequestOptions & {timeout: number};
  /** JSON string, or the parts of a multipart form. */
  body?: string | FormPart[];
  readonly http_method: HttpMethod;
  readonly headers = new Headers();

  constructor(
    readonly baseUrl: string,
    {path, http_method, meta, query, body, files}: HttpRequestArgs,
    options: HttpRequestOptions = {},
  ) {
    this.url = HttpRequestUrl.buildRequestUrl(baseUrl, path);
    this.path = path;
    this.http_method = http_method;
    this.meta = meta;
    this.opts = this.normalizeOptions(options);
    if (query) this.appendQueryParams(query);
    if (http_method === 'POST') this.body = this.createFetchBody(body, files);
  }

  private normalizeOptions(options: HttpRequestOptions) {
    return {...options, timeout: options.timeout || HttpRequest.defaultTimeout};
  }

  private createFetchBody(body: HttpRequestArgs['body'], files: HttpRequestArgs['files']): HttpRequest['body'] {
    if (files) {
      const fields = getDefinedEntries(body ?? {}).map(([name, value]): FormPart => [name, String(value)]);
      return [...Object.entries(files), ...fields];
    }
    if (!body) return undefined;
    this.appendHeaders({Accept: 'application/json', 'Content-Type': 'application/json'});
    return JSON.stringify(body);
  }

  /**
   * Adds parameters without replacing existing ones. If the URL already has a parameter with the same name, both are
   * sent.
   */
  appendQueryParams(params: object): void {
    for (const [name, value] of getDefinedEntries(params)) this.url.searchParams.append(name, String(value));
  }

  appendHeaders(headers: Record<string, string>): void {
    for (const [name, value] of Object.entries(headers)) this.headers.set(name, value);
  }

  appendMeta(meta: HttpRequestMeta): void {
    this.meta = {...this.meta, ...meta};
  }

  setUrl(url: URL): void {
    this.url = url;
  }

  setPath(path: string): void {
    this.path = path;
  }

  setRequestOptions(options: HttpRequestOptions): void {
    this.opts = this.normalizeOptions(options);
  }
}
