import {HttpError} from './HttpError';
import type {HttpResponse} from './HttpResponse';
import type {PermissionMissingType} from './PermissionMissingType';
import type {ZelvoServerResponse} from './ZelvoServerResponse';

export interface PropertyValidationError {
  property: string;
  error: string;
}

class ServerResponseError extends HttpError {
  // Private because the URL contains the worker's position, which must not end up in logs.
  readonly #url: string;

  constructor(
    readonly response: ZelvoServerResponse,
    url: string,
  ) {
    super(response.message ?? '');
    this.#url = url;
  }
  get url(): string {
    return this.#url;
  }
  getClassName(): string {
    return 'ServerResponseError';
  }
}

class ValidationError extends HttpError {
  readonly validatorResults: PropertyValidationError[];

  constructor(validationErrors: unknown) {
    super('ValidationError');
    this.validatorResults = Array.isArray(validationErrors) ? validationErrors : [];
  }
  getClassName(): string {
    return 'ValidationError';
  }
}

class EntityNotFoundError extends HttpError {
  readonly #url: string;

  constructor(
    url: string,
    readonly errorData: unknown,
    message = 'NOT_EXISTS',
  ) {
    super(message);
    this.#url = url;
  }
  get url(): string {
    return this.#url;
  }
  getClassName(): string {
    return 'EntityNotFoundError';
  }
}

class MissingPermissionsError extends HttpError {
  constructor(
    readonly type: PermissionMissingType,
    readonly permissions: string[],
    message?: string,
  ) {
    super(message || 'NOT_AUTHORIZED');
  }
  getClassName(): string {
    return 'MissingPermissionsError';
  }
}

class AuthTokenExpiredError extends HttpError {
  constructor(
    readonly expiredAt: unknown,
    message?: string,
  ) {
    super(message || 'NOT_AUTHORIZED');
  }
  getClassName(): string {
    return 'AuthTokenExpiredError';
  }
}

/** The server returned an HTTP error status, and the response body isn't the usual envelope with an error code. */
class HttpStatusError extends HttpError {
  constructor(readonly response: HttpResponse) {
    super('unknownServerError');
  }
  getClassName(): string {
    return 'HttpStatusError';
  }
}

/** Errors for responses from the backend. Their messages are also the keys of the translated error messages. */
export const HttpResponseErrorZelvoServer = {
  ServerResponseError,
  ValidationError,
  EntityNotFoundError,
  MissingPermissionsError,
  AuthTokenExpiredError,
  HttpStatusError,
};
