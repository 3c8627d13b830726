import type {HttpResponseNormalizer} from './HttpClient';
import {HttpClientError} from './HttpClientError';
import type {HttpError} from './HttpError';
import type {HttpRequest} from './HttpRequest';
import {HttpResponse} from './HttpResponse';
import {HttpResponseErrorZelvoServer as Errors} from './HttpResponseErrorZelvoServer';
import {HttpResponseUtilsZelvoServer as Utils} from './HttpResponseUtilsZelvoServer';
import {PermissionMissingType} from './PermissionMissingType';
import type {ZelvoServerResponse} from './ZelvoServerResponse';

interface PermissionErrorData {
  type: PermissionMissingType;
  permissions: string[];
  requiredPermission?: string;
  requiredPermissions?: string[];
  requiredOneOfPermissions?: string[];
}

const createMissingPermissionsErrorFromLegacy = ({error_data, message}: ZelvoServerResponse): HttpError => {
  const {requiredOneOfPermissions, requiredPermissions, requiredPermission} = error_data as PermissionErrorData;
  if (requiredOneOfPermissions) {
    return new Errors.MissingPermissionsError(PermissionMissingType.ONE_OF, requiredOneOfPermissions, message);
  }
  const permissions = requiredPermissions || (requiredPermission ? [requiredPermission] : []);
  return new Errors.MissingPermissionsError(PermissionMissingType.ALL, permissions, message);
};

function createError(response: HttpResponse<ZelvoServerResponse>, {url}: HttpRequest): HttpError {
  const envelope = response.body;
  const {error_data, validation_errors, message} = envelope;
  if (Utils.isValidationError(response)) return new Errors.ValidationError(validation_errors);
  if (Utils.isMissingEntityError(response)) return new Errors.EntityNotFoundError(url.href, error_data, message);
  if (Utils.isLegacyMissingPermissionsError(response)) return createMissingPermissionsErrorFromLegacy(envelope);
  if (Utils.isMissingPermissionsError(response)) {
    const {type, permissions} = error_data as PermissionErrorData;
    return new Errors.MissingPermissionsError(type, permissions, message);
  }
  if (Utils.isJwtTokenExpiredError(response)) {
    return new Errors.AuthTokenExpiredError((error_data as {expiredAt: unknown}).expiredAt, message);
  }
  return new Errors.ServerResponseError(envelope, url.href);
}

/**
 * The backend sends null for missing values. Replaces null with undefined, so that default values work. Deleting the
 * fields instead would take fifty times as long with 20,000 vehicles.
 */
function replaceNullsWithUndefined(value: unknown): void {
  if (Array.isArray(value)) value.forEach(replaceNullsWithUndefined);
  else if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name in record) {
      if (record[name] === null) record[name] = undefined;
      else replaceNullsWithUndefined(record[name]);
    }
  }
}

/** Returns the data from a response envelope, or throws the matching error. */
export const HttpResponseNormalizerZelvoServer: HttpResponseNormalizer = {
  normalize(response, request) {
    if (Utils.isZelvoServerResponse(response)) {
      // Only the code in the envelope counts, not the HTTP status.
      if (Utils.isNotOk(response)) throw createError(response, request);
      const {data} = response.body;
      replaceNullsWithUndefined(data);
      return new HttpResponse(response.status, response.headers, data);
    }
    if (response.status >= 400) throw new Errors.HttpStatusError(response);
    // The backend always sends a body, except with status 204. An empty response probably came from a proxy, so the
    // request may never have reached the backend.
    if (response.body === undefined && response.status !== 204) throw new HttpClientError.ResponseBodyParseError();
    return response;
  },
};
