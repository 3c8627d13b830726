import {endpoint} from '../endpoint';
import type {VehicleModel} from '../enums/VehicleModel';
import type {UnspecifiedPayload} from '../records/freeForm';
import type {SparePart} from '../records/SparePart';

export const endpoints = {
  chargerInventoryGetAllSparePartList: endpoint<{
    body: UnspecifiedPayload;
  }>('POST', '/charger/inventory/getAllSparePartList', 'JWT', 'body'),
  chargerInventoryGetAvailableList: endpoint<{
    body: {vehicle_model: VehicleModel};
    reply: {list: SparePart[]};
  }>('POST', '/charger/inventory/getAvailableList', 'JWT', 'body'),
  chargerInventoryGetMissingSparePartList: endpoint<{
    body: {vehicle_model: VehicleModel};
    reply: {list: SparePart[]};
  }>('POST', '/charger/inventory/getMissingSparePartList', 'JWT', 'body'),
};
