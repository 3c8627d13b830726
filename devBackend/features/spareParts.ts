import {z} from 'zod';

import {ChargerType} from '../../src/gen/didodoVazaz/enums/ChargerType';
import {TrackableSparePartType} from '../../src/gen/didodoVazaz/enums/TrackableSparePartType';
import {VehicleHandleType} from '../../src/gen/didodoVazaz/enums/VehicleHandleType';
import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import type {SparePart} from '../../src/gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../src/gen/didodoVazaz/records/SparePartReportItem';
import {endpoints as inventory} from '../../src/gen/didodoVazaz/rentalInventory/endpoints';
import {serviceSparePartsEndpoints as endpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceSparePartsEndpoints';
import type {Deed} from '../changeTasks';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {refuse} from '../refuse';
import {recordParts} from '../repairSessions';
import {makeSpareParts} from '../vehicles/makeSpareParts';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {refuseUnlessInRepair} from './repair';
import {findVehicle, findVehicleByUuid} from './vehicles';

declare module '../devState' {
  interface DevState {
    /** By vehicle model. */
    spare_parts: Record<string, SparePart[]>;
  }
}

type Report = {items: SparePartReportItem[]} | undefined;

const roles = [ChargerType.ADMIN, ChargerType.WAREHOUSE_MANAGER, ChargerType.MECHANIC];
const vehicleHandle = z.object({type: z.enum(VehicleHandleType), value: z.union([z.string(), z.number()])});
const items = z.array(
  z.object({
    item_id: z.string(),
    item_code: z.string(),
    item_name: z.string(),
    item_tag: z.string(),
    quantity: z.number().int().nonnegative(),
  }),
);
const model = z.object({vehicle_model: z.enum(VehicleModel)});
const log = z.object({vehicle_uuid: z.string(), items});
const piece = z.object({
  vehicle_uuid: z.string(),
  spare_part_type: z.enum(TrackableSparePartType),
  spare_part_data: z.string(),
});

const getParts = ({spare_parts}: DevState, vehicleModel: string) =>
  spare_parts[vehicleModel] ?? refuse(4004, 'VEHICLE_MODEL_INVALID', {text: 'No spare parts are kept for this model'});

const toReport = (lines: SparePartReportItem[]): Report => {
  const counted = lines.filter(({quantity}) => quantity > 0);
  return counted.length ? {items: counted} : undefined;
};

/** The report with the named quantities in place of its own. */
function changeReport(report: Report, changes: SparePartReportItem[]): Report {
  const byId = new Map((report?.items ?? []).map(item => [item.item_id, item]));
  changes.forEach(item => byId.set(item.item_id, item));
  return toReport([...byId.values()]);
}

/** A part that lies in stock is to be built in, not to be reported missing. */
function refusePartsInStock(state: DevState, vehicle: StoredVehicle, next: SparePartReportItem[]): void {
  const before = vehicle.missing_spare_part_report?.items ?? [];
  const inStock = (state.spare_parts[vehicle.vehicle_model ?? ''] ?? []).filter(({quantity}) => quantity);
  const isRaised = ({item_id, quantity}: SparePartReportItem) =>
    quantity > (before.find(item => item.item_id === item_id)?.quantity ?? 0);
  const refused = next.filter(item => isRaised(item) && inStock.some(({id}) => id === item.item_id));
  if (refused.length) {
    const names = refused.map(({item_name}) => item_name).join(', ');
    refuse(400, 'MISSING_SPARE_PARTS_AVAILABLE_IN_STOCK', {text: `In stock: ${names}`});
  }
}

/** Parts may be missed at any time; those of a repair under way are its own. */
function reportMissing(deed: Deed, vehicle: StoredVehicle, report: Report): void {
  if (vehicle.state === VehicleState.BEING_SERVICED) {
    recordParts(deed, vehicle, 'missing_spare_parts', report?.items);
  }
  vehicle.missing_spare_part_report = report;
}

const trackedFields = {[TrackableSparePartType.IOT]: 'iot', [TrackableSparePartType.VIN]: 'frame_vin'} as const;

function readPiece(state: DevState, {vehicle_uuid, spare_part_type, spare_part_data}: z.infer<typeof piece>) {
  const code = spare_part_data.trim();
  if (!/^[a-z\d-]+$/i.test(code)) refuse(400, 'INVALID_SPARE_PART_PARSE_NUMBER_FORMAT');
  return {vehicle: findVehicleByUuid(state, vehicle_uuid), field: trackedFields[spare_part_type], code};
}

export const spareParts: Feature = {
  seed: () => ({spare_parts: makeSpareParts()}),
  answers: [
    answer(inventory.chargerInventoryGetAvailableList, {
      roles,
      body: model,
      handle: ({state, body}) => ({list: getParts(state, body.vehicle_model)}),
    }),
    answer(inventory.chargerInventoryGetMissingSparePartList, {
      roles,
      body: model,
      handle: ({state, body}) => ({
        list: getParts(state, body.vehicle_model).map(({quantity: _quantity, ...part}) => part),
      }),
    }),
    answer(endpoints.serviceUsedSparePartReportGetOpen, {
      roles,
      body: z.object({vehicle_uuid: z.string()}),
      handle: ({state, body}) => ({
        report: findVehicleByUuid(state, body.vehicle_uuid).used_spare_part_report ?? null,
      }),
    }),
    answer(endpoints.serviceUsedSparePartReportLog, {
      roles,
      body: log,
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        refuseUnlessInRepair(vehicle);
        const report = changeReport(vehicle.used_spare_part_report, body.items);
        recordParts({state, user}, vehicle, 'used_spare_parts', report?.items);
        vehicle.used_spare_part_report = report;
      },
    }),
    answer(endpoints.serviceMissingSparePartReportLog, {
      roles,
      body: log.extend({with_available_sp_validation: z.boolean().optional()}),
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        if (body.with_available_sp_validation) refusePartsInStock(state, vehicle, body.items);
        reportMissing({state, user}, vehicle, changeReport(vehicle.missing_spare_part_report, body.items));
      },
    }),
    answer(endpoints.serviceSparePartTrackingParseScannedData, {
      roles,
      body: piece,
      handle: ({state, body}) => {
        const {vehicle, field, code} = readPiece(state, body);
        const installed = vehicle[field];
        return {
          item_type: body.spare_part_type,
          item_data: code,
          ...(installed && {installed_item_data: installed}),
        };
      },
    }),
    answer(endpoints.serviceSparePartTrackingLog, {
      roles,
      body: piece,
      handle: ({state, body}) => {
        const {vehicle, field, code} = readPiece(state, body);
        vehicle[field] = code;
      },
    }),
    answer(endpoints.serviceMissingSparePartReportGetOpenList, {
      roles,
      body: z.object({vehicle_handles: z.array(vehicleHandle)}),
      handle: ({state, body}) => ({
        reports: body.vehicle_handles
          .map(handle => findVehicle(state, handle))
          .flatMap(({vehicle_id, missing_spare_part_report: report}) =>
            report ? [{entity_id: String(vehicle_id), items: report.items}] : [],
          ),
      }),
    }),
    answer(endpoints.serviceMissingSparePartReportBulkUpdate, {
      roles,
      body: z.object({
        reports: z.array(z.object({vehicle_handle: vehicleHandle, items})),
        with_available_sp_validation: z.boolean().optional(),
      }),
      handle: ({state, user, body}) => {
        const changes = body.reports.map(report => ({
          vehicle: findVehicle(state, report.vehicle_handle),
          items: report.items,
        }));
        if (body.with_available_sp_validation) {
          changes.forEach(change => refusePartsInStock(state, change.vehicle, change.items));
        }
        for (const change of changes) reportMissing({state, user}, change.vehicle, toReport(change.items));
      },
    }),
  ],
};
