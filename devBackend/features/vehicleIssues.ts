/*
 * Serves the issue lists and catalog, and processes issue reports and workshop inspections. A
 * report adds unconfirmed issues to vehicle_issues_to_inspect; an inspection then confirms or
 * rejects them, and confirmed ones move to vehicle_issues_to_resolve. Both handlers validate first
 * and change the stored vehicle afterwards, because the changes happen in place and aren't rolled
 * back. An inspection can also send the vehicle on to service.
 */
import {z} from 'zod';

import {IssueReportContext} from '../../src/gen/didodoVazaz/enums/IssueReportContext';
import {VehicleIssueCategoryId as Category} from '../../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId as Part} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import type {VehicleInspectionReport} from '../../src/gen/didodoVazaz/records/VehicleInspectionReport';
import type {VehicleIssueSelection} from '../../src/gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../src/gen/didodoVazaz/records/VehicleIssueToReport';
import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {BACKEND_ORIGIN} from '../origin';
import {getIssueCatalog, getIssueFields} from '../vehicleIssues/issueCatalog';
import {assertIssueReportAllowed, reportIssues} from '../vehicleIssues/reportIssues';
import {releaseVehicleFromWorker, setVehicleState} from '../vehicles/setVehicleState';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {findVehicleByUuid} from './vehicles';

const getSamplePhotoUrl = (name: string) => `${BACKEND_ORIGIN}/__photos/${name}.png`;

/**
 * Offered only in the battery swap context; all of them are parts of the battery system category.
 */
const batterySwapIssues: VehicleIssueToReport[] = [
  getIssueFields(Category.BATTERY_SYSTEM, Part.CANT_CLOSE_HATCH),
  getIssueFields(Category.BATTERY_SYSTEM, Part.HATCH_CLOSED_SCREEN_STILL_BLOCKED),
  getIssueFields(Category.BATTERY_SYSTEM, Part.CANT_INSERT_BATTERY),
  getIssueFields(Category.BATTERY_SYSTEM, Part.BATTERY_UNLOCKED_SCREEN_STILL_BLOCKED),
];

/**
 * One example for each of 13 categories, chosen to cover different shapes: the kickstand has a
 * photo on the part, the motor has one on the category, and the last entry has no part at all.
 */
const streetIssues: VehicleIssueToReport[] = [
  getIssueFields(Category.BRAKES_SYSTEM, Part.BRAKE_LEVER_LEFT),
  getIssueFields(Category.WHEELS_AND_TIRES, Part.TIRE_FRONT),
  {
    ...getIssueFields(Category.MAIN_FRAME_AND_FORK, Part.KICKSTAND),
    vehicle_issue_subcategory_image_url: getSamplePhotoUrl('kickstand'),
  },
  getIssueFields(Category.HANDLEBAR_AND_THROTTLE, Part.THROTTLE),
  getIssueFields(Category.LIGHTS_AND_REFLECTORS, Part.LIGHT_FRONT),
  {...getIssueFields(Category.MOTOR, Part.MOTOR), vehicle_issue_category_image_url: getSamplePhotoUrl('motor')},
  getIssueFields(Category.IOT_AND_DISPLAY, Part.DISPLAY),
  getIssueFields(Category.BATTERY_SYSTEM, Part.BATTERY),
  getIssueFields(Category.MUDGUARDS, Part.MUDGUARD_REAR),
  getIssueFields(Category.QR_CODE, Part.QR_CODE),
  getIssueFields(Category.LICENSE_PLATE_AND_REGULATORY_ITEMS, Part.LICENSE_PLATE),
  getIssueFields(Category.CONTROLLER, Part.CONTROLLER),
  getIssueFields(Category.COSMETIC_DAMAGE_AND_WATER, null),
];

/**
 * The part is optional because an issue can concern a whole category. Confirmed issues in an
 * inspection make it required, since a repair is completed by part id.
 */
export const issueSelectionSchema = z.object({
  vehicle_issue_category_id: z.enum(Category),
  vehicle_issue_subcategory_id: z.enum(Part).optional(),
});

/**
 * Both fields must match exactly. Two selections without a part are equal if their categories are,
 * but a category alone doesn't match a part within it.
 */
export const isSameIssue = (one: VehicleIssueSelection, other: VehicleIssueSelection) =>
  one.vehicle_issue_category_id === other.vehicle_issue_category_id &&
  one.vehicle_issue_subcategory_id === other.vehicle_issue_subcategory_id;

/**
 * Must run before applyInspectionReport. It only reads the vehicle, so an unknown issue rejects
 * the whole report and leaves the vehicle as it was.
 */
