import {HttpClientError} from './HttpClientError';
import {HttpErrorUtils} from './HttpErrorUtils';
import {HttpResponseErrorZelvoServer} from './HttpResponseErrorZelvoServer';

const lostResponseErrorClasses = [
  HttpClientError.RequestError,
  HttpClientError.ResponseError,
  HttpResponseErrorZelvoServer.HttpStatusError,
];

/**
 * True if the app got no usable response, for example because of a timeout or an error page from a proxy. The server
 * may still have processed the request. All other errors mean that the server rejected the request.
 */
export const isResponseLost = (error: unknown): boolean =>
  lostResponseErrorClasses.some(errorClass => HttpErrorUtils.isInstanceOf(error, errorClass));

/**
 * For use in `catch()`: returns `value` if the server rejected the request. Rethrows the error if the response was
 * lost, so that the request can be retried.
 */
export const returnIfServerRejected =
  <Value>(value: Value) =>
  (error: unknown): Value => {
    if (isResponseLost(error)) throw error;
    return value;
  };
