import {defineEndpoint} from '../endpoint';
import type {VehicleModel} from '../enums/VehicleModel';
import type {UnspecifiedPayload} from '../records/freeForm';
import type {SparePart} from '../records/SparePart';

export const endpoints = {
  chargerInventoryGetAllSparePartList: defineEndpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/inventory/getAllSparePartList', 'JWT', 'body'),
  chargerInventoryGetAvailableList: defineEndpoint<{
    body: {vehicle_model: VehicleModel};
    reply: {list: SparePart[]};
  }>('POST', '/charger/inventory/getAvailableList', 'JWT', 'body'),
  chargerInventoryGetMissingSparePartList: defineEndpoint<{
    body: {vehicle_model: VehicleModel};
    reply: {list: SparePart[]};
  }>('POST', '/charger/inventory/getMissingSparePartList', 'JWT', 'body'),
};
