import {z} from 'zod';

import {TrackableSparePartType} from '../../src/gen/didodoVazaz/enums/TrackableSparePartType';
import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import type {SparePartReportItem} from '../../src/gen/didodoVazaz/records/SparePartReportItem';
import {endpoints as inventory} from '../../src/gen/didodoVazaz/rentalInventory/endpoints';
import {serviceSparePartsEndpoints as endpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceSparePartsEndpoints';
import {throwApiError} from '../apiError';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {recordSparePartChanges} from '../repairSessions';
import {workshopRoles as roles} from '../roles';
import {makeSpareParts} from '../vehicles/makeSpareParts';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import type {WorkerContext} from '../vehicleTasks';
import {assertInRepair} from './repair';
import {findVehicle, findVehicleByUuid, vehicleHandleSchema} from './vehicles';

type SparePartReport = {items: SparePartReportItem[]} | undefined;

export const sparePartItemsSchema = z.array(
  z.object({
    item_id: z.string(),
    item_code: z.string(),
    item_name: z.string(),
    item_tag: z.string(),
    quantity: z.number().int().nonnegative(),
  }),
);
const vehicleModelBodySchema = z.object({vehicle_model: z.enum(VehicleModel)});
const sparePartReportBodySchema = z.object({vehicle_uuid: z.string(), items: sparePartItemsSchema});
const trackedPartBodySchema = z.object({
  vehicle_uuid: z.string(),
  spare_part_type: z.enum(TrackableSparePartType),
  spare_part_data: z.string(),
});

const getPartsOfModel = ({spare_parts}: DevState, vehicleModel: string) =>
  spare_parts[vehicleModel] ??
  throwApiError(4004, 'VEHICLE_MODEL_INVALID', {text: 'No spare parts are kept for this model'});

const toSparePartReport = (lines: SparePartReportItem[]): SparePartReport => {
  const counted = lines.filter(({quantity}) => quantity > 0);
  return counted.length ? {items: counted} : undefined;
};

/** Returns the report with the quantities from `changes`. Parts that aren't in `changes` keep their quantity. */
function mergeSparePartChanges(report: SparePartReport, changes: SparePartReportItem[]): SparePartReport {
  const byId = new Map((report?.items ?? []).map(item => [item.item_id, item]));
  changes.forEach(item => byId.set(item.item_id, item));
  return toSparePartReport([...byId.values()]);
}

/** Throws an API error if `next` raises the missing quantity of a part that is in stock. */
function assertMissingPartsNotInStock(state: DevState, vehicle: StoredVehicle, next: SparePartReportItem[]): void {
  const before = vehicle.missing_spare_part_report?.items ?? [];
  const inStock = (state.spare_parts[vehicle.vehicle_model ?? ''] ?? []).filter(({quantity}) => quantity);
  const isRaised = ({item_id, quantity}: SparePartReportItem) =>
    quantity > (before.find(item => item.item_id === item_id)?.quantity ?? 0);
  const refused = next.filter(item => isRaised(item) && inStock.some(({id}) => id === item.item_id));
  if (refused.length) {
    const names = refused.map(({item_name}) => item_name).join(', ');
    throwApiError(400, 'MISSING_SPARE_PARTS_AVAILABLE_IN_STOCK', {text: `In stock: ${names}`});
  }
}

/**
 * Sets the vehicle's missing parts. Workers can report them at any time, but only a vehicle in repair has a repair
 * session that must be updated as well.
 */
function setMissingPartsReport(context: WorkerContext, vehicle: StoredVehicle, report: SparePartReport): void {
  if (vehicle.state === VehicleState.BEING_SERVICED) {
    recordSparePartChanges(context, vehicle, 'missing_spare_parts', report?.items);
  }
  vehicle.missing_spare_part_report = report;
}

const vehicleFieldByPartType = {
  [TrackableSparePartType.IOT]: 'iot',
  [TrackableSparePartType.VIN]: 'frame_vin',
} as const;

function parseTrackedPart(
  state: DevState,
  {vehicle_uuid, spare_part_type, spare_part_data}: z.infer<typeof trackedPartBodySchema>,
) {
  const code = spare_part_data.trim();
  if (!/^[a-z\d-]+$/i.test(code)) throwApiError(400, 'INVALID_SPARE_PART_PARSE_NUMBER_FORMAT');
  return {vehicle: findVehicleByUuid(state, vehicle_uuid), field: vehicleFieldByPartType[spare_part_type], code};
}

export const spareParts: BackendFeature = {
  seed: () => ({spare_parts: makeSpareParts()}),
  handlers: [
    createEndpointHandler(inventory.chargerInventoryGetAvailableList, {
      roles,
      body: vehicleModelBodySchema,
      handle: ({state, body}) => ({list: getPartsOfModel(state, body.vehicle_model)}),
    }),
    createEndpointHandler(inventory.chargerInventoryGetMissingSparePartList, {
      roles,
      body: vehicleModelBodySchema,
      handle: ({state, body}) => ({
        list: getPartsOfModel(state, body.vehicle_model).map(({quantity: _quantity, ...part}) => part),
      }),
    }),
    createEndpointHandler(endpoints.serviceUsedSparePartReportGetOpen, {
      roles,
      body: z.object({vehicle_uuid: z.string()}),
      handle: ({state, body}) => ({
        report: findVehicleByUuid(state, body.vehicle_uuid).used_spare_part_report ?? null,
      }),
    }),
    createEndpointHandler(endpoints.serviceUsedSparePartReportLog, {
      roles,
      body: sparePartReportBodySchema,
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        assertInRepair(vehicle);
        const report = mergeSparePartChanges(vehicle.used_spare_part_report, body.items);
        recordSparePartChanges({state, user}, vehicle, 'used_spare_parts', report?.items);
        vehicle.used_spare_part_report = report;
      },
    }),
    createEndpointHandler(endpoints.serviceMissingSparePartReportLog, {
      roles,
      body: sparePartReportBodySchema.extend({with_available_sp_validation: z.boolean().optional()}),
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        if (body.with_available_sp_validation) assertMissingPartsNotInStock(state, vehicle, body.items);
        setMissingPartsReport(
          {state, user},
          vehicle,
          mergeSparePartChanges(vehicle.missing_spare_part_report, body.items),
        );
      },
    }),
    createEndpointHandler(endpoints.serviceSparePartTrackingParseScannedData, {
      roles,
      body: trackedPartBodySchema,
      handle: ({state, body}) => {
        const {vehicle, field, code} = parseTrackedPart(state, body);
        const installed = vehicle[field];
        return {
          item_type: body.spare_part_type,
          item_data: code,
          ...(installed && {installed_item_data: installed}),
        };
      },
    }),
    createEndpointHandler(endpoints.serviceSparePartTrackingLog, {
      roles,
      body: trackedPartBodySchema,
      handle: ({state, body}) => {
        const {vehicle, field, code} = parseTrackedPart(state, body);
        vehicle[field] = code;
      },
    }),
    createEndpointHandler(endpoints.serviceMissingSparePartReportGetOpenList, {
      roles,
      body: z.object({vehicle_handles: z.array(vehicleHandleSchema)}),
      handle: ({state, body}) => ({
        reports: body.vehicle_handles
          .map(handle => findVehicle(state, handle))
          .flatMap(({vehicle_id, missing_spare_part_report: report}) =>
            report ? [{entity_id: String(vehicle_id), items: report.items}] : [],
          ),
      }),
    }),
    createEndpointHandler(endpoints.serviceMissingSparePartReportBulkUpdate, {
      roles,
      body: z.object({
        reports: z.array(z.object({vehicle_handle: vehicleHandleSchema, items: sparePartItemsSchema})),
        with_available_sp_validation: z.boolean().optional(),
      }),
      handle: ({state, user, body}) => {
        const changes = body.reports.map(report => ({
          vehicle: findVehicle(state, report.vehicle_handle),
          items: report.items,
        }));
        if (body.with_available_sp_validation) {
          changes.forEach(change => assertMissingPartsNotInStock(state, change.vehicle, change.items));
        }
        for (const change of changes)
          setMissingPartsReport({state, user}, change.vehicle, toSparePartReport(change.items));
      },
    }),
  ],
};
