import {HttpClientError} from './HttpClientError';
import {HttpErrorUtils} from './HttpErrorUtils';
import {HttpResponseErrorZelvoServer} from './HttpResponseErrorZelvoServer';

const lostResponseErrors = [
  HttpClientError.RequestError,
  HttpClientError.ResponseError,
  HttpResponseErrorZelvoServer.HttpStatusError,
];

/** Whether the backend itself has not answered: it may have done what was asked. Any other failure is a refusal. */
export const isResponseLost = (error: unknown): boolean =>
  lostResponseErrors.some(errorClass => HttpErrorUtils.isInstanceOf(error, errorClass));

/** For a `catch`: a refusal counts as the value, but what was lost may still be asked for and fails on. */
export const returnIfRejected =
  <Value>(value: Value) =>
  (error: unknown): Value => {
    if (isResponseLost(error)) throw error;
    return value;
  };
