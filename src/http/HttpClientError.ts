import {HttpError} from './HttpError';

/** The request failed before a complete response arrived. */
class HttpRequestError extends HttpError {
  getClassName(): string {
    return 'HttpRequestError';
  }
}

/** A response arrived but can't be used. */
class HttpResponseError extends HttpError {
  getClassName(): string {
    return 'HttpResponseError';
  }
}

/** The response didn't arrive completely within the time limit. */
class HttpRequestAbortError extends HttpRequestError {
  constructor() {
    super('HttpRequestAbortError');
  }
  override getClassName(): string {
    return 'HttpRequestAbortError';
  }
}

class HttpRequestNetworkError extends HttpRequestError {
  constructor() {
    super('HttpRequestNetworkError');
  }
  override getClassName(): string {
    return 'HttpRequestNetworkError';
  }
}

class HttpResponseBodyParseError extends HttpResponseError {
  constructor() {
    super('HttpResponseBodyParseError');
  }
  override getClassName(): string {
    return 'HttpResponseBodyParseError';
  }
}

/**
 * Errors for requests that got no usable response from the backend. Their messages are also the keys of the translated
 * error messages.
 */
export const HttpClientError = {
  RequestError: HttpRequestError,
  ResponseError: HttpResponseError,
  RequestAbortError: HttpRequestAbortError,
  RequestNetworkError: HttpRequestNetworkError,
  ResponseBodyParseError: HttpResponseBodyParseError,
};
