import {endpoint} from '../endpoint';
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
  vehicleAiModuleTakePhoto: endpoint<{
    body: {vehicle_uuid: string};
    reply: {image_url: string};
  }>('POST', '/vehicle/aiModule/takePhoto', 'JWT', 'body'),
  vehicleCableLockLock: endpoint<{body: {vehicle_uuid: string}}>('POST', '/vehicle/cableLock/lock', 'JWT', 'body'),
  vehicleCableLockUnlock: endpoint<{body: {vehicle_uuid: string}}>('POST', '/vehicle/cableLock/unlock', 'JWT', 'body'),
  vehicleFailBatterySwap: endpoint<{body: {vehicle_uuid: string}}>('POST', '/vehicle/failBatterySwap', 'JWT', 'body'),
  vehicleFromInTransitBulk: endpoint<{
    body: {vehicle_uuids: string[]};
    reply: {results: TransitResult[]};
  }>('POST', '/vehicle/fromInTransitBulk', 'JWT', 'body'),
  vehicleFromOnHoldBulk: endpoint<{
    body: {vehicle_uuids: string[]};
    reply: {failed_vehicle_uuids: string[]};
  }>('POST', '/vehicle/fromOnHoldBulk', 'JWT', 'body'),
  vehicleGetCollectedList: endpoint<{reply: {vehicles: CollectableVehicle[]}}>(
    'GET',
    '/vehicle/getCollectedList',
    'JWT',
  ),
  vehicleGetCountsByStatisticalAreas: endpoint<{reply: {vehicles_counts: AreaVehicleCounts[]}}>(
    'GET',
    '/vehicle/getCountsByStatisticalAreas',
    'JWT',
  ),
  vehicleGetDetails: endpoint<{query: UnspecifiedPayload}>('GET', '/vehicle/getDetails', 'JWT', 'query'),
  vehicleGetDetailsByIdentifier: endpoint<{
    body: {
      vehicle_handle: VehicleHandle;
      is_scanned?: boolean;
      is_scanned_by_bluetooth?: boolean;
      context?: VehicleDetailsContext;
    };
    reply: VehicleDetailsRecord;
  }>('POST', '/vehicle/getDetailsByIdentifier', 'JWT', 'body'),
  vehicleGetRecentTrack: endpoint<{
    query: {vehicle_id: number};
    reply: {vehicle_recent_track: {lat: number; lng: number}[]};
  }>('GET', '/vehicle/getRecentTrack', 'JWT', 'query'),
  vehicleGetVehicleIssueCategoriesAndSubcategories: endpoint<{
    body: {vehicle_uuid: string};
    reply: {categories: VehicleIssueCategory[]};
  }>('POST', '/vehicle/getVehicleIssueCategoriesAndSubcategories', 'JWT', 'body'),
  vehicleHelmetLock: endpoint<{body: {vehicle_uuid: string}}>('POST', '/vehicle/helmet/lock', 'JWT', 'body'),
  vehicleHelmetUnlock: endpoint<{body: {vehicle_uuid: string}; reply: {helmet_lock_code: string}}>(
    'POST',
    '/vehicle/helmet/unlock',
    'JWT',
    'body',
  ),
  vehicleLockAfterTest: endpoint<{body: {vehicle_uuid: string}}>('POST', '/vehicle/lockAfterTest', 'JWT', 'body'),
  vehicleOpenBatteryCompartment: endpoint<{
    body: {vehicle_uuid: string};
    reply: BatteryCompartmentOpening;
  }>('POST', '/vehicle/openBatteryCompartment', 'JWT', 'body'),
  vehicleParseLicencePlate: endpoint<{
    body: {licence_plate: string; vehicle_uuid: string};
    reply: {licence_plate?: string};
  }>('POST', '/vehicle/parseLicencePlate', 'JWT', 'body'),
  vehicleReplaceLicencePlate: endpoint<{
    body: {licence_plate: string; vehicle_uuid: string};
  }>('POST', '/vehicle/replaceLicencePlate', 'JWT', 'body'),
  vehicleRing: endpoint<{body: {vehicle_id: number} | {vehicle_uuid: string}}>('POST', '/vehicle/ring', 'JWT', 'body'),
  vehicleSwappingBatteryStatus: endpoint<{body: UnspecifiedPayload}>(
    'POST',
    '/vehicle/swappingBatteryStatus',
    'JWT',
    'body',
  ),
  vehicleToInTransitBulk: endpoint<{
    body: {vehicle_uuids: string[]};
    reply: {results: TransitResult[]};
  }>('POST', '/vehicle/toInTransitBulk', 'JWT', 'body'),
  vehicleToLostForever: endpoint<{body: UnspecifiedPayload}>('POST', '/vehicle/toLostForever', 'JWT', 'body'),
  vehicleToOnHoldBulk: endpoint<{
    body: {vehicle_uuids: string[]; reason: {tag: VehicleStateEventCommentTag; comment?: string}};
    reply: {failed_vehicle_uuids: string[]};
  }>('POST', '/vehicle/toOnHoldBulk', 'JWT', 'body'),
  vehicleUnlockForTest: endpoint<{
    body: {vehicle_uuid: string; to_park?: boolean};
    reply: {unlocked_for_test_until: number};
  }>('POST', '/vehicle/unlockForTest', 'JWT', 'body'),
  vehicleUpdate: endpoint<{body: {vehicle_id: number; vehicle_uuid: string}}>('POST', '/vehicle/update', 'JWT', 'body'),
};
