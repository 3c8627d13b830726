import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {map, mergeMap} from 'rxjs';

import type {EpicDependencies} from '../../epicDependencies';
import type {ActionCreator} from '../../helpers/actions';
import {createSparePartLogEpic} from '../../helpers/createSparePartLogEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {selectFocusedVehicleCode} from '../../helpers/focusedVehicle';
import {markAsBackgroundRequest} from '../../helpers/lateResponseAction';
import type {SparePartLogApi} from '../../helpers/sparePartLogs';
import type {RootState} from '../../rootState';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {createReloadAfterLateResponse} from '../createReloadAfterLateResponse';
import {createVehicleRecordReloadActions} from '../createVehicleRecordReloadActions';
import {createVehicleReload} from '../createVehicleReload';
import {iotStatusAsyncActions} from '../iotLogs/actions';
import {vehicleStateAsyncActions} from '../vehicleAndReports/actions';
import {
  selectIsMissingSparePartsAvailable,
  selectIsUsedSparePartsAvailable,
  selectReportedVehicle,
} from '../vehicleAndReports/selectors';
import {
  type LogMissingSparePartsRequest,
  logTrackableSparePartUsage,
  type MissingSparePartsReportsUpdateRequest,
  parseTrackableSparePartScannedData,
  type SparePartCountChange,
  sparePartsActions as actions,
  type SparePartsLogRequest,
  type SparePartTrackingRequest,
} from './actions';
import type {LoadState} from './reducer';
import {
  selectAreMissingSparePartCountsStale,
  selectMissingSparePartsReportsToAdd,
  selectMissingSparePartsWithMissingCount,
  selectSparePartsReportListForBulkRemove,
  selectSparePartsVehicleList,
  selectSparePartsWithUsage,
} from './selectors';
import {type CountedSparePart, toSparePartReportItem} from './toSparePartReportItem';
import {missingPartLogs, usedPartLogs} from './usedAndMissingPartLogs';

/** Sends changes with `updateImmediately` to the backend, together with the part's new total. */
const createSparePartCountChangeEpic =
  (
    increase: ActionCreator<SparePartCountChange>,
    decrease: ActionCreator<SparePartCountChange>,
    log: ActionCreator<SparePartsLogRequest>,
    selectParts: (state: RootState) => CountedSparePart[],
  ): AppEpic =>
  (action$, state$) =>
    action$.pipe(
      ofAction(increase, decrease),
      mergeMap(({type, payload: {id, updateImmediately, vehicleUuid, isCountStale}}) => {
        const part = selectParts(state$.value).find(one => one.id === id);
        if (!updateImmediately || !vehicleUuid || !part) return [];
        const difference = type === increase.type ? 1 : -1;
        const count = isCountStale ? part.count + difference : part.count;
        const item = {...toSparePartReportItem({...part, count}), difference, isStale: isCountStale};
        return [log({items: [item], vehicle_uuid: vehicleUuid})];
      }),
    );

const changeUsedSparePartCountEpic = createSparePartCountChangeEpic(
  actions.increaseUsage,
  actions.decreaseUsage,
  actions.logAvailableSparePart.request,
  selectSparePartsWithUsage,
);
const changeMissingCountEpic = createSparePartCountChangeEpic(
  actions.increaseMissingCount,
  actions.decreaseMissingCount,
  actions.logMissingSparePart.request,
  selectMissingSparePartsWithMissingCount,
);

const getVehicleUuid = ({vehicle_uuid}: SparePartsLogRequest) => vehicle_uuid;

const logUsedSparePartEpic = createSparePartLogEpic(
  usedPartLogs,
  actions.logAvailableSparePart,
  getVehicleUuid,
  ({rentalOrderCharger}, vehicle_uuid) => ({
    getReport: async () => (await rentalOrderCharger.serviceUsedSparePartReportGetOpen({vehicle_uuid})).report,
    send: log => rentalOrderCharger.serviceUsedSparePartReportLog(log),
  }),
);
const createRecordReloadActionsIfLate = createReloadAfterLateResponse(uuid =>
  vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), inBackground: true}),
);
const createMissingPartsLogApi = (
  {rentalOrderCharger}: EpicDependencies['serverApi'],
  uuid: string,
): SparePartLogApi<LogMissingSparePartsRequest> => ({
  getReport: async () =>
    (await rentalOrderCharger.serviceGetVehicleState({vehicle_handle: makeVehicleHandleForUuid(uuid)}))
      .missing_spare_part_report,
  send: log => rentalOrderCharger.serviceMissingSparePartReportLog(log),
});
const logMissingSparePartEpic = createSparePartLogEpic(
  missingPartLogs,
  actions.logMissingSparePart,
  getVehicleUuid,
  createMissingPartsLogApi,
  {
    // Also reload the vehicle's record if it was requested while this log was in flight, because the response may
    // contain the old counts.
    andThen: (payload, state, {isLate}) =>
      createRecordReloadActionsIfLate(payload, state, {isLate: isLate || selectAreMissingSparePartCountsStale(state)}),
  },
);

const logMissingSparePartValidationEpic = createRequestEpic(
  actions.logMissingSparePartValidation,
  (payload, {serverApi}) => {
    const uuid = payload.vehicle_uuid;
    const log = {...payload, with_available_sp_validation: true};
    return missingPartLogs.send(uuid, log, createMissingPartsLogApi(serverApi, uuid));
  },
  {
    andThen: (payload, state, {isLate}) => {
      const log = actions.logMissingSparePart.request({...payload, with_available_sp_validation: false});
      if (!isLate) return [actions.dismissMissingSparePartValidation(), log];
      const isCardOpen = selectFocusedVehicleCode(state) === payload.vehicle_uuid;
      return [isCardOpen ? log : markAsBackgroundRequest(log, actions.clearState)];
    },
    // If the response was lost, the counts may have been saved.
    reload: createVehicleRecordReloadActions,
  },
);

