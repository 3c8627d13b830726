import {z} from 'zod';

import {IssueReportContext} from '../../src/gen/didodoVazaz/enums/IssueReportContext';
import {VehicleIssueCategoryId as Category} from '../../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId as Part} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import type {VehicleInspectionReport} from '../../src/gen/didodoVazaz/records/VehicleInspectionReport';
import type {VehicleIssueToReport} from '../../src/gen/didodoVazaz/records/VehicleIssueToReport';
import {serviceEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/serviceEndpoints';
import {vehicleEndpoints} from '../../src/gen/didodoVazaz/rentalOrderCharger/vehicleEndpoints';
import {answer, type Feature} from '../feature';
import {ORIGIN} from '../origin';
import {refuse} from '../refuse';
import {getCatalogue, nameIssue} from '../vehicleIssues/catalogue';
import {refuseReport, reportIssues} from '../vehicleIssues/reportIssues';
import type {StoredVehicle} from '../vehicles/StoredVehicle';
import {findVehicleByUuid} from './vehicles';

const photoOf = (name: string) => `${ORIGIN}/__photos/${name}.png`;

const swapTiles: VehicleIssueToReport[] = [
  nameIssue(Category.BATTERY_SYSTEM, Part.CANT_CLOSE_HATCH),
  nameIssue(Category.BATTERY_SYSTEM, Part.HATCH_CLOSED_SCREEN_STILL_BLOCKED),
  nameIssue(Category.BATTERY_SYSTEM, Part.CANT_INSERT_BATTERY),
  nameIssue(Category.BATTERY_SYSTEM, Part.BATTERY_UNLOCKED_SCREEN_STILL_BLOCKED),
];

const streetTiles: VehicleIssueToReport[] = [
  nameIssue(Category.BRAKES_SYSTEM, Part.BRAKE_LEVER_LEFT),
  nameIssue(Category.WHEELS_AND_TIRES, Part.TIRE_FRONT),
  {
    ...nameIssue(Category.MAIN_FRAME_AND_FORK, Part.KICKSTAND),
    vehicle_issue_subcategory_image_url: photoOf('kickstand'),
  },
  nameIssue(Category.HANDLEBAR_AND_THROTTLE, Part.THROTTLE),
  nameIssue(Category.LIGHTS_AND_REFLECTORS, Part.LIGHT_FRONT),
  {...nameIssue(Category.MOTOR, Part.MOTOR), vehicle_issue_category_image_url: photoOf('motor')},
  nameIssue(Category.IOT_AND_DISPLAY, Part.DISPLAY),
  nameIssue(Category.BATTERY_SYSTEM, Part.BATTERY),
  nameIssue(Category.MUDGUARDS, Part.MUDGUARD_REAR),
  nameIssue(Category.QR_CODE, Part.QR_CODE),
  nameIssue(Category.LICENSE_PLATE_AND_REGULATORY_ITEMS, Part.LICENSE_PLATE),
  nameIssue(Category.CONTROLLER, Part.CONTROLLER),
  nameIssue(Category.COSMETIC_DAMAGE_AND_WATER, null),
];

export const issueSelection = z.object({
  vehicle_issue_category_id: z.enum(Category),
  vehicle_issue_subcategory_id: z.enum(Part).optional(),
});

function refuseInspection(vehicle: StoredVehicle, report: VehicleInspectionReport): void {
  const isInCatalogue = (category: Category, part?: Part) =>
    getCatalogue(vehicle).some(
      ({id, subcategories}) => id === category && (!part || subcategories.some(one => one.id === part)),
    );
  // What was reported may have left the catalogue since; it can still be rejected.
  const isKnown = (category: Category, part?: Part) =>
    isInCatalogue(category, part) ||
    (part
      ? vehicle.vehicle_issues_to_resolve?.some(one => one.vehicle_issue_subcategory_id === part)
      : vehicle.vehicle_issues_to_inspect?.some(one => one.vehicle_issue_category_id === category));
  const areKnown =
    report.vehicle_issues.every(one =>
      isInCatalogue(one.vehicle_issue_category_id, one.vehicle_issue_subcategory_id),
    ) &&
    report.rejected_vehicle_issues.every(one =>
      isKnown(one.vehicle_issue_category_id, one.vehicle_issue_subcategory_id),
    );
  if (!areKnown) refuse(400, 'VEHICLE_ISSUE_NOT_FOUND');
}

const serviceableStates: VehicleState[] = [VehicleState.COLLECTED, VehicleState.WAITING_FOR_DEPLOYMENT];

function inspect(vehicle: StoredVehicle, report: VehicleInspectionReport): void {
  const {vehicle_issues: added, rejected_vehicle_issues: rejected, put_to_service} = report;
  const isAmong = (list: {vehicle_issue_category_id: Category; vehicle_issue_subcategory_id?: Part}[]) => {
    const pairs = new Set(list.map(one => `${one.vehicle_issue_category_id} ${one.vehicle_issue_subcategory_id}`));
    return (category: Category, part?: Part) => pairs.has(`${category} ${part}`);
  };
  const isRejected = isAmong(rejected);
  const isAdded = isAmong(added);
  const confirmed = new Set(added.map(({vehicle_issue_category_id: id}) => id));
  vehicle.vehicle_issues_to_inspect = vehicle.vehicle_issues_to_inspect?.filter(
    ({vehicle_issue_category_id: id}) => !confirmed.has(id) && !isRejected(id),
  );
  vehicle.vehicle_issues_to_resolve = [
    ...(vehicle.vehicle_issues_to_resolve ?? []).filter(
      ({vehicle_issue_category_id: id, vehicle_issue_subcategory_id: part}) =>
        !isRejected(id, part) && !isAdded(id, part),
    ),
    ...added.map(({vehicle_issue_category_id, vehicle_issue_subcategory_id, is_vandalized}) => ({
      ...nameIssue(vehicle_issue_category_id, vehicle_issue_subcategory_id),
      is_vandalized,
    })),
  ];
  if (put_to_service && serviceableStates.includes(vehicle.state)) {
    vehicle.state = VehicleState.WAITING_FOR_SERVICE;
    vehicle.in_state_since_ts = Math.floor(Date.now() / 1000);
    delete vehicle.held_by;
    delete vehicle.before_collect;
  }
}

export const vehicleIssues: Feature = {
  answers: [
    answer(serviceEndpoints.serviceGetVehicleIssuesToReport, {
      body: z.object({vehicle_uuid: z.string(), report_context: z.enum(IssueReportContext)}),
      handle: ({state, body}) => {
        findVehicleByUuid(state, body.vehicle_uuid);
        return {issues: body.report_context === IssueReportContext.VEHICLE_BATTERY_SWAP ? swapTiles : streetTiles};
      },
    }),
    answer(serviceEndpoints.serviceReportIssues, {
      body: z.object({vehicle_uuid: z.string(), to_collect: z.boolean(), vehicle_issues: z.array(issueSelection)}),
      handle: ({state, user, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        refuseReport(vehicle, user, body);
        reportIssues({state, user}, vehicle, body);
      },
    }),
    answer(vehicleEndpoints.vehicleGetVehicleIssueCategoriesAndSubcategories, {
      body: z.object({vehicle_uuid: z.string()}),
      handle: ({state, body}) => ({categories: getCatalogue(findVehicleByUuid(state, body.vehicle_uuid))}),
    }),
    answer(serviceEndpoints.serviceReportVehicleInspection, {
      body: z.object({
        vehicle_uuid: z.string(),
        vehicle_issues: z.array(issueSelection.required().extend({is_vandalized: z.boolean()})),
        rejected_vehicle_issues: z.array(issueSelection),
        put_to_service: z.boolean(),
      }),
      handle: ({state, body}) => {
        const vehicle = findVehicleByUuid(state, body.vehicle_uuid);
        refuseInspection(vehicle, body);
        inspect(vehicle, body);
      },
    }),
  ],
};
