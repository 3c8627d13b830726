import {VehicleFeatureEnum} from '../../src/gen/didodoVazaz/enums/VehicleFeatureEnum';
import {VehicleIssueCategoryId as Category} from '../../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId as Part} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTriageComplexity} from '../../src/gen/didodoVazaz/enums/VehicleTriageComplexity';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {City} from '../features/cities';
import {nameIssue} from '../vehicleIssues/catalogue';
import {sampleIssues} from '../vehicleIssues/sampleIssues';
import {completeVehicle, type VehicleInPart} from './completeVehicle';
import {makeSparePartReport, MODEL_WITHOUT_PARTS} from './makeSpareParts';
import type {StoredVehicle} from './StoredVehicle';

const {WAITING_FOR_SERVICE, WAITING_FOR_DEPLOYMENT, BEING_SERVICED, COLLECTED, DISASSEMBLED} = VehicleState;
const {EASY, MEDIUM, HARD} = VehicleTriageComplexity;

const FIRST_ID = 700_001;

/** One vehicle for each thing that a mechanic may meet, with the codes 700-001, 700-002 and so on. */
export function makeWorkshopVehicles(city: City): StoredVehicle[] {
  const minutesAgo = (minutes: number) => Math.floor(Date.now() / 1000) - minutes * 60;
  const withoutTypes = {vehicle_issues_to_resolve: [nameIssue(Category.MUDGUARDS, Part.MUDGUARD_REAR)]};
  const withTypes = {vehicle_issues_to_resolve: [nameIssue(Category.WHEELS_AND_TIRES, Part.TIRE_FRONT)]};
  const withReports = {
    used_spare_part_report: makeSparePartReport({'BRK-CB': 2, 'HBR-GR': 1}),
    missing_spare_part_report: makeSparePartReport({'BRK-DS': 1}),
  };
  const vehicles: VehicleInPart[] = [
    {state: WAITING_FOR_SERVICE, ...withoutTypes, licence_plate: 'KTM 701', rfid_tag: 'E28011700000020F'},
    {state: COLLECTED, ...sampleIssues.toInspect},
    {state: WAITING_FOR_DEPLOYMENT},
    {
      state: WAITING_FOR_SERVICE,
      ...withTypes,
      missing_spare_part_report: makeSparePartReport({'BRK-DS': 1, 'WHL-MG': 2}),
    },
    {
      state: BEING_SERVICED,
      ...sampleIssues.toResolve,
      ...sampleIssues.resolved,
      in_state_since_ts: minutesAgo(7),
      ...withReports,
    },
    {state: BEING_SERVICED, ...sampleIssues.resolved, in_state_since_ts: minutesAgo(5 * 60 + 40)},
    {state: WAITING_FOR_SERVICE, ...withTypes, triage_settings: {enabled: true, options: [EASY, HARD]}},
    {state: COLLECTED, ...withTypes, triage_settings: {enabled: true, options: [EASY, MEDIUM, HARD]}},
    {state: WAITING_FOR_SERVICE, ...withTypes, is_maintenance_top_offender: true},
    {state: DISASSEMBLED, ...withoutTypes},
    {state: WAITING_FOR_SERVICE, ...sampleIssues.all},
    {state: BEING_SERVICED, ...withoutTypes, vehicle_type: VehicleType.EBIKE, vehicle_model: MODEL_WITHOUT_PARTS},
  ];
  return vehicles.map((vehicle, index) => {
    const id = FIRST_ID + index;
    return completeVehicle(id, {
      ...city.centre,
      uuid: `${String(id).slice(0, 3)}-${String(id).slice(3)}`,
      features: [VehicleFeatureEnum.PHONE_HOLDER],
      in_state_since_ts: minutesAgo(60 * (index + 2)),
      vehicle_tasks: [],
      ...vehicle,
    }) as StoredVehicle;
  });
}
