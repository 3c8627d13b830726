import {HttpError} from './HttpError';

/** A request failed before an answer arrived. */
class HttpRequestError extends HttpError {
  getClassName(): string {
    return 'HttpRequestError';
  }
}

/** An answer came but cannot be used. */
class HttpResponseError extends HttpError {
  getClassName(): string {
    return 'HttpResponseError';
  }
}

/** No complete answer within the time limit. */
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

/** The errors of the transport. Their messages are keys of the error texts. */
export const HttpClientError = {
  RequestError: HttpRequestError,
  ResponseError: HttpResponseError,
  RequestAbortError: HttpRequestAbortError,
  RequestNetworkError: HttpRequestNetworkError,
  ResponseBodyParseError: HttpResponseBodyParseError,
};
