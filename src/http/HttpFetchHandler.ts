import {createFormData} from '../platform/createFormData';
import {HttpClientError} from './HttpClientError';
import type {HttpRequest} from './HttpRequest';
import {HttpResponse} from './HttpResponse';

function parseJsonBody(text: string): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    throw new HttpClientError.ResponseBodyParseError();
  }
}

/**
 * Sends a request with `fetch`. Returns a response for every HTTP status. Only throws if the request fails, times out
 * or returns invalid JSON.
 */
export class HttpFetchHandler {
  async handle({url, http_method, headers, body, opts}: HttpRequest): Promise<HttpResponse> {
    const content = typeof body === 'object' ? await createFormData(body) : body;
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), opts.timeout);
    let response: Response;
    let text: string;
    try {
      response = await fetch(url.href, {
        method: http_method,
        headers,
        body: content,
        signal: controller.signal,
        // Otherwise, Android would store the backend's cookies and send them with the next worker's requests.
        credentials: 'omit',
      });
      text = await response.text();
    } catch (error) {
      // Android's HTTP client has its own timeouts. Only the error message distinguishes them from other network
      // errors.
      throw controller.signal.aborted || String(error).includes('timed out')
        ? new HttpClientError.RequestAbortError()
        : new HttpClientError.RequestNetworkError();
    } finally {
      clearTimeout(timer);
    }
    return new HttpResponse(response.status, response.headers, parseJsonBody(text));
  }
}