function assertKnownIssues(vehicle: StoredVehicle, report: VehicleInspectionReport): void {
  // Without a part, a known category is enough. With one, the part must be listed under that very
  // category, so a brake lever under basket is refused.
  const isInCatalog = (category: Category, part?: Part) =>
    getIssueCatalog(vehicle).some(
      ({id, subcategories}) => id === category && (!part || subcategories.some(one => one.id === part)),
    );
  // Accept rejected issues even if they aren't in the catalog, because they may have been removed from it after they
  // were reported.
  const isKnown = (category: Category, part?: Part) =>
    isInCatalog(category, part) ||
    (part
      ? vehicle.vehicle_issues_to_resolve?.some(one => one.vehicle_issue_subcategory_id === part)
      : vehicle.vehicle_issues_to_inspect?.some(one => one.vehicle_issue_category_id === category));
  // Confirmed issues need a catalog entry, while rejected ones may instead match the vehicle's own
  // lists: by part among the issues to resolve, or by category among those to inspect. Empty
  // arrays pass, so a report without any issues is valid.
  const areKnown =
    report.vehicle_issues.every(one => isInCatalog(one.vehicle_issue_category_id, one.vehicle_issue_subcategory_id)) &&
    report.rejected_vehicle_issues.every(one =>
      isKnown(one.vehicle_issue_category_id, one.vehicle_issue_subcategory_id),
    );
  if (!areKnown) throwApiError(400, 'VEHICLE_ISSUE_NOT_FOUND');
}

/**
 * An inspection moves the vehicle to service only from these states.
 */
const statesAllowingRepair: VehicleState[] = [VehicleState.COLLECTED, VehicleState.WAITING_FOR_DEPLOYMENT];

/**
 * Both lists are computed from the values read at the start, so the order of the two assignments
 * doesn't matter. Issues that the report doesn't mention stay where they are.
 */
function applyInspectionReport(vehicle: StoredVehicle, report: VehicleInspectionReport): void {
  const {vehicle_issues: confirmed, rejected_vehicle_issues: rejected, put_to_service} = report;
  const {vehicle_issues_to_inspect: toInspect, vehicle_issues_to_resolve: toResolve = []} = vehicle;
  const isRejected = (issue: VehicleIssueSelection) => rejected.some(one => isSameIssue(one, issue));
  const isConfirmed = (issue: VehicleIssueSelection) => confirmed.some(one => isSameIssue(one, issue));
  const confirmedCategories = confirmed.map(issue => issue.vehicle_issue_category_id);

  // Confirming any part settles the whole category: confirming brake_lever_left removes the
  // brakes_system entry. A rejection removes only an exact match, so rejecting a single part
  // leaves an entry for the category in place. A vehicle without this list keeps it undefined.
  vehicle.vehicle_issues_to_inspect = toInspect?.filter(
    issue => !confirmedCategories.includes(issue.vehicle_issue_category_id) && !isRejected(issue),
  );
  // Old entries for confirmed issues are dropped before the new ones are appended. This avoids
  // duplicates when an issue is confirmed again, and the latest is_vandalized value wins.
  vehicle.vehicle_issues_to_resolve = [
    ...toResolve.filter(issue => !isRejected(issue) && !isConfirmed(issue)),
    ...confirmed.map(({vehicle_issue_category_id, vehicle_issue_subcategory_id, is_vandalized}) => ({
      ...getIssueFields(vehicle_issue_category_id, vehicle_issue_subcategory_id),
      is_vandalized,
    })),
  ];
  // In any other state, put_to_service has no effect and raises no error; the issue lists are
  // still updated.
  if (put_to_service && statesAllowingRepair.includes(vehicle.state)) {
    releaseVehicleFromWorker(vehicle);
    setVehicleState(vehicle, VehicleState.WAITING_FOR_SERVICE);
  }
}

export const vehicleIssues: BackendFeature = {
  handlers: [
    createEndpointHandler(serviceEndpoints.serviceGetVehicleIssuesToReport, {
      body: z.object({vehicle_uuid: z.string(), report_context: z.enum(IssueReportContext)}),
      handle: ({state, body}) => {
        findVehicleByUuid(state, body.vehicle_uuid);
        // The list depends only on the report context, not on the vehicle that was looked up. Each
        // context other than the battery swap gets the street issues.
        return {
          issues: body.report_context === IssueReportContext.VEHICLE_BATTERY_SWAP ? batterySwapIssues : streetIssues,
        };
      },
    }),
    createEndpointHandler(serviceEndpoints.serviceReportIssues, {
      body: z.object({
        vehicle_uuid: z.string(),
        to_collect: z.boolean(),
        vehicle_issues: z.array(issueSelectionSchema),
      }),
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        // Has to come before reportIssues, so that a report without issues, or one for a vehicle
        // that can't be collected, leaves no trace.
        assertIssueReportAllowed(vehicle, user, body);
        reportIssues({state, user}, vehicle, body);
      },
    }),
    createEndpointHandler(vehicleEndpoints.vehicleGetVehicleIssueCategoriesAndSubcategories, {
      body: z.object({vehicle_uuid: z.string()}),
      // The catalog is made for the specific vehicle, because a category such as basket doesn't
      // apply to all of them. assertKnownIssues checks against the same catalog, so what the
      // worker can pick here is also accepted in the inspection.
      handle: ({state, body}) => ({categories: getIssueCatalog(findVehicleByUuid(state, body.vehicle_uuid))}),
    }),
    createEndpointHandler(serviceEndpoints.serviceReportVehicleInspection, {
      body: z.object({
        vehicle_uuid: z.string(),
        vehicle_issues: z.array(issueSelectionSchema.required().extend({is_vandalized: z.boolean()})),
        rejected_vehicle_issues: z.array(issueSelectionSchema),
        put_to_service: z.boolean(),
      }),
      handle: ({state, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        assertKnownIssues(vehicle, body);
        applyInspectionReport(vehicle, body);
      },
    }),
  ],
};