const loadSparePartsEpics = [
  createRequestEpic(actions.loadAvailableSpareParts, (payload, {serverApi}) =>
    serverApi.rentalInventory.chargerInventoryGetAvailableList(payload),
  ),
  createRequestEpic(actions.getMissingSparePartsList, (payload, {serverApi}) =>
    serverApi.rentalInventory.chargerInventoryGetMissingSparePartList(payload),
  ),
  createRequestEpic(actions.loadOpenUsedReportList, ({vehicle_uuid}, {serverApi}) =>
    // Wait until pending spare part logs have been sent. Otherwise, the response could contain old counts. Because
    // counts are sent as totals, the worker's next change would then overwrite the counts in those logs.
    usedPartLogs.fetchCounts(vehicle_uuid, () =>
      serverApi.rentalOrderCharger.serviceUsedSparePartReportGetOpen({vehicle_uuid}),
    ),
  ),
];

/**
 * Reloads the spare part lists and the counts of used parts. The counts of missing parts are included in the vehicle's
 * record, so they aren't loaded here.
 */
const reloadSparePartsEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(actions.reload),
    mergeMap((): UnknownAction[] => {
      const state = state$.value;
      const {uuid, model} = selectReportedVehicle(state) ?? {};
      const {availableSparePartList, missingSparePartList, openUsedReportList: report} = state.service.spareParts;
      const isLacking = ({isSuccessful, isRequesting}: LoadState) => !isSuccessful && !isRequesting;
      const areNewCountsComing = report.areCountsStale && report.isRequesting;
      const requests: UnknownAction[] = [];
      if (selectIsUsedSparePartsAvailable(state)) {
        if (uuid && !areNewCountsComing) {
          requests.push(actions.loadOpenUsedReportList.request({vehicle_uuid: uuid}));
        }
        if (model && isLacking(availableSparePartList)) {
          requests.push(actions.loadAvailableSpareParts.request({vehicle_model: model}));
        }
      }
      if (selectIsMissingSparePartsAvailable(state) && model && isLacking(missingSparePartList)) {
        requests.push(actions.getMissingSparePartsList.request({vehicle_model: model}));
      }
      return requests;
    }),
  );

const startMissingSparePartsReportsUpdateEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(actions.addOpenMissingReportsStart, actions.removeOpenMissingReports),
    map(action =>
      actions.updateOpenMissingReportList.request(
        actions.removeOpenMissingReports.match(action)
          ? {reports: selectSparePartsReportListForBulkRemove(state$.value)}
          : {reports: selectMissingSparePartsReportsToAdd(state$.value), with_available_sp_validation: false},
      ),
    ),
  );

/**
 * Returns the vehicle codes to show in error messages. Requests that remove parts contain only vehicle IDs, which
 * workers don't know.
 */
const getReportedVehicleCodes = ({reports}: Pick<MissingSparePartsReportsUpdateRequest, 'reports'>, state: RootState) =>
  reports.map(({vehicle_handle: {value}}) => {
    const scanned = selectSparePartsVehicleList(state).find(({vehicle_id}) => vehicle_id === value);
    return String(scanned?.vehicle_handle.value ?? value);
  });

const openMissingReportListEpic = combineEpics(
  createRequestEpic(actions.loadOpenMissingReportList, (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceMissingSparePartReportGetOpenList(payload),
  ),
  createRequestEpic(
    actions.addOpenMissingReportsValidation,
    ({reports}, {serverApi}) =>
      serverApi.rentalOrderCharger.serviceMissingSparePartReportBulkUpdate({
        reports,
        with_available_sp_validation: true,
      }),
    {
      getTargetNames: getReportedVehicleCodes,
      andThen: ({reports}, _state, {isLate}) => {
        const update = actions.updateOpenMissingReportList.request({reports, with_available_sp_validation: false});
        return isLate
          ? [markAsBackgroundRequest(update, actions.clearState)]
          : [actions.dismissAddOpenMissingReportsValidation(), actions.addOpenMissingReportsStart()];
      },
    },
  ),
  startMissingSparePartsReportsUpdateEpic,
  createRequestEpic(
    actions.updateOpenMissingReportList,
    (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceMissingSparePartReportBulkUpdate(payload),
    {getTargetNames: getReportedVehicleCodes},
  ),
);

/** Reloads what the repair card shows about tracked parts: the IoT module's ID and status, and the frame number. */
const createTrackedPartReloadActions = ({vehicle_uuid}: SparePartTrackingRequest, state: RootState) =>
  selectFocusedVehicleCode(state) === vehicle_uuid
    ? [createVehicleReload(vehicle_uuid), iotStatusAsyncActions.request({vehicle_uuid})]
    : [];

const sparePartTrackingEpics = combineEpics(
  createRequestEpic(parseTrackableSparePartScannedData, (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceSparePartTrackingParseScannedData(payload),
  ),
  createRequestEpic(
    logTrackableSparePartUsage,
    async (payload, {serverApi}) => {
      await serverApi.rentalOrderCharger.serviceSparePartTrackingLog(payload);
    },
    {
      andThen: createTrackedPartReloadActions,
      reload: createTrackedPartReloadActions,
    },
  ),
);

export const sparePartsEpic = combineEpics(
  ...loadSparePartsEpics,
  reloadSparePartsEpic,
  changeUsedSparePartCountEpic,
  changeMissingCountEpic,
  logUsedSparePartEpic,
  logMissingSparePartEpic,
  logMissingSparePartValidationEpic,
  openMissingReportListEpic,
  sparePartTrackingEpics,
);
