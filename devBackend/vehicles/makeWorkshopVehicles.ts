import {VehicleFeatureEnum} from '../../src/gen/didodoVazaz/enums/VehicleFeatureEnum';
import {VehicleIssueCategoryId as Category} from '../../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId as Part} from '../../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleState} from '../../src/gen/didodoVazaz/enums/VehicleState';
import {VehicleTriageComplexity} from '../../src/gen/didodoVazaz/enums/VehicleTriageComplexity';
import {VehicleType} from '../../src/gen/didodoVazaz/enums/VehicleType';
import type {IotStatus} from '../../src/gen/didodoVazaz/records/IotStatus';
import type {RepairHistoryEntry} from '../../src/gen/didodoVazaz/records/RepairHistoryEntry';
import {defaultCity} from '../cities';
import {getNowInSeconds} from '../getNowInSeconds';
import {getIssueFields} from '../vehicleIssues/issueCatalog';
import {sampleIssues} from '../vehicleIssues/sampleIssues';
import {makeSparePartReport, MODEL_WITHOUT_PARTS} from './makeSpareParts';
import type {StoredVehicle} from './StoredVehicle';
import {type PartialVehicle, withVehicleDefaults} from './withVehicleDefaults';

const {WAITING_FOR_SERVICE, WAITING_FOR_DEPLOYMENT, BEING_SERVICED, COLLECTED, DISASSEMBLED, ON_HOLD, IN_TRANSIT} =
  VehicleState;
const {HELMET, CABLE_LOCK, AI_MODULE} = VehicleFeatureEnum;
const {EASY, MEDIUM, HARD} = VehicleTriageComplexity;

const FIRST_WORKSHOP_VEHICLE_ID = 700_001;

const sampleRepairedParts = [Part.TIRE_FRONT, Part.BRAKE_LEVER_LEFT, Part.LIGHT_REAR, Part.BELL, Part.MUDGUARD_REAR];

/**
 * Creates repairs with different numbers of fixed issues. The numbers are chosen to show every plural form in all
 * languages.
 */
const makeRepairHistory = (): RepairHistoryEntry[] =>
  [0, 1, 2, 3, 5, 11, 21].map((count, index) => ({
    created: getNowInSeconds() - (index * 9 + 2) * 24 * 3600,
    ...(index % 3 !== 2 && {charger_firstname: 'Greta', charger_lastname: 'Moss'}),
    external_id: 105,
    issues: Array.from({length: count}, (_, issueIndex) => {
      const part = sampleRepairedParts[issueIndex % sampleRepairedParts.length]!;
      const {vehicle_issue_subcategory_name} = getIssueFields(Category.WHEELS_AND_TIRES, part);
      return {
        name: part,
        display_name: vehicle_issue_subcategory_name,
        ...(issueIndex % 2 === 0 && {comment: 'Replaced'}),
      };
    }),
  }));

/** Creates one vehicle for each case that a mechanic may encounter, with the codes 700-001, 700-002 and so on. */
export function makeWorkshopVehicles(): StoredVehicle[] {
  const minutesAgo = (minutes: number) => getNowInSeconds() - minutes * 60;
  const makeIotStatus = (fields: IotStatus): IotStatus => ({
    ts: minutesAgo(2),
    imei: '356938035643809',
    iotFw: '4.2.1',
    scooterError: '',
    gsmSignal: 23,
    ...fields,
  });
  const withoutTypes = {vehicle_issues_to_resolve: [getIssueFields(Category.MUDGUARDS, Part.MUDGUARD_REAR)]};
  const withTypes = {vehicle_issues_to_resolve: [getIssueFields(Category.WHEELS_AND_TIRES, Part.TIRE_FRONT)]};
  const withReports = {
    used_spare_part_report: makeSparePartReport({'BRK-CB': 2, 'HBR-GR': 1}),
    missing_spare_part_report: makeSparePartReport({'BRK-DS': 1}),
  };
  const vehicles: PartialVehicle[] = [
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
    {
      state: BEING_SERVICED,
      ...sampleIssues.resolved,
      in_state_since_ts: minutesAgo(5 * 60 + 40),
      triage: {triage_complexity: MEDIUM},
    },
    {state: WAITING_FOR_SERVICE, ...withTypes, triage_settings: {enabled: true, options: [EASY, HARD]}},
    {state: COLLECTED, ...withTypes, triage_settings: {enabled: true, options: [EASY, MEDIUM, HARD]}},
    {state: WAITING_FOR_SERVICE, ...withTypes, is_maintenance_top_offender: true, triage: {triage_complexity: HARD}},
    {state: DISASSEMBLED, ...withoutTypes},
    {state: WAITING_FOR_SERVICE, ...sampleIssues.all},
    {state: BEING_SERVICED, ...withoutTypes, vehicle_type: VehicleType.EBIKE, vehicle_model: MODEL_WITHOUT_PARTS},
    {
      state: BEING_SERVICED,
      features: [HELMET, CABLE_LOCK, AI_MODULE],
      iot_status: makeIotStatus({featSet1Supported: '1', 'aiot.supportedFeatures': '3'}),
      display_errors: [],
    },
    {
      state: WAITING_FOR_SERVICE,
      features: [AI_MODULE],
      iot_status: makeIotStatus({featSet1Supported: '1', 'aiot.supportedFeatures': '1'}),
      display_errors: [],
    },
    {state: WAITING_FOR_SERVICE, iot_errors: [12, 7, 21], triage: {triage_complexity: HARD}},
    {state: WAITING_FOR_SERVICE, repair_history: makeRepairHistory()},
    {
      state: BEING_SERVICED,
      licence_plate: 'KTM 716',
      vehicle_issues_to_resolve: [
        getIssueFields(Category.QR_CODE, Part.QR_CODE),
        getIssueFields(Category.LICENSE_PLATE_AND_REGULATORY_ITEMS, Part.LICENSE_PLATE),
      ],
    },
    {state: COLLECTED},
    {state: COLLECTED},
    {state: ON_HOLD},
    {state: ON_HOLD},
    {state: IN_TRANSIT},
    {state: IN_TRANSIT},
  ];
  return vehicles.map((vehicle, index) => {
    const id = FIRST_WORKSHOP_VEHICLE_ID + index;
    return withVehicleDefaults(id, {
      ...defaultCity.center,
      features: [VehicleFeatureEnum.PHONE_HOLDER],
      in_state_since_ts: minutesAgo(60 * (index + 2)),
      vehicle_tasks: [],
      ...vehicle,
    }) as StoredVehicle;
  });
}
