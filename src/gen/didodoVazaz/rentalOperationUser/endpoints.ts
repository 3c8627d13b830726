import {endpoint} from '../endpoint';
import type {OperationUserAgreementState} from '../enums/OperationUserAgreementState';
import type {ChargerLocation} from '../records/ChargerLocation';
import type {EntityId, UnspecifiedPayload} from '../records/freeForm';
import type {ScheduleRule} from '../records/ResponsibilityArea';
import type {StandardRequest} from '../records/StandardRequest';
import type {UserProfile} from '../records/UserProfile';

export const endpoints = {
  chargerGetChargerLocations: endpoint<{reply: {locations: ChargerLocation[]}}>(
    'GET',
    '/charger/getChargerLocations',
    'JWT',
  ),
  chargerLogout: endpoint<{body: {refresh_token: string}}>('POST', '/charger/logout', 'JWT', 'body'),
  chargerProfile: endpoint<{reply: {profile: UserProfile}}>('GET', '/charger/profile', 'JWT'),
  chargerResponsibilityAreaScheduleCreate: endpoint<{
    body: {area_id: number; charger_id: number; schedule_rule_dto: ScheduleRule};
  }>('POST', '/charger/responsibilityArea/schedule/create', 'JWT', 'body'),
  chargerResponsibilityAreaScheduleDeactivate: endpoint<{
    body: {schedule_id: number};
  }>('POST', '/charger/responsibilityArea/schedule/deactivate', 'JWT', 'body'),
  chargerResponsibilityAreaScheduleUpdate: endpoint<{
    body: {schedule_id: number; schedule_rule_dto: ScheduleRule};
  }>('POST', '/charger/responsibilityArea/schedule/update', 'JWT', 'body'),
  chargerSaveAgreement: endpoint<{
    body: {agreement_document_id: EntityId; state: OperationUserAgreementState};
  }>('POST', '/charger/saveAgreement', 'JWT', 'body'),
  chargerStoreLocation: endpoint<{
    body: StandardRequest;
    reply: {next_update_in_seconds: number};
  }>('POST', '/charger/storeLocation', 'JWT', 'body'),
  chargerStoreUserDevice: endpoint<{body: UnspecifiedPayload}>('POST', '/charger/storeUserDevice', 'JWT', 'body'),
  targetGetRentalChargerAppParameters: endpoint<{
    query: {event_key: string};
    reply: {parameters: UnspecifiedPayload};
  }>('GET', '/target/getRentalChargerAppParameters', 'JWT', 'query'),
};
