import {HttpErrorUtils} from '../http/HttpErrorUtils';
import {HttpResponseCodeZelvoServer} from '../http/HttpResponseCodeZelvoServer';
import {HttpResponseErrorZelvoServer} from '../http/HttpResponseErrorZelvoServer';

const {REFRESH_TOKEN_INVALID, INVALID_REQUEST} = HttpResponseCodeZelvoServer;

const hasServerErrorCode = (error: unknown, codes: unknown[]) =>
  HttpErrorUtils.isInstanceOf(error, HttpResponseErrorZelvoServer.ServerResponseError) &&
  codes.includes(error.response.code);

/**
 * True if the server rejected the refresh token itself. `INVALID_REQUEST` responses with validation errors don't count.
 * They become a `ValidationError`, which isn't a `ServerResponseError`.
 */
export const isInvalidRefreshTokenError = (error: unknown): boolean =>
  hasServerErrorCode(error, [REFRESH_TOKEN_INVALID, INVALID_REQUEST]);

export const isRevokedSessionError = (error: unknown): boolean => hasServerErrorCode(error, [REFRESH_TOKEN_INVALID]);
