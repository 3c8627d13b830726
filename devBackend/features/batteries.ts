import {z} from 'zod';

import {BatteryIssueType} from '../../src/gen/didodoVazaz/enums/BatteryIssueType';
import {BatteryRecycleReasonType} from '../../src/gen/didodoVazaz/enums/BatteryRecycleReasonType';
import {BatteryRepairType} from '../../src/gen/didodoVazaz/enums/BatteryRepairType';
import {BatteryState} from '../../src/gen/didodoVazaz/enums/BatteryState';
import type {BatteryToChange, FailedBattery} from '../../src/gen/didodoVazaz/records/Battery';
import type {SparePart} from '../../src/gen/didodoVazaz/records/SparePart';
import {endpoints} from '../../src/gen/didodoVazaz/rentalBatteryReport/endpoints';
import {global as texts} from '../../src/i18n/translations/enUS/global';
import {toWords} from '../../src/utils/toWords';
import {type BatteryInPart, completeBattery, makeBatteries, makeBatteryParts} from '../batteries/makeBatteries';
import {getAllowedStates, type StoredBattery, toDetails} from '../batteries/StoredBattery';
import type {DevState} from '../devState';
import {answer, type Feature} from '../feature';
import {findCity} from '../findCity';
import {refuse} from '../refuse';
import type {User} from './users';

declare module '../devState' {
  interface DevState {
    /** Keyed by battery id. */
    batteries: Record<string, StoredBattery>;
    /** Keyed by part id. */
    battery_spare_parts: Record<string, SparePart>;
  }
}

/** Who does it, and where. */
interface Deed {
  state: DevState;
  user: User;
  query: Record<string, string>;
}

const now = () => Math.floor(Date.now() / 1000);
const refuseBattery = (title: string, text: string) => refuse(400, 'BATTERY_REFUSED', {title, text});

const getBattery = ({batteries}: DevState, id: string): StoredBattery =>
  (id in batteries && batteries[id]) || refuseBattery('Battery not found', `There is no battery ${id}.`);

const findBattery = (state: DevState, code: string): StoredBattery =>
  Object.values(state.batteries).find(({codes}) => codes?.includes(code)) ?? getBattery(state, code);

function changeState({state, user, query}: Deed, battery: StoredBattery, next: BatteryState) {
  const {battery_state} = battery;
  battery.battery_state_change_event = {
    from_state: battery_state.state,
    city_name: findCity(state, query).name,
    external_id: user.id,
    external_details: {first_name: user.first_name, last_name: user.last_name},
  };
  Object.assign(battery_state, {state: next, version: battery_state.version + 1, last_update: now()});
}

const nextId = (records: {id: number}[]) => Math.max(0, ...records.map(({id}) => id)) + 1;
const nameIssue = (type: BatteryIssueType) => texts.batteryIssues[type];

function addIssue({battery_issues, battery_state: {battery_id}}: StoredBattery, type: BatteryIssueType) {
  if (battery_issues.some(issue => issue.type === type)) return;
  battery_issues.push({id: nextId(battery_issues), type, created: now(), battery_id});
}

const addEntry = (list: StoredBattery['battery_repairs'], type_name: string) =>
  void list.push({id: nextId(list), type_name, created: now()});

/** Moves the batteries that may be moved and names the others. */
function sendBatteries<Battery extends BatteryToChange>(
  deed: Deed,
  batteries: Battery[],
  target: BatteryState,
  keep: (battery: StoredBattery, sent: Battery) => void = () => undefined,
): {failed_batteries: FailedBattery[]} {
  const failed = batteries.flatMap(sent => {
    const battery = deed.state.batteries[sent.battery_id];
    const error_message = !battery
      ? 'There is no such battery'
      : battery.battery_state.version !== sent.state_version
        ? 'Somebody else has changed it meanwhile'
        : !getAllowedStates(battery).includes(target)
          ? `It is in the state "${toWords(battery.battery_state.state)}"`
          : undefined;
    if (error_message) return [{battery_id: sent.battery_id, error_message}];
    changeState(deed, battery!, target);
    keep(battery!, sent);
    return [];
  });
  return {failed_batteries: failed};
}

const findIssue = ({battery_issues}: StoredBattery, type: BatteryIssueType) =>
  battery_issues.find(issue => issue.type === type) ??
  refuseBattery('Issue not found', `The battery has no issue "${nameIssue(type)}".`);

