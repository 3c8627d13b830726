import {PermissionMissingType} from './PermissionMissingType';

export const HttpResponseErrorTypeZelvoServer = {PermissionMissingType};
