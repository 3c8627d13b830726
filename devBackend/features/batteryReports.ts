import keyBy from 'lodash/keyBy';
import {z} from 'zod';

import {ReportStatus} from '../../src/gen/didodoVazaz/enums/ReportStatus';
import type {BatteryReport, BatteryReportPair} from '../../src/gen/didodoVazaz/records/BatteryReport';
import {endpoints} from '../../src/gen/didodoVazaz/rentalBatteryReport/endpoints';
import {throwApiError} from '../apiError';
import type {DeepPartial} from '../DevControls';
import type {DevState} from '../devState';
import {type BackendFeature, createEndpointHandler} from '../feature';
import {getNextId} from '../getNextId';
import {getNowInSeconds} from '../getNowInSeconds';
import {BACKEND_ORIGIN} from '../origin';
import {workshopRoles} from '../roles';
import type {SeededRandom} from '../seededRandom';
import type {User} from './users';

type PartialBatteryReport = DeepPartial<BatteryReport>;

const SECONDS_PER_HOUR = 3600;

const toInitiatorFields = ({id, first_name, last_name}: Pick<User, 'id' | 'first_name' | 'last_name'>) => ({
  initiator_id: id,
  initiator: {first_name, last_name},
});

const initiatorByUserId = {
  101: toInitiatorFields({id: 101, first_name: 'Milda', last_name: 'Rask'}),
  103: toInitiatorFields({id: 103, first_name: 'Ines', last_name: 'Holt'}),
  105: toInitiatorFields({id: 105, first_name: 'Greta', last_name: 'Moss'}),
  107: toInitiatorFields({id: 107, first_name: 'Nora', last_name: 'Dahl'}),
};

const sampleReportComments = [
  null,
  'Two of them from the lower shelf.',
  'The charging cabinet by the door was still at half load, so I took these from the second row. One has a scratch ' +
    'along the handle, but it locks and shows a full charge. Please look at the shelf labels: B4 and B5 are swapped.',
];

function makeSampleReport(
  random: SeededRandom,
  id: number,
  created: number,
  fields: Partial<BatteryReport>,
): BatteryReport {
  const status = random.pick([ReportStatus.PENDING, ReportStatus.CONFIRMED, ReportStatus.CONFIRMED]);
  const photoCount = random.pick([0, 1, 1, 3, 5]);
  return {
    id,
    status,
    version: status === ReportStatus.PENDING ? 1 : random.integer(1, 2),
    ...random.pick(Object.values(initiatorByUserId)),
    created,
    charged_batteries: random.integer(4, 30),
    comment: random.pick(sampleReportComments),
    image_urls: Array.from(
      {length: photoCount},
      (_, index) => `${BACKEND_ORIGIN}/__photos/batteries-${id}-${index}.png`,
    ),
    ...fields,
  };
}

/** Creates enough sample reports to fill three pages of the list. They cover the last nine days. */
function makeSampleReports(random: SeededRandom): Record<string, BatteryReportPair> {
  const pairs = Array.from({length: 26}, (_, index): BatteryReportPair => {
    const pickup = makeSampleReport(
      random,
      1000 + 2 * (26 - index),
      getNowInSeconds() - Math.round((index + 0.3) * 8 * SECONDS_PER_HOUR),
      {
        // Make the newest report pending, so the top of the list shows a report to review.
        ...(index === 0 && {status: ReportStatus.PENDING, version: 1}),
      },
    );
    // Leave some pickups without a return report, including the two newest ones.
    if (index < 2 || index % 4 === 3) return {pickup_report: pickup};
    const damaged = index % 3 === 0 ? 1 : undefined;
    const charged = random.integer(0, 3);
    const lost = index % 5 === 0 ? 2 : 0;
    const returned = makeSampleReport(random, pickup.id + 1, pickup.created + 7 * SECONDS_PER_HOUR, {
      initiator_id: pickup.initiator_id,
      initiator: pickup.initiator,
      charged_batteries: charged,
      discharged_batteries: Math.max(0, pickup.charged_batteries - charged - (damaged ?? 0) - lost),
      damaged_batteries: damaged,
    });
    return {pickup_report: pickup, return_report: returned};
  });
  return Object.fromEntries(pairs.map(pair => [pair.pickup_report.id, pair]));
}

function withReportDefaults(id: number, {initiator_id = 101, ...given}: PartialBatteryReport): PartialBatteryReport {
  return {
    id,
    status: ReportStatus.PENDING,
    version: 1,
    initiator_id,
    initiator: initiatorByUserId[initiator_id as keyof typeof initiatorByUserId]?.initiator,
    created: getNowInSeconds(),
    charged_batteries: 10,
    image_urls: [],
    ...given,
  };
}

const getAllReports = ({battery_reports}: DevState): BatteryReport[] =>
  Object.values(battery_reports).flatMap(({pickup_report, return_report}) =>
    return_report ? [pickup_report, return_report] : [pickup_report],
  );

const getReportById = (state: DevState, kind: keyof BatteryReportPair, id: number): BatteryReport =>
  Object.values(state.battery_reports).find(pair => pair[kind]?.id === id)?.[kind] ??
  throwApiError(400, 'REPORT_NOT_FOUND', {title: 'Report not found', text: `There is no report ${id}.`});

const throwInvalidReportError = (text: string) =>
  throwApiError(702, 'INVALID_REQUEST', {title: 'Report not accepted', text});

type FindFileUrl = (id: number) => string | undefined;