function dropIssue(battery: StoredBattery, type: BatteryIssueType) {
  const dropped = findIssue(battery, type);
  battery.battery_issues = battery.battery_issues.filter(issue => issue !== dropped);
}

function expectState({battery_state: {battery_id, state}}: StoredBattery, expected: BatteryState) {
  if (state === expected) return;
  refuseBattery('Battery not changed', `Battery ${battery_id} is in the state "${toWords(state)}".`);
}

const toOptions = (types: Record<string, string>) => Object.values(types).map(id => ({id, name: toWords(id)}));

const scannedCode = z.object({scanned_code: z.string()});
const batteryId = z.object({battery_id: z.string()});
const batteryToChange = batteryId.extend({state_version: z.number()});
const issueType = z.enum(BatteryIssueType);
const entriesOf = <Type extends z.ZodType>(type: Type) => z.array(z.object({type, comment: z.string().optional()}));
const batteryIssue = batteryId.extend({issue_type: issueType});

export const batteries: Feature = {
  seed: () => ({batteries: makeBatteries(), battery_spare_parts: makeBatteryParts()}),
  completePatch: (patch, state) => {
    if (!patch.batteries) return patch;
    const completed = Object.entries(patch.batteries as Record<string, BatteryInPart | null>).map(([id, battery]) => [
      id,
      battery && !(id in state.batteries) ? completeBattery(id, battery) : battery,
    ]);
    return {...patch, batteries: Object.fromEntries(completed)};
  },
  answers: [
    answer(endpoints.rentalBatteryInventoryBatteryStateGetScannedBatteryState, {
      body: scannedCode,
      handle: ({state, body}) => {
        const {battery_state, allowed_states, is_battery_faulty} = toDetails(findBattery(state, body.scanned_code));
        return {battery_state: {battery_state, allowed_states, is_battery_faulty}};
      },
    }),
    answer(endpoints.serviceBatteryGetScannedBatteryDetails, {
      body: scannedCode,
      handle: ({state, body}) => ({battery_details: toDetails(findBattery(state, body.scanned_code))}),
    }),
    answer(endpoints.rentalBatteryTriage, {
      body: scannedCode,
      handle: ({state, user, query, body}) => {
        const battery = findBattery(state, body.scanned_code);
        if (battery.battery_state.state === BatteryState.RECYCLED) {
          refuseBattery('Battery is recycled', `Battery ${battery.battery_state.battery_id} cannot be used any more.`);
        }
        changeState({state, user, query}, battery, BatteryState.TRIAGING);
        return {battery_details: toDetails(battery)};
      },
    }),
    answer(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToCharge, {
      body: z.object({batteries: z.array(batteryToChange)}),
      handle: ({body, ...deed}) => sendBatteries(deed, body.batteries, BatteryState.BEING_CHARGED),
    }),
    answer(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesOnHold, {
      body: z.object({batteries: z.array(batteryToChange)}),
      handle: ({body, ...deed}) => sendBatteries(deed, body.batteries, BatteryState.BEING_ON_HOLD),
    }),
    answer(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToService, {
      body: z.object({
        batteries: z.array(
          batteryToChange.extend({issues: entriesOf(issueType), requires_external_service: z.boolean().optional()}),
        ),
      }),
      handle: ({body, ...deed}) =>
        sendBatteries(deed, body.batteries, BatteryState.SENT_TO_SERVICE, (battery, {issues}) =>
          issues.forEach(({type}) => addIssue(battery, type)),
        ),
    }),
    answer(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToServiced, {
      body: z.object({
        batteries: z.array(batteryToChange.extend({repairs: entriesOf(z.enum(BatteryRepairType))})),
      }),
      handle: ({body, ...deed}) =>
        sendBatteries(deed, body.batteries, BatteryState.SERVICED, (battery, {repairs}) => {
          Object.assign(battery, {battery_issues: [], is_battery_faulty: false});
          repairs.forEach(({type}) => addEntry(battery.battery_repairs, toWords(type)));
        }),
    }),
    answer(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToRecycled, {
      body: z.object({
        batteries: z.array(batteryToChange.extend({reasons: entriesOf(z.enum(BatteryRecycleReasonType))})),
      }),
      handle: ({body, ...deed}) =>
        sendBatteries(deed, body.batteries, BatteryState.RECYCLED, (battery, {reasons}) =>
          reasons.forEach(({type}) => addEntry(battery.battery_recycle_reasons, toWords(type))),
        ),
    }),
    answer(endpoints.rentalBatteryInventoryBatteryStateGetBatteryRepairTypes, {
      handle: () => ({types: toOptions(BatteryRepairType)}),
    }),
    answer(endpoints.rentalBatteryInventoryBatteryStateGetBatteryRecycleReasons, {
      handle: () => ({reasons: toOptions(BatteryRecycleReasonType)}),
    }),
    answer(endpoints.rentalBatteryGetIssuesList, {
      body: batteryId,
      handle: ({state, body}) => {
        getBattery(state, body.battery_id);
        return {issues: Object.values(BatteryIssueType).map(type => ({type, type_name: nameIssue(type)}))};
      },
    }),
    answer(endpoints.serviceBatteryToBeingServiced, {
      body: batteryId,
      handle: ({body, ...deed}) => {
        const battery = getBattery(deed.state, body.battery_id);
        expectState(battery, BatteryState.SENT_TO_SERVICE);
        changeState(deed, battery, BatteryState.BEING_SERVICED);
      },
    }),
    answer(endpoints.serviceBatteryToCollected, {
      body: batteryId,
      handle: ({body, ...deed}) => {
        const battery = getBattery(deed.state, body.battery_id);
        expectState(battery, BatteryState.BEING_SERVICED);
        for (const {item_id, quantity} of battery.used_spare_part_report?.items ?? []) {
          const part = deed.state.battery_spare_parts[item_id];
          if (part) part.quantity = Math.max(0, (part.quantity ?? 0) - quantity);
        }
        delete battery.used_spare_part_report;
        changeState(deed, battery, BatteryState.COLLECTED);
      },
    }),
    answer(endpoints.serviceBatteryIssueResolve, {
      body: batteryIssue,
      handle: ({state, body}) => {
        const battery = getBattery(state, body.battery_id);
        dropIssue(battery, body.issue_type);
        addEntry(battery.battery_repairs, nameIssue(body.issue_type));
      },
    }),
    answer(endpoints.serviceBatteryIssueReject, {
      body: batteryIssue,
      handle: ({state, body}) => dropIssue(getBattery(state, body.battery_id), body.issue_type),
    }),
    answer(endpoints.serviceBatteryIssueInspect, {
      body: batteryId.extend({reported_issue_types: z.array(issueType), rejected_issue_types: z.array(issueType)}),
      handle: ({state, body}) => {
        const battery = getBattery(state, body.battery_id);
        body.rejected_issue_types.forEach(type => findIssue(battery, type));
        body.rejected_issue_types.forEach(type => dropIssue(battery, type));
        body.reported_issue_types.forEach(type => addIssue(battery, type));
      },
    }),
    answer(endpoints.serviceBatteryGetAvailableSparePartList, {
      body: batteryId,
      handle: ({state, body}) => {
        getBattery(state, body.battery_id);
        return {list: Object.values(state.battery_spare_parts)};
      },
    }),
    answer(endpoints.serviceBatteryUsedSparePartReportGetOpen, {
      body: batteryId,
      handle: ({state, body}) => ({report: getBattery(state, body.battery_id).used_spare_part_report ?? null}),
    }),
    answer(endpoints.serviceBatteryUsedSparePartReportLog, {
      body: batteryId.extend({
        items: z.array(
          z.object({
            item_id: z.string(),
            item_code: z.string(),
            item_name: z.string(),
            item_tag: z.string(),
            quantity: z.number().int().nonnegative(),
          }),
        ),
      }),
      handle: ({state, body: {battery_id, items}}) => {
        const battery = getBattery(state, battery_id);
        expectState(battery, BatteryState.BEING_SERVICED);
        for (const {item_id, item_name, quantity} of items) {
          const {quantity: stock = 0, max_repair_usage = Infinity} =
            state.battery_spare_parts[item_id] ?? refuseBattery('Part not found', `There is no part "${item_name}".`);
          if (quantity > Math.min(stock, max_repair_usage)) {
            refuseBattery('Parts not logged', `So many pieces of "${item_name}" cannot be used.`);
          }
        }
        const logged = new Set(items.map(({item_id}) => item_id));
        const others = (battery.used_spare_part_report?.items ?? []).filter(({item_id}) => !logged.has(item_id));
        const lines = [...others, ...items.filter(({quantity}) => quantity > 0)];
        if (lines.length) battery.used_spare_part_report = {items: lines};
        else delete battery.used_spare_part_report;
      },
    }),
  ],
};
