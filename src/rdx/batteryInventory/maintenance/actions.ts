import type {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import type {BatteryDetailsRecord} from '../../../gen/didodoVazaz/records/Battery';
import type {OpenUsedSparePartsReport, SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {SparePartWithCountChange} from '../../helpers/sparePartLogs';

interface WithBatteryId {
  battery_id: string;
}

export interface CloseBatteryIssueRequest extends WithBatteryId {
  issue_type: BatteryIssueType;
}

const {issues: issuesTitle, usedSpareParts} = $tk.views.BatteryInventoryBatteryDetailsCard.sections;
const {startRepair, endRepair} = $tk.views.BatteryMaintenanceRepairBottomActions;

/**
 * `cancel` resets the slice but doesn't abort the request. If `title` is given, a late failure is shown in a global
 * dialog with this title.
 */
function createResettableAsyncAction<Request, Success = void, Failure = Error>(name: string, title?: string) {
  const cancel = createAction(`@batteryMaintenance/${name}_CANCEL`);
  return {
    ...createAsyncAction<Request, Success, Failure>(`@batteryMaintenance/${name}_REQUEST`, {
      resetOn: [cancel],
      ...(title && {failureTitle: title, perVehicle: true}),
    }),
    cancel,
  };
}

export const batteryLoadDetailsForServiceAsyncAction = createResettableAsyncAction<
  {scanned_code: string},
  {battery_details: BatteryDetailsRecord}
>('LOAD_DETAILS_FOR_SERVICE');
export const batterySendToBeingServicedAsyncAction = createResettableAsyncAction<WithBatteryId>(
  'SEND_TO_BEING_SERVICED',
  startRepair,
);
export const batterySendToCollectedAsyncAction = createResettableAsyncAction<WithBatteryId>(
  'SEND_TO_COLLECTED',
  endRepair,
);

const createCloseBatteryIssueAsyncAction = (name: string) =>
  createResettableAsyncAction<
    CloseBatteryIssueRequest,
    CloseBatteryIssueRequest,
    CloseBatteryIssueRequest & {error: Error}
  >(name, issuesTitle);
export const batteryIssueResolveAsyncAction = createCloseBatteryIssueAsyncAction('ISSUE_RESOLVE');
export const batteryIssueRejectAsyncAction = createCloseBatteryIssueAsyncAction('ISSUE_REJECT');
export const batteryIssueInspectAsyncAction = createResettableAsyncAction<
  WithBatteryId & {reported_issue_types: BatteryIssueType[]; rejected_issue_types: BatteryIssueType[]}
>('ISSUE_INSPECT', issuesTitle);

export const batteryGetAvailableSparePartListAsyncAction = createResettableAsyncAction<
  WithBatteryId,
  {list: SparePart[]}
>('GET_AVAILABLE_SPARE_PART_LIST');
type BatterySparePartLogPayload = WithBatteryId & {items: SparePartWithCountChange[]};
export const batteryLogUsedSparePartsAsyncAction = createResettableAsyncAction<
  BatterySparePartLogPayload,
  BatterySparePartLogPayload
>('LOG_USED_SPARE_PARTS', usedSpareParts);
export const batteryGetOpenUsedSparePartsAsyncAction = createResettableAsyncAction<
  WithBatteryId,
  {report?: OpenUsedSparePartsReport | null}
>('GET_OPEN_USED_SPARE_PARTS');

/** Number of parts used in the battery's repair, keyed by spare part ID. */
export type SparePartUsageCountMap = Record<string, number>;

export const batterySparePartSetUsageCountMapAction = createAction<{usageCountMap: SparePartUsageCountMap}>(
  '@batteryMaintenance/SPARE_PART_SET_USAGE_MAP_COUNT',
);
export const batterySparePartClearUsageCountMapAction = createAction(
  '@batteryMaintenance/SPARE_PART_CLEAR_USAGE_MAP_COUNT',
);
