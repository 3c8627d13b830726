import {defineEndpoint} from '../endpoint';
import type {AppVersionState} from '../enums/AppVersionState';
import type {EmptyRecord} from '../records/freeForm';

export const endpoints = {
  chargerAppOpened: defineEndpoint<{
    body: EmptyRecord;
    reply: {app_version_state: AppVersionState};
  }>('POST', '/charger/appOpened', 'none', 'body'),
  chargerAuthenticate: defineEndpoint<{
    query: EmptyRecord;
    body: {username: string; password: string};
    reply: {refresh_token: string};
  }>('POST', '/charger/authenticate', 'none', 'query', 'body'),
  chargerGetAccessToken: defineEndpoint<{
    body: {refresh_token: string};
    reply: {access_token: string};
  }>('POST', '/charger/getAccessToken', 'none', 'body'),
  chargerRequestPasswordReset: defineEndpoint<{
    body: {email: string};
  }>('POST', '/charger/requestPasswordReset', 'none', 'body'),
  chargerResetPassword: defineEndpoint<{
    body: {password: string; token: string};
  }>('POST', '/charger/resetPassword', 'none', 'body'),
};
