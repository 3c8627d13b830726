import {HttpErrorUtils} from '../http/HttpErrorUtils';
import {HttpResponseCodeZelvoServer} from '../http/HttpResponseCodeZelvoServer';
import {HttpResponseErrorZelvoServer} from '../http/HttpResponseErrorZelvoServer';

const {REFRESH_TOKEN_INVALID, INVALID_REQUEST} = HttpResponseCodeZelvoServer;
const refusingCodes: unknown[] = [REFRESH_TOKEN_INVALID, INVALID_REQUEST];

/** True for a reply that refuses the refresh token itself; a 702 with validation errors is of another class. */
export function isInvalidRefreshTokenError(error: unknown): boolean {
  return (
    HttpErrorUtils.isInstanceOf(error, HttpResponseErrorZelvoServer.ServerResponseError) &&
    refusingCodes.includes(error.response.code)
  );
}