const getPhotoUrls = (ids: readonly number[], findFileUrl: FindFileUrl) =>
  ids.map(id => findFileUrl(id) ?? throwInvalidReportError('A photo of the report is not known.'));

interface ReportRequestBody {
  charged_batteries: number;
  discharged_batteries?: number;
  damaged_batteries?: number;
  comment: string | null;
  image_ids: number[];
}

function createReport(state: DevState, user: User, {image_ids, ...sent}: ReportRequestBody, findFileUrl: FindFileUrl) {
  const {charged_batteries, discharged_batteries = 0, damaged_batteries = 0} = sent;
  if (charged_batteries + discharged_batteries + damaged_batteries === 0)
    throwInvalidReportError('A report needs batteries.');
  return {
    id: getNextId(keyBy(getAllReports(state), 'id')),
    status: ReportStatus.PENDING,
    version: 1,
    ...toInitiatorFields(user),
    created: getNowInSeconds(),
    ...sent,
    image_urls: getPhotoUrls(image_ids, findFileUrl),
  };
}

function confirmReport(
  report: BatteryReport,
  user: User,
  {image_ids, ...sent}: ReportRequestBody,
  findFileUrl: FindFileUrl,
) {
  if (report.initiator_id === user.id) throwInvalidReportError('Nobody confirms a report of their own.');
  if (report.status !== ReportStatus.PENDING) throwInvalidReportError('This report is no longer pending.');
  const photos = getPhotoUrls(image_ids, findFileUrl);
  const isChanged =
    photos.length > 0 ||
    report.charged_batteries !== sent.charged_batteries ||
    (report.discharged_batteries ?? 0) !== (sent.discharged_batteries ?? 0) ||
    (report.damaged_batteries ?? 0) !== (sent.damaged_batteries ?? 0) ||
    (report.comment ?? '') !== (sent.comment ?? '');
  return Object.assign(report, sent, {
    status: ReportStatus.CONFIRMED,
    version: isChanged ? 2 : 1,
    image_urls: [...(report.image_urls ?? []), ...photos],
  });
}

const batteryCountSchema = z.number().int().nonnegative();
const pickupReportBodySchema = z.object({
  charged_batteries: batteryCountSchema,
  comment: z.string().nullable(),
  image_ids: z.array(z.number()),
});
const returnReportBodySchema = pickupReportBodySchema.extend({
  discharged_batteries: batteryCountSchema,
  damaged_batteries: batteryCountSchema,
});
const id = z.number();

export const batteryReports: BackendFeature = {
  seed: random => ({battery_reports: makeSampleReports(random)}),
  dataSets: {'no-battery-reports': state => void (state.battery_reports = {})},
  completeRecord: {
    battery_reports: (pickupId, pair, known) => ({
      ...pair,
      ...(!known && {pickup_report: withReportDefaults(Number(pickupId), pair.pickup_report ?? {})}),
      ...(pair.return_report &&
        !known?.return_report && {return_report: withReportDefaults(Number(pickupId) + 1, pair.return_report)}),
    }),
  },
  handlers: [
    createEndpointHandler(endpoints.rentalBatteryInventoryReportGetPaginatedList, {
      body: z.object({page: z.number().int().positive(), items_per_page: z.number().int().positive()}),
      handle: ({state, body: {page, items_per_page}}) => {
        const pairs = Object.values(state.battery_reports).sort(
          ({pickup_report: one}, {pickup_report: other}) => other.created - one.created || other.id - one.id,
        );
        const end = page * items_per_page;
        return {list: pairs.slice(end - items_per_page, end), pages: {has_next_page: pairs.length > end}};
      },
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryReportGetPickupDetails, {
      body: z.object({id}),
      handle: ({state, body}) => ({details: getReportById(state, 'pickup_report', body.id)}),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryReportGetReturnDetails, {
      body: z.object({id}),
      handle: ({state, body}) => ({details: getReportById(state, 'return_report', body.id)}),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryReportAddPickup, {
      body: pickupReportBodySchema,
      handle: ({state, user, body, findFileUrl}) => {
        const report = createReport(state, user, body, findFileUrl);
        state.battery_reports[report.id] = {pickup_report: report};
        state.battery_swap_sessions[user.id] = {batteries_left: report.charged_batteries, is_expired: false};
        return report;
      },
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryReportAddReturn, {
      body: returnReportBodySchema.extend({pickup_report_id: z.number()}),
      handle: ({state, user, body: {pickup_report_id, ...sent}, findFileUrl}) => {
        getReportById(state, 'pickup_report', pickup_report_id);
        const pair = state.battery_reports[pickup_report_id]!;
        if (pair.return_report) throwInvalidReportError('This pickup has its return report already.');
        pair.return_report = createReport(state, user, sent, findFileUrl);
        delete state.battery_swap_sessions[user.id];
        return pair.return_report;
      },
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryReportConfirmPickup, {
      roles: workshopRoles,
      body: pickupReportBodySchema.extend({id}),
      handle: ({state, user, body, findFileUrl}) =>
        confirmReport(getReportById(state, 'pickup_report', body.id), user, body, findFileUrl),
    }),
    createEndpointHandler(endpoints.rentalBatteryInventoryReportConfirmReturn, {
      roles: workshopRoles,
      body: returnReportBodySchema.extend({id}),
      handle: ({state, user, body, findFileUrl}) =>
        confirmReport(getReportById(state, 'return_report', body.id), user, body, findFileUrl),
    }),
  ],
};
