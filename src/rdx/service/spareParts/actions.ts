import type {BodyOf, ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {TrackableSparePartParsedData} from '../../../gen/didodoVazaz/records/SparePart';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import type {endpoints as inventoryEndpoints} from '../../../gen/didodoVazaz/rentalInventory/endpoints';
import type {serviceSparePartsEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceSparePartsEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {SparePartWithCountChange} from '../../helpers/sparePartLogs';

type InventoryEndpoints = typeof inventoryEndpoints;
type SparePartsEndpoints = typeof serviceSparePartsEndpoints;

export interface SparePartCountChange {
  /** Spare part ID. */
  id: string;
  /** True to send the change to the backend immediately. */
  updateImmediately?: boolean;
  vehicleUuid?: string;
  /**
   * True if other workers may have changed the count since it was loaded. In that case, this change is added to the
   * backend's current count, and the displayed count is updated only after the response.
   */
  isCountStale?: boolean;
}

export type SparePartCountMap = Record<string, number>;
export type SparePartsLogRequest = BodyOf<SparePartsEndpoints['serviceUsedSparePartReportLog']> & {
  items: SparePartWithCountChange[];
};
export type LogMissingSparePartsRequest = BodyOf<SparePartsEndpoints['serviceMissingSparePartReportLog']> & {
  items: SparePartWithCountChange[];
};
export type MissingSparePartsReportsUpdateRequest = BodyOf<
  SparePartsEndpoints['serviceMissingSparePartReportBulkUpdate']
>;

export interface ScannedVehicle {
  vehicle_id: number;
  vehicle_handle: VehicleHandle;
}

const {title: usedParts} = $tk.views.UsedSparePartsStatisticsScreen;
const {title: missingParts} = $tk.views.MissingSparePartsStatisticsScreen;

/** Dispatched when the worker is done with a vehicle's spare parts. Late responses don't affect the next vehicle. */
const clearState = createAction('@spareParts/CLEAR_STATE');
const sparePartsResetActions = [clearState];
const clearSparePartActionsLogAction = createAction('@spareParts/CLEAR_ACTIONS_LOG');
const dismissMissingSparePartValidation = createAction('@spareParts/DISMISS_MISSING_SPARE_PART_VALIDATION');

export const sparePartsActions = {
  clearState,
  clearAvailableSparePartsActionsLogAction: clearSparePartActionsLogAction,
  clearMissingSparePartsActionsLogAction: clearSparePartActionsLogAction,
  /**
   * Loads the spare part lists that haven't been loaded yet for the open card. If the vehicle is being repaired, also
   * reloads the counts of used parts, because other workers can change them.
   */
  reload: createAction('@spareParts/RELOAD'),

  loadAvailableSpareParts: createAsyncAction<
    BodyOf<InventoryEndpoints['chargerInventoryGetAvailableList']>,
    ResponseOf<InventoryEndpoints['chargerInventoryGetAvailableList']>
  >('@spareParts/GET_AVAILABLE_SPARE_PARTS_START', {resetOn: sparePartsResetActions}),
  dismissAvailableSparePartsErrorAction: createAction('@spareParts/DISMISS_AVAILABLE_SPARE_PARTS_ERROR'),
  increaseUsage: createAction<SparePartCountChange>('@spareParts/INCREASE_USAGE'),
  decreaseUsage: createAction<SparePartCountChange>('@spareParts/DECREASE_USAGE'),
  setUsageCount: createAction<SparePartCountMap>('@spareParts/SET_USAGE_COUNT'),
  clearUsageCount: createAction('@spareParts/CLEAR_USAGE_COUNT'),
  logAvailableSparePart: createAsyncAction<SparePartsLogRequest, SparePartsLogRequest>(
    '@spareParts/LOG_AVAILABLE_SPARE_PART_START',
    {
      resetOn: sparePartsResetActions,
      failureTitle: usedParts,
    },
  ),
  dismissLogAvailableSparePartError: createAction('@spareParts/DISMISS_LOG_AVAILABLE_SPARE_PART_ERROR'),
  dismissLogAvailableSparePartState: createAction('@spareParts/DISMISS_LOG_AVAILABLE_SPARE_PART_STATE'),

  getMissingSparePartsList: createAsyncAction<
    BodyOf<InventoryEndpoints['chargerInventoryGetMissingSparePartList']>,
    ResponseOf<InventoryEndpoints['chargerInventoryGetMissingSparePartList']>
  >('@spareParts/GET_MISSING_SPARE_PARTS_START', {resetOn: sparePartsResetActions}),
  dismissMissingSparePartsErrorAction: createAction('@spareParts/DISMISS_MISSING_SPARE_PARTS_ERROR'),
  increaseMissingCount: createAction<SparePartCountChange>('@spareParts/INCREASE_MISSING_COUNT'),
  decreaseMissingCount: createAction<SparePartCountChange>('@spareParts/DECREASE_MISSING_COUNT'),
  setMissingCount: createAction<SparePartCountMap>('@spareParts/SET_MISSING_COUNT'),
  logMissingSparePart: createAsyncAction<LogMissingSparePartsRequest, LogMissingSparePartsRequest>(
    '@spareParts/LOG_MISSING_SPARE_PART_START',
    {resetOn: sparePartsResetActions, failureTitle: missingParts},
  ),
  dismissLogMissingSparePartError: createAction('@spareParts/DISMISS_LOG_MISSING_SPARE_PART_ERROR'),
  dismissLogMissingSparePartState: createAction('@spareParts/DISMISS_LOG_MISSING_SPARE_PART_STATE'),
  dismissMissingSparePartValidation,
  logMissingSparePartValidation: createAsyncAction<SparePartsLogRequest, unknown>(
    '@spareParts/LOG_MISSING_SPARE_PART_VALIDATION_START',
    {resetOn: [clearState, dismissMissingSparePartValidation], failureTitle: missingParts},
  ),

  loadOpenUsedReportList: createAsyncAction<
    BodyOf<SparePartsEndpoints['serviceUsedSparePartReportGetOpen']> & {
      /**
       * True if the displayed counts were just sent to the backend. In that case, the worker can keep changing them
       * during this request.
       */
      isAfterLog?: boolean;
    },
    ResponseOf<SparePartsEndpoints['serviceUsedSparePartReportGetOpen']>
  >('@spareParts/GET_OPEN_LIST_USED_SPARE_PARTS_REPORT_START', {resetOn: sparePartsResetActions}),

  // The actions from here to `dismissOpenListSparePartsState` handle the missing parts of several vehicles at once.
  loadOpenMissingReportList: createAsyncAction<
    BodyOf<SparePartsEndpoints['serviceMissingSparePartReportGetOpenList']>,
    ResponseOf<SparePartsEndpoints['serviceMissingSparePartReportGetOpenList']>
  >('@spareParts/GET_OPEN_LIST_SPARE_PARTS_REPORT_START', {resetOn: sparePartsResetActions}),
  updateOpenMissingReportList: createAsyncAction<MissingSparePartsReportsUpdateRequest, unknown>(
    '@spareParts/UPDATE_OPEN_LIST_SPARE_PARTS_REPORT_START',
    {resetOn: sparePartsResetActions, failureTitle: missingParts},
  ),
  dismissUpdateOpenMissingReportList: createAction('@spareParts/DISMISS_UPDATE_OPEN_LIST_SPARE_PARTS_REPORT_ERROR'),
  addOpenMissingReportsValidation: createAsyncAction<Pick<MissingSparePartsReportsUpdateRequest, 'reports'>, unknown>(
    '@spareParts/ADD_OPEN_MISSING_REPORTS_VALIDATION_START',
    {resetOn: sparePartsResetActions, failureTitle: missingParts},
  ),
  dismissAddOpenMissingReportsValidation: createAction('@spareParts/DISMISS_ADD_OPEN_MISSING_REPORTS_VALIDATION'),
  /** Submits the reports from the last validation request. */
  addOpenMissingReportsStart: createAction('@spareParts/ADD_OPEN_LIST_SPARE_PARTS_REPORTS_START'),
  removeOpenMissingReports: createAction('@spareParts/REMOVE_OPEN_LIST_SPARE_PARTS_REPORTS_START'),
  toggleSparePartItemToRemove: createAction<string>('@spareParts/TOGGLE_MISSING_SPARE_PART_ITEM_TO_REMOVE'),
  selectAllSparePartItemToRemove: createAction('@spareParts/SELECT_ALL_MISSING_SPARE_PART_ITEM_TO_REMOVE'),
  resetAllSparePartItemToRemove: createAction('@spareParts/RESET_ALL_MISSING_SPARE_PART_ITEM_TO_REMOVE'),
  addVehicle: createAction<ScannedVehicle>('@spareParts/ADD_VEHICLE'),
  dismissOpenListSparePartsState: createAction('@spareParts/DISMISS_OPEN_LIST_SPARE_PARTS_STATE'),
};

export const clearTrackableSparePartState = createAction('@sparePartsTracking/RESET_STATE');
export type SparePartTrackingRequest = BodyOf<SparePartsEndpoints['serviceSparePartTrackingLog']>;
export const parseTrackableSparePartScannedData = createAsyncAction<
  SparePartTrackingRequest,
  TrackableSparePartParsedData
>('@sparePartsTracking/PARSE_SCANNED_DATA_START', {resetOn: [clearTrackableSparePartState]});
export const logTrackableSparePartUsage = createAsyncAction<SparePartTrackingRequest>(
  '@sparePartsTracking/LOG_SPARE_PART_USAGE_START',
  {resetOn: [clearTrackableSparePartState], failureTitle: usedParts},
);
