import {PermissionMissingType} from './PermissionMissingType';

export const HttpResponseZelvoServer = {PermissionMissingType};
