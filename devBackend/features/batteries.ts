import keyBy from 'lodash/keyBy';
import {z} from 'zod';

import {BatteryIssueType} from '../../src/gen/didodoVazaz/enums/BatteryIssueType';
import {BatteryRecycleReasonType} from '../../src/gen/didodoVazaz/enums/BatteryRecycleReasonType';
import {BatteryRepairType} from '../../src/gen/didodoVazaz/enums/BatteryRepairType';
import {BatteryState} from '../../src/gen/didodoVazaz/enums/BatteryState';
import type {BatteryToChange, FailedBattery} from '../../src/gen/didodoVazaz/records/Battery';
import {endpoints} from '../../src/gen/didodoVazaz/rentalBatteryReport/endpoints';
import {global as texts} from '../../src/i18n/translations/enUS/global';
import {snakeCaseToWords} from '../../src/utils/snakeCaseToWords';
import {throwApiError} from '../apiError';
import {makeBatteries, makeBatterySpareParts, withBatteryDefaults} from '../batteries/makeBatteries';
import {getAllowedNextStates, type StoredBattery, toBatteryDetails} from '../batteries/StoredBattery';
import {findCity} from '../cities';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNextId} from '../getNextId';
import {getNowInSeconds} from '../getNowInSeconds';
import {sparePartItemsSchema} from './spareParts';
import type {User} from './users';

interface BatteryRequestContext {
  state: DevState;
  user: User;
  query: Record<string, string>;
}

const throwBatteryError = (title: string, text: string) => throwApiError(400, 'BATTERY_REFUSED', {title, text});

const getBatteryById = ({batteries}: DevState, id: string): StoredBattery =>
  (id in batteries && batteries[id]) || throwBatteryError('Battery not found', `There is no battery ${id}.`);

const getBatteryByCode = (state: DevState, code: string): StoredBattery =>
  Object.values(state.batteries).find(({codes}) => codes?.includes(code)) ?? getBatteryById(state, code);

function changeBatteryState({user, query}: BatteryRequestContext, battery: StoredBattery, next: BatteryState) {
  const {battery_state} = battery;
  battery.battery_state_change_event = {
    from_state: battery_state.state,
    city_name: findCity(query).name,
    external_id: user.id,
    external_details: {first_name: user.first_name, last_name: user.last_name},
  };
  Object.assign(battery_state, {state: next, version: battery_state.version + 1, last_update: getNowInSeconds()});
}

const getIssueName = (type: BatteryIssueType) => texts.batteryIssues[type];

function addBatteryIssue({battery_issues, battery_state: {battery_id}}: StoredBattery, type: BatteryIssueType) {
  if (battery_issues.some(issue => issue.type === type)) return;
  battery_issues.push({id: getNextId(keyBy(battery_issues, 'id')), type, created: getNowInSeconds(), battery_id});
}

const addRepairHistoryEntry = (list: StoredBattery['battery_repairs'], type_name: string) =>
  void list.push({id: getNextId(keyBy(list, 'id')), type_name, created: getNowInSeconds()});

/** Returns undefined if the battery can be moved to the target state. */
function getStateChangeError(
  battery: StoredBattery | undefined,
  {state_version}: BatteryToChange,
  target: BatteryState,
): string | undefined {
  if (!battery) return 'There is no such battery';
  const {state, version} = battery.battery_state;
  if (version !== state_version) return 'Somebody else has changed it meanwhile';
  if (!getAllowedNextStates(battery).includes(target)) return `It is in the state "${snakeCaseToWords(state)}"`;
  return undefined;
}

/** Returns the batteries whose state couldn't be changed, each with an error message. */
function changeBatteryStates<Battery extends BatteryToChange>(
  context: BatteryRequestContext,
  batteries: Battery[],
  target: BatteryState,
  onStateChanged: (battery: StoredBattery, sent: Battery) => void = () => undefined,
): {failed_batteries: FailedBattery[]} {
  const failed_batteries: FailedBattery[] = [];
  for (const sent of batteries) {
    const battery = context.state.batteries[sent.battery_id];
    const error_message = getStateChangeError(battery, sent, target);
    if (error_message) {
      failed_batteries.push({battery_id: sent.battery_id, error_message});
    } else {
      changeBatteryState(context, battery!, target);
      onStateChanged(battery!, sent);
    }
  }
  return {failed_batteries};
}

const getBatteryIssue = ({battery_issues}: StoredBattery, type: BatteryIssueType) =>
  battery_issues.find(issue => issue.type === type) ??
  throwBatteryError('Issue not found', `The battery has no issue "${getIssueName(type)}".`);

