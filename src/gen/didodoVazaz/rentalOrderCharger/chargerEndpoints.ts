import {defineEndpoint} from '../endpoint';
import type {ChargerConfiguration} from '../records/ChargerConfiguration';
import type {EmptyRecord, UnspecifiedPayload} from '../records/freeForm';
import type {DriverProfile, ResponsibilityArea} from '../records/ResponsibilityArea';

export const chargerEndpoints = {
  chargerConfiguration: defineEndpoint<{reply: ChargerConfiguration}>('GET', '/charger/configuration', 'JWT'),
  chargerGetProfileByLastCollection: defineEndpoint<{
    query: UnspecifiedPayload;
  }>('GET', '/charger/getProfileByLastCollection', 'JWT', 'query'),
  chargerIsOnHoldFlowAvailable: defineEndpoint<{reply: {result: boolean}}>(
    'POST',
    '/charger/isOnHoldFlowAvailable',
    'JWT',
  ),
  chargerIsTransitFlowAvailable: defineEndpoint<{reply: {result: boolean}}>(
    'POST',
    '/charger/isTransitFlowAvailable',
    'JWT',
  ),
  chargerProfileByLastCollection: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/profileByLastCollection', 'JWT', 'body'),
  chargerResponsibilityAreaGetChargerProfileList: defineEndpoint<{
    body: {filter: EmptyRecord};
    reply: {charger_profile_list: DriverProfile[]};
  }>('POST', '/charger/responsibilityArea/getChargerProfileList', 'JWT', 'body'),
  chargerResponsibilityAreaGetList: defineEndpoint<{
    body: EmptyRecord;
    reply: {area_list: ResponsibilityArea[]};
  }>('POST', '/charger/responsibilityArea/getList', 'JWT', 'body'),
};
