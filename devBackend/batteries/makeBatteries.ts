import {BatteryIssueType} from '../../src/gen/didodoVazaz/enums/BatteryIssueType';
import {BatteryModel} from '../../src/gen/didodoVazaz/enums/BatteryModel';
import {BatteryState} from '../../src/gen/didodoVazaz/enums/BatteryState';
import {VehicleModel} from '../../src/gen/didodoVazaz/enums/VehicleModel';
import type {SparePart} from '../../src/gen/didodoVazaz/records/SparePart';
import {defaultCity} from '../cities';
import type {DeepPartial} from '../DevControls';
import {getNowInSeconds} from '../getNowInSeconds';
import type {StoredBattery} from './StoredBattery';

type PartialBattery = DeepPartial<StoredBattery>;

const getTimestampDaysAgo = (days: number) => getNowInSeconds() - days * 24 * 3600;

export const withBatteryDefaults = (id: string, {battery_state, ...given}: PartialBattery): PartialBattery => ({
  is_battery_faulty: false,
  battery_model: BatteryModel.COBRA_2,
  battery_issues: [],
  battery_repairs: [],
  battery_recycle_reasons: [],
  ...given,
  battery_state: {
    battery_id: id,
    state: BatteryState.COLLECTED,
    version: 1,
    last_update: getNowInSeconds(),
    ...battery_state,
  },
});

const makeBatteryVehicleInfo = (isUnderRiskOfFire = false) => ({
  vehicle_uuid: '111-222',
  vehicle_iot_tag: 'IOT-5521',
  vehicle_model: VehicleModel.ES4,
  created: getTimestampDaysAgo(420),
  last_connected: getTimestampDaysAgo(9),
  last_detached: getTimestampDaysAgo(2),
  is_under_risk_of_fire: isUnderRiskOfFire,
});

const makeBatteryIssues = (battery_id: string, types: BatteryIssueType[]) =>
  types.map((type, index) => ({id: index + 1, type, created: getTimestampDaysAgo(index + 1), battery_id}));

const longRepairHistory = Array.from({length: 12}, (_, index) => ({
  id: 100 + index,
  type_name: ['BMS reset', 'Firmware update', 'Female connector replacement'][index % 3]!,
  created: getTimestampDaysAgo(20 + 25 * index),
}));

const {FAULTY, WATER, OVERHAUL, MISSING_LABEL, FEMALE_CONNECTOR_DAMAGED} = BatteryIssueType;

/** Creates one battery for each state, with the IDs 9001, 9002 and so on, followed by batteries for special cases. */
export function makeBatteries(): Record<string, StoredBattery> {
  const inEachState = Object.values(BatteryState).map((state, index): [string, PartialBattery] => {
    const id = String(9001 + index);
    const needsRepair = /service$|being_serviced/.test(state);
    return [
      id,
      {
        battery_state: {state, version: 3, last_update: getTimestampDaysAgo(index + 1)},
        battery_vehicle_info: makeBatteryVehicleInfo(),
        battery_issues: needsRepair ? makeBatteryIssues(id, [FEMALE_CONNECTOR_DAMAGED, MISSING_LABEL]) : [],
        battery_state_change_event: {
          from_state: BatteryState.INSERTED,
          city_name: defaultCity.name,
          external_id: 105,
          external_details: {first_name: 'Greta', last_name: 'Moss'},
        },
      },
    ];
  });
  const specialCases: [string, PartialBattery][] = [
    [
      '9101',
      {
        is_battery_faulty: true,
        battery_issues: makeBatteryIssues('9101', [FAULTY]),
        battery_vehicle_info: makeBatteryVehicleInfo(),
      },
    ],
    ['9102', {is_battery_faulty: true, battery_vehicle_info: makeBatteryVehicleInfo(true)}],
    ['9103', {battery_model: undefined}],
    ['CB2-0417', {codes: ['9104'], battery_vehicle_info: makeBatteryVehicleInfo()}],
    [
      '9105',
      {
        battery_state: {state: BatteryState.SENT_TO_SERVICE, version: 31, last_update: getTimestampDaysAgo(1)},
        battery_issues: makeBatteryIssues('9105', [WATER, OVERHAUL, MISSING_LABEL, FEMALE_CONNECTOR_DAMAGED]),
        battery_repairs: longRepairHistory,
        battery_recycle_reasons: [{id: 1, type_name: 'Low voltage', created: getTimestampDaysAgo(300)}],
        battery_latest_overhaul_issue: {created: getTimestampDaysAgo(40)},
        battery_last_repair_by_iot_ts: getTimestampDaysAgo(20),
        battery_vehicle_info: makeBatteryVehicleInfo(),
        battery_state_change_event: {from_state: BatteryState.SENT_TO_EXTERNAL_SERVICE, external_id: 42},
      },
    ],
  ];
  return Object.fromEntries(
    [...inEachState, ...specialCases].map(([id, battery]) => [id, withBatteryDefaults(id, battery) as StoredBattery]),
  );
}

const batterySparePartTemplates: Omit<SparePart, 'id' | 'tag'>[] = [
  {code: 'FC-10', name: 'Female connector', quantity: 24, max_repair_usage: 2},
  {code: 'BLT-M4', name: 'Bolt M4', quantity: 310},
  {code: 'UC-02', name: 'Upper cap', quantity: 6, max_repair_usage: 1},
  {code: 'LED-7', name: 'LED indicator board with cable and seal for the second generation of batteries', quantity: 3},
  {code: 'HK-01', name: 'Hook', quantity: 0, max_repair_usage: 1},
  {code: 'LBL-S', name: 'Label'},
];

export const makeBatterySpareParts = (): Record<string, SparePart> =>
  Object.fromEntries(
    batterySparePartTemplates.map((part, index) => [
      `BP-${index + 1}`,
      {id: `BP-${index + 1}`, tag: 'Battery', ...part},
    ]),
  );
