import {HttpClientError} from './HttpClientError';
import {HttpErrorUtils} from './HttpErrorUtils';
import {HttpResponseErrorZelvoServer} from './HttpResponseErrorZelvoServer';

const classes = [
  HttpClientError.RequestError,
  HttpClientError.ResponseError,
  HttpResponseErrorZelvoServer.HttpStatusError,
];

/** Whether the backend itself has not answered: it may have done what was asked. Any other failure is a refusal. */
export const isAnswerLost = (error: unknown): boolean =>
  classes.some(errorClass => HttpErrorUtils.isInstanceOf(error, errorClass));