function removeBatteryIssue(battery: StoredBattery, type: BatteryIssueType) {
  const dropped = getBatteryIssue(battery, type);
  battery.battery_issues = battery.battery_issues.filter(issue => issue !== dropped);
}

function assertBatteryState({battery_state: {battery_id, state}}: StoredBattery, expected: BatteryState) {
  if (state === expected) return;
  throwBatteryError('Battery not changed', `Battery ${battery_id} is in the state "${snakeCaseToWords(state)}".`);
}

const toNamedOptions = (types: Record<string, string>) =>
  Object.values(types).map(id => ({id, name: snakeCaseToWords(id)}));

const scannedCodeBodySchema = z.object({scanned_code: z.string()});
const batteryIdBodySchema = z.object({battery_id: z.string()});
const batteryToChangeSchema = batteryIdBodySchema.extend({state_version: z.number()});
const batteryIssueTypeSchema = z.enum(BatteryIssueType);
const createTypeAndCommentListSchema = <Type extends z.ZodType>(type: Type) =>
  z.array(z.object({type, comment: z.string().optional()}));
const batteryIssueBodySchema = batteryIdBodySchema.extend({issue_type: batteryIssueTypeSchema});

export const batteries: BackendFeature = {
  seed: () => ({batteries: makeBatteries(), battery_spare_parts: makeBatterySpareParts()}),
  completeRecord: {batteries: (id, given, known) => (known ? given : withBatteryDefaults(id, given))},
  handlers: [
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateGetScannedBatteryState, {
      body: scannedCodeBodySchema,
      handle: ({state, body}) => {
        const {battery_state, allowed_states, is_battery_faulty} = toBatteryDetails(
          getBatteryByCode(state, body.scanned_code),
        );
        return {battery_state: {battery_state, allowed_states, is_battery_faulty}};
      },
    }),
    createEndpointHandler(endpoints.serviceBatteryGetScannedBatteryDetails, {
      body: scannedCodeBodySchema,
      handle: ({state, body}) => ({battery_details: toBatteryDetails(getBatteryByCode(state, body.scanned_code))}),
    }),
    createEndpointHandler(endpoints.rentalBatteryTriage, {
      body: scannedCodeBodySchema,
      handle: ({state, user, query, body}) => {
        const battery = getBatteryByCode(state, body.scanned_code);
        if (battery.battery_state.state === BatteryState.RECYCLED) {
          throwBatteryError(
            'Battery is recycled',
            `Battery ${battery.battery_state.battery_id} cannot be used any more.`,
          );
        }
        changeBatteryState({state, user, query}, battery, BatteryState.TRIAGING);
        return {battery_details: toBatteryDetails(battery)};
      },
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToCharge, {
      body: z.object({batteries: z.array(batteryToChangeSchema)}),
      handle: ({body, ...context}) => changeBatteryStates(context, body.batteries, BatteryState.BEING_CHARGED),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesOnHold, {
      body: z.object({batteries: z.array(batteryToChangeSchema)}),
      handle: ({body, ...context}) => changeBatteryStates(context, body.batteries, BatteryState.BEING_ON_HOLD),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToService, {
      body: z.object({
        batteries: z.array(
          batteryToChangeSchema.extend({
            issues: createTypeAndCommentListSchema(batteryIssueTypeSchema),
            requires_external_service: z.boolean().optional(),
          }),
        ),
      }),
      handle: ({body, ...context}) =>
        changeBatteryStates(context, body.batteries, BatteryState.SENT_TO_SERVICE, (battery, {issues}) =>
          issues.forEach(({type}) => addBatteryIssue(battery, type)),
        ),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToServiced, {
      body: z.object({
        batteries: z.array(
          batteryToChangeSchema.extend({repairs: createTypeAndCommentListSchema(z.enum(BatteryRepairType))}),
        ),
      }),
      handle: ({body, ...context}) =>
        changeBatteryStates(context, body.batteries, BatteryState.SERVICED, (battery, {repairs}) => {
          Object.assign(battery, {battery_issues: [], is_battery_faulty: false});
          repairs.forEach(({type}) => addRepairHistoryEntry(battery.battery_repairs, snakeCaseToWords(type)));
        }),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateSendBatteriesToRecycled, {
      body: z.object({
        batteries: z.array(
          batteryToChangeSchema.extend({reasons: createTypeAndCommentListSchema(z.enum(BatteryRecycleReasonType))}),
        ),
      }),
      handle: ({body, ...context}) =>
        changeBatteryStates(context, body.batteries, BatteryState.RECYCLED, (battery, {reasons}) =>
          reasons.forEach(({type}) => addRepairHistoryEntry(battery.battery_recycle_reasons, snakeCaseToWords(type))),
        ),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateGetBatteryRepairTypes, {
      handle: () => ({types: toNamedOptions(BatteryRepairType)}),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryBatteryStateGetBatteryRecycleReasons, {
      handle: () => ({reasons: toNamedOptions(BatteryRecycleReasonType)}),
    }),
    createEndpointHandler(endpoints.rentalBatteryGetIssuesList, {
      body: batteryIdBodySchema,
      handle: ({state, body}) => {
        getBatteryById(state, body.battery_id);
        return {issues: Object.values(BatteryIssueType).map(type => ({type, type_name: getIssueName(type)}))};
      },
    }),
    createEndpointHandler(endpoints.serviceBatteryToBeingServiced, {
      body: batteryIdBodySchema,
      handle: ({body, ...context}) => {
        const battery = getBatteryById(context.state, body.battery_id);
        assertBatteryState(battery, BatteryState.SENT_TO_SERVICE);
        changeBatteryState(context, battery, BatteryState.BEING_SERVICED);
      },
    }),
    createEndpointHandler(endpoints.serviceBatteryToCollected, {
      body: batteryIdBodySchema,
      handle: ({body, ...context}) => {
        const battery = getBatteryById(context.state, body.battery_id);
        assertBatteryState(battery, BatteryState.BEING_SERVICED);
        for (const {item_id, quantity} of battery.used_spare_part_report?.items ?? []) {
          const part = context.state.battery_spare_parts[item_id];
          if (part) part.quantity = Math.max(0, (part.quantity ?? 0) - quantity);
        }
        delete battery.used_spare_part_report;
        changeBatteryState(context, battery, BatteryState.COLLECTED);
      },
    }),
    createEndpointHandler(endpoints.serviceBatteryIssueResolve, {
      body: batteryIssueBodySchema,
      handle: ({state, body}) => {
        const battery = getBatteryById(state, body.battery_id);
        removeBatteryIssue(battery, body.issue_type);
        addRepairHistoryEntry(battery.battery_repairs, getIssueName(body.issue_type));
      },
    }),
    createEndpointHandler(endpoints.serviceBatteryIssueReject, {
      body: batteryIssueBodySchema,
      handle: ({state, body}) => removeBatteryIssue(getBatteryById(state, body.battery_id), body.issue_type),
    }),
    createEndpointHandler(endpoints.serviceBatteryIssueInspect, {
      body: batteryIdBodySchema.extend({
        reported_issue_types: z.array(batteryIssueTypeSchema),
        rejected_issue_types: z.array(batteryIssueTypeSchema),
      }),
      handle: ({state, body}) => {
        const battery = getBatteryById(state, body.battery_id);
        body.rejected_issue_types.forEach(type => getBatteryIssue(battery, type));
        body.rejected_issue_types.forEach(type => removeBatteryIssue(battery, type));
        body.reported_issue_types.forEach(type => addBatteryIssue(battery, type));
      },
    }),
    createEndpointHandler(endpoints.serviceBatteryGetAvailableSparePartList, {
      body: batteryIdBodySchema,
      handle: ({state, body}) => {
        getBatteryById(state, body.battery_id);
        return {list: Object.values(state.battery_spare_parts)};
      },
    }),
    createEndpointHandler(endpoints.serviceBatteryUsedSparePartReportGetOpen, {
      body: batteryIdBodySchema,
      handle: ({state, body}) => ({report: getBatteryById(state, body.battery_id).used_spare_part_report ?? null}),
    }),
    createEndpointHandler(endpoints.serviceBatteryUsedSparePartReportLog, {
      body: batteryIdBodySchema.extend({items: sparePartItemsSchema}),
      handle: ({state, body: {battery_id, items}}) => {
        const battery = getBatteryById(state, battery_id);
        assertBatteryState(battery, BatteryState.BEING_SERVICED);
        for (const {item_id, item_name, quantity} of items) {
          const {quantity: stock = 0, max_repair_usage = Infinity} =
            state.battery_spare_parts[item_id] ??
            throwBatteryError('Part not found', `There is no part "${item_name}".`);
          if (quantity > Math.min(stock, max_repair_usage)) {
            throwBatteryError('Parts not logged', `So many pieces of "${item_name}" cannot be used.`);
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
