import {defineEndpoint} from '../endpoint';
import type {OperationUserAgreementState} from '../enums/OperationUserAgreementState';
import type {ChargerLocation} from '../records/ChargerLocation';
import type {EntityId, UnspecifiedPayload} from '../records/freeForm';
import type {ScheduleRule} from '../records/ResponsibilityArea';
import type {StandardRequest} from '../records/StandardRequest';
import type {UserProfile} from '../records/UserProfile';

export const endpoints = {
  chargerGetChargerLocations: defineEndpoint<{reply: {locations: ChargerLocation[]}}>(
    'GET',
    '/charger/getChargerLocations',
    'JWT',
  ),
  chargerLogout: defineEndpoint<{body: {refresh_token: string}}>('POST', '/charger/logout', 'JWT', 'body'),
  chargerProfile: defineEndpoint<{reply: {profile: UserProfile}}>('GET', '/charger/profile', 'JWT'),
  chargerResponsibilityAreaScheduleCreate: defineEndpoint<{
    body: {area_id: number; charger_id: number; schedule_rule_dto: ScheduleRule};
  }>('POST', '/charger/responsibilityArea/schedule/create', 'JWT', 'body'),
  chargerResponsibilityAreaScheduleDeactivate: defineEndpoint<{
    body: {schedule_id: number};
  }>('POST', '/charger/responsibilityArea/schedule/deactivate', 'JWT', 'body'),
  chargerResponsibilityAreaScheduleUpdate: defineEndpoint<{
    body: {schedule_id: number; schedule_rule_dto: ScheduleRule};
  }>('POST', '/charger/responsibilityArea/schedule/update', 'JWT', 'body'),
  chargerSaveAgreement: defineEndpoint<{
    body: {agreement_document_id: EntityId; state: OperationUserAgreementState};
  }>('POST', '/charger/saveAgreement', 'JWT', 'body'),
  chargerStoreLocation: defineEndpoint<{
    body: StandardRequest;
    reply: {next_update_in_seconds: number};
  }>('POST', '/charger/storeLocation', 'JWT', 'body'),
  chargerStoreUserDevice: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/charger/storeUserDevice', 'JWT', 'body'),
  targetGetRentalChargerAppParameters: defineEndpoint<{
    query: {event_key: string};
    reply: {parameters: UnspecifiedPayload};
  }>('GET', '/target/getRentalChargerAppParameters', 'JWT', 'query'),
};
