import {endpoint} from '../endpoint';
import type {AppVersionState} from '../enums/AppVersionState';
import type {EmptyRecord} from '../records/freeForm';

export const endpoints = {
  chargerAppOpened: endpoint<{
    body: EmptyRecord;
    reply: {app_version_state: AppVersionState};
  }>('POST', '/charger/appOpened', 'none', 'body'),
  chargerAuthenticate: endpoint<{
    query: EmptyRecord;
    body: {username: string; password: string};
    reply: {refresh_token: string};
  }>('POST', '/charger/authenticate', 'none', 'query', 'body'),
  chargerGetAccessToken: endpoint<{
    body: {refresh_token: string};
    reply: {access_token: string};
  }>('POST', '/charger/getAccessToken', 'none', 'body'),
  chargerRequestPasswordReset: endpoint<{
    body: {email: string};
  }>('POST', '/charger/requestPasswordReset', 'none', 'body'),
  chargerResetPassword: endpoint<{
    body: {password: string; token: string};
  }>('POST', '/charger/resetPassword', 'none', 'body'),
};
