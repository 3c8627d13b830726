import {startOfDay} from 'date-fns/startOfDay';
import {subDays} from 'date-fns/subDays';

import {ChargerActionServiceState} from '../src/gen/didodoVazaz/enums/ChargerActionServiceState';
import {VehicleIssueCategoryId as Category} from '../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId as Part} from '../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {VehicleState} from '../src/gen/didodoVazaz/enums/VehicleState';
import {defaultCity} from './cities';
import {getNowInSeconds} from './getNowInSeconds';
import {getRunningSessionFields, type RepairSession, toFixedIssueItem} from './repairSessions';
import {SeededRandom} from './seededRandom';
import {getIssueFields} from './vehicleIssues/issueCatalog';
import {makeSparePartReport} from './vehicles/makeSpareParts';
import {makeVehicles} from './vehicles/makeVehicles';
import {makeWorkshopVehicles} from './vehicles/makeWorkshopVehicles';
import type {StoredVehicle} from './vehicles/StoredVehicle';

const SECONDS_PER_HOUR = 3600;
const busyMechanicIds = [105, 110, 199];
/** ID of a mechanic with one repair in progress and no finished ones. */
const NEW_MECHANIC_ID = 103;

const {SERVICED, FAILED, NOT_SERVICED, DISASSEMBLED} = ChargerActionServiceState;

const sampleFixedIssues: [Category, Part, comment?: string][] = [
  [Category.WHEELS_AND_TIRES, Part.TIRE_FRONT, 'Puncture'],
  [Category.WHEELS_AND_TIRES, Part.TIRE_REAR],
  [Category.BRAKES_SYSTEM, Part.BRAKE_LEVER_LEFT, 'Loose after a fall, the screw was missing'],
  [Category.HANDLEBAR_AND_THROTTLE, Part.BELL],
  [Category.LIGHTS_AND_REFLECTORS, Part.LIGHT_REAR, 'Water got in'],
  [Category.MUDGUARDS, Part.MUDGUARD_REAR],
];
const sampleUsedPartQuantities: Record<string, number>[] = [
  {},
  {'WHL-TF': 1},
  {'BRK-CB': 2},
  {'HBR-SC': 4, 'HBR-BL': 1},
];

/** Creates sample repair sessions for the last three weeks. */
export function makeRepairSessions(random: SeededRandom): RepairSession[] {
  const now = getNowInSeconds();
  // Use the same seed as the `vehicles` feature. Otherwise, the sessions would refer to vehicles that don't exist.
  const fleet = makeVehicles(new SeededRandom('vehicles'), defaultCity, 60).filter(({uuid}) => uuid) as StoredVehicle[];
  const workshop = makeWorkshopVehicles();
  const sessions: RepairSession[] = [];

  const add = (mechanic_id: number, vehicle: StoredVehicle, given: Partial<RepairSession> = {}) =>
    sessions.push({
      service_action_id: sessions.length + 1,
      city_id: defaultCity.id,
      mechanic_id,
      ...getRunningSessionFields(vehicle),
      ...given,
    });

  const addEnded = (mechanic: number, started: number, ended: number, given: Partial<RepairSession> = {}) => {
    const isFailed = random.next() < 0.1;
    const first = random.integer(0, sampleFixedIssues.length - 2);
    add(mechanic, random.pick(fleet), {
      repair_state: isFailed ? FAILED : SERVICED,
      session_started_ts: started,
      session_ended_ts: ended,
      fixed_issues: (isFailed ? [] : sampleFixedIssues.slice(first, first + random.integer(1, 2))).map(
        ([category, part, vehicle_issue_type_name]) =>
          toFixedIssueItem({
            ...getIssueFields(category, part),
            ...(vehicle_issue_type_name && {vehicle_issue_type_name}),
          }),
      ),
      used_spare_parts: makeSparePartReport(isFailed ? {} : random.pick(sampleUsedPartQuantities)).items,
      missing_spare_parts: makeSparePartReport(isFailed ? {'BRK-DS': 1} : {}).items,
      ...given,
    });
  };

  for (const mechanic of busyMechanicIds) {
    for (let daysAgo = 20; daysAgo >= 0; daysAgo--) {
      const midnight = startOfDay(subDays(now * 1000, daysAgo)).getTime() / 1000;
      // Start today's first session five hours ago instead of in the morning. Otherwise, a backend that is started
      // early in the day would have no sessions for today.
      let moment = daysAgo
        ? midnight + random.integer(7 * SECONDS_PER_HOUR, 9 * SECONDS_PER_HOUR)
        : Math.max(midnight, now - 5 * SECONDS_PER_HOUR);
      const count = daysAgo % 7 === 6 ? 0 : random.integer(2, 4);
      for (let index = 0; index < count; index++) {
        const ended = moment + random.integer(600, 4800);
        if (ended < now) addEnded(mechanic, moment, ended);
        moment = ended + random.integer(300, 1200);
      }
    }
  }
  addEnded(105, now - 2 * SECONDS_PER_HOUR, now - SECONDS_PER_HOUR, {vehicle_uuid: null});
  addEnded(105, now - 30 * SECONDS_PER_HOUR, now - 29 * SECONDS_PER_HOUR, {
    repair_state: DISASSEMBLED,
    used_spare_parts: [],
  });

  const inRepair = workshop.filter(({state}) => state === VehicleState.BEING_SERVICED);
  inRepair.forEach((vehicle, index) => add(index === 1 ? NEW_MECHANIC_ID : busyMechanicIds[index % 3]!, vehicle));
  const waiting = workshop.filter(({state}) => state === VehicleState.WAITING_FOR_SERVICE);
  waiting.slice(0, 3).forEach((vehicle, index) => {
    const ended = vehicle.in_state_since_ts!;
    add(busyMechanicIds[index]!, vehicle, {
      repair_state: NOT_SERVICED,
      is_frozen: true,
      session_started_ts: ended - 25 * 60,
      session_ended_ts: ended,
    });
  });
  return sessions;
}
