import {defineEndpoint} from '../endpoint';
import type {VehicleDetailsContext} from '../enums/VehicleDetailsContext';
import type {VehicleStateEventCommentTag} from '../enums/VehicleStateEventCommentTag';
import type {AreaVehicleCounts} from '../records/AreaVehicleCounts';
import type {BatteryCompartmentOpening} from '../records/BatteryCompartmentOpening';
import type {CollectableVehicle} from '../records/CollectableVehicle';
import type {UnspecifiedPayload} from '../records/freeForm';
import type {TransitResult} from '../records/TransitVehicle';
import type {VehicleDetailsRecord} from '../records/VehicleDetailsRecord';
import type {VehicleHandle} from '../records/VehicleHandle';
import type {VehicleIssueCategory} from '../records/VehicleIssueCategory';

export const vehicleEndpoints = {
  vehicleAiModuleTakePhoto: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {image_url: string};
  }>('POST', '/vehicle/aiModule/takePhoto', 'JWT', 'body'),
  vehicleCableLockLock: defineEndpoint<{body: {vehicle_uuid: string}}>(
    'POST',
    '/vehicle/cableLock/lock',
    'JWT',
    'body',
  ),
  vehicleCableLockUnlock: defineEndpoint<{body: {vehicle_uuid: string}}>(
    'POST',
    '/vehicle/cableLock/unlock',
    'JWT',
    'body',
  ),
  vehicleFailBatterySwap: defineEndpoint<{body: {vehicle_uuid: string}}>(
    'POST',
    '/vehicle/failBatterySwap',
    'JWT',
    'body',
  ),
  vehicleFromInTransitBulk: defineEndpoint<{
    body: {vehicle_uuids: string[]};
    reply: {results: TransitResult[]};
  }>('POST', '/vehicle/fromInTransitBulk', 'JWT', 'body'),
  vehicleFromOnHoldBulk: defineEndpoint<{
    body: {vehicle_uuids: string[]};
    reply: {failed_vehicle_uuids: string[]};
  }>('POST', '/vehicle/fromOnHoldBulk', 'JWT', 'body'),
  vehicleGetCollectedList: defineEndpoint<{reply: {vehicles: CollectableVehicle[]}}>(
    'GET',
    '/vehicle/getCollectedList',
    'JWT',
  ),
  vehicleGetCountsByStatisticalAreas: defineEndpoint<{reply: {vehicles_counts: AreaVehicleCounts[]}}>(
    'GET',
    '/vehicle/getCountsByStatisticalAreas',
    'JWT',
  ),
  vehicleGetDetails: defineEndpoint<{query: UnspecifiedPayload}>('GET', '/vehicle/getDetails', 'JWT', 'query'),
  vehicleGetDetailsByIdentifier: defineEndpoint<{
    body: {
      vehicle_handle: VehicleHandle;
      is_scanned?: boolean;
      is_scanned_by_bluetooth?: boolean;
      context?: VehicleDetailsContext;
    };
    reply: VehicleDetailsRecord;
  }>('POST', '/vehicle/getDetailsByIdentifier', 'JWT', 'body'),
  vehicleGetRecentTrack: defineEndpoint<{
    query: {vehicle_id: number};
    reply: {vehicle_recent_track: {lat: number; lng: number}[]};
  }>('GET', '/vehicle/getRecentTrack', 'JWT', 'query'),
  vehicleGetVehicleIssueCategoriesAndSubcategories: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: {categories: VehicleIssueCategory[]};
  }>('POST', '/vehicle/getVehicleIssueCategoriesAndSubcategories', 'JWT', 'body'),
  vehicleHelmetLock: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/vehicle/helmet/lock', 'JWT', 'body'),
  vehicleHelmetUnlock: defineEndpoint<{body: {vehicle_uuid: string}; reply: {helmet_lock_code: string}}>(
    'POST',
    '/vehicle/helmet/unlock',
    'JWT',
    'body',
  ),
  vehicleLockAfterTest: defineEndpoint<{body: {vehicle_uuid: string}}>('POST', '/vehicle/lockAfterTest', 'JWT', 'body'),
  vehicleOpenBatteryCompartment: defineEndpoint<{
    body: {vehicle_uuid: string};
    reply: BatteryCompartmentOpening;
  }>('POST', '/vehicle/openBatteryCompartment', 'JWT', 'body'),
  vehicleParseLicencePlate: defineEndpoint<{
    body: {licence_plate: string; vehicle_uuid: string};
    reply: {licence_plate?: string};
  }>('POST', '/vehicle/parseLicencePlate', 'JWT', 'body'),
  vehicleReplaceLicencePlate: defineEndpoint<{
    body: {licence_plate: string; vehicle_uuid: string};
  }>('POST', '/vehicle/replaceLicencePlate', 'JWT', 'body'),
  vehicleRing: defineEndpoint<{body: {vehicle_id: number} | {vehicle_uuid: string}}>(
    'POST',
    '/vehicle/ring',
    'JWT',
    'body',
  ),
  vehicleSwappingBatteryStatus: defineEndpoint<{body: UnspecifiedPayload}>(
    'POST',
    '/vehicle/swappingBatteryStatus',
    'JWT',
    'body',
  ),
  vehicleToInTransitBulk: defineEndpoint<{
    body: {vehicle_uuids: string[]};
    reply: {results: TransitResult[]};
  }>('POST', '/vehicle/toInTransitBulk', 'JWT', 'body'),
  vehicleToLostForever: defineEndpoint<{body: UnspecifiedPayload}>('POST', '/vehicle/toLostForever', 'JWT', 'body'),
  vehicleToOnHoldBulk: defineEndpoint<{
    body: {vehicle_uuids: string[]; reason: {tag: VehicleStateEventCommentTag; comment?: string}};
    reply: {failed_vehicle_uuids: string[]};
  }>('POST', '/vehicle/toOnHoldBulk', 'JWT', 'body'),
  vehicleUnlockForTest: defineEndpoint<{
    body: {vehicle_uuid: string; to_park?: boolean};
    reply: {unlocked_for_test_until: number};
  }>('POST', '/vehicle/unlockForTest', 'JWT', 'body'),
  vehicleUpdate: defineEndpoint<{body: {vehicle_id: number; vehicle_uuid: string}}>(
    'POST',
    '/vehicle/update',
    'JWT',
    'body',
  ),
};
