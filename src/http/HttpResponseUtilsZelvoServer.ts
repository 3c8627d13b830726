import type {HttpResponse} from './HttpResponse';
import {HttpResponseCodeZelvoServer as Code} from './HttpResponseCodeZelvoServer';
import type {ZelvoServerResponse} from './ZelvoServerResponse';

type EnvelopeResponse = HttpResponse<ZelvoServerResponse>;

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Checks the type first, because `error_data` can also be a string or an array. */
const hasErrorDataKey = ({body}: EnvelopeResponse, key: string): boolean =>
  isObject(body.error_data) && !Array.isArray(body.error_data) && key in body.error_data;

const isOk = ({body}: EnvelopeResponse): boolean => body.code === Code.OK;

/** All functions except `isZelvoServerResponse` expect an envelope as the response body. */
export const HttpResponseUtilsZelvoServer = {
  isZelvoServerResponse: (response: HttpResponse): response is EnvelopeResponse =>
    isObject(response.body) && 'code' in response.body,
  isOk,
  isNotOk: (response: EnvelopeResponse): boolean => !isOk(response),
  isValidationError: ({body}: EnvelopeResponse): boolean =>
    body.code === Code.INVALID_REQUEST && 'validation_errors' in body,
  isMissingEntityError: ({body}: EnvelopeResponse): boolean => body.code === 400 && body.message === 'NOT_EXISTS',
  isLegacyMissingPermissionsError: (response: EnvelopeResponse): boolean =>
    response.body.code === Code.NOT_AUTHORIZED &&
    ['requiredPermission', 'requiredPermissions', 'requiredOneOfPermissions'].some(key =>
      hasErrorDataKey(response, key),
    ),
  isMissingPermissionsError: (response: EnvelopeResponse): boolean =>
    response.body.code === Code.NOT_ENOUGH_PERMISSIONS &&
    hasErrorDataKey(response, 'permissions') &&
    hasErrorDataKey(response, 'type'),
  isJwtTokenExpiredError: (response: EnvelopeResponse): boolean =>
    response.body.code === Code.NOT_AUTHORIZED && hasErrorDataKey(response, 'expiredAt'),
};
