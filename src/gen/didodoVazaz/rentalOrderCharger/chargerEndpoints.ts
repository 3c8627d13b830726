import {endpoint} from '../endpoint';
import type {ChargerConfiguration} from '../records/ChargerConfiguration';
import type {EmptyRecord, UnspecifiedPayload} from '../records/freeForm';
import type {DriverProfile, ResponsibilityArea} from '../records/ResponsibilityArea';

export const chargerEndpoints = {
  chargerConfiguration: endpoint<{reply: ChargerConfiguration}>('GET', '/charger/configuration', 'JWT'),
  chargerGetProfileByLastCollection: endpoint<{
    query: UnspecifiedPayload;
  }>('GET', '/charger/getProfileByLastCollection', 'JWT', 'query'),
  chargerIsOnHoldFlowAvailable: endpoint<{reply: {result: boolean}}>('POST', '/charger/isOnHoldFlowAvailable', 'JWT'),
  chargerIsTransitFlowAvailable: endpoint<{reply: {result: boolean}}>('POST', '/charger/isTransitFlowAvailable', 'JWT'),
  chargerProfileByLastCollection: endpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/profileByLastCollection', 'JWT', 'body'),
  chargerResponsibilityAreaGetChargerProfileList: endpoint<{
    body: {filter: EmptyRecord};
    reply: {charger_profile_list: DriverProfile[]};
  }>('POST', '/charger/responsibilityArea/getChargerProfileList', 'JWT', 'body'),
  chargerResponsibilityAreaGetList: endpoint<{
    body: EmptyRecord;
    reply: {area_list: ResponsibilityArea[]};
  }>('POST', '/charger/responsibilityArea/getList', 'JWT', 'body'),
};
