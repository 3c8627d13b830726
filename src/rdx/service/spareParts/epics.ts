import {combineEpics} from 'redux-observable';
import {map, mergeMap} from 'rxjs';

import type {ActionCreator} from '../../helpers/actions';
import {askAfterCalls} from '../../helpers/callInOrder';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {makeLateRequest} from '../../helpers/lateOutcome';
import {selectVehicleInFront} from '../../helpers/vehicleInFront';
import type {RootState} from '../../rootState';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {reloadWhenLate} from '../reloadWhenLate';
import {vehicleStateAsyncActions} from '../vehicleAndReports/actions';
import {
  type CountChange,
  logTrackableSparePartUsage,
  type MissingReports,
  parseTrackableSparePartScannedData,
  sparePartsActions as actions,
  type SparePartsLog,
} from './actions';
import {createLogEpic} from './createLogEpic';
import {runningMissingLogs, runningUsedLogs} from './runningLogs';
import {
  selectMissingSparePartsWithMissingCount,
  selectReportsToAdd,
  selectSparePartsReportListForBulkRemove,
  selectSparePartsVehicleList,
  selectSparePartsWithUsage,
} from './selectors';
import {type CountedSparePart, toReportItem} from './toReportItem';

/** Logs a single change with the count that the part has after it. */
const createCountChangeEpic =
  (
    changes: ActionCreator<CountChange>[],
    log: ActionCreator<SparePartsLog>,
    selectParts: (state: RootState) => CountedSparePart[],
  ): AppEpic =>
  (action$, state$) =>
    action$.pipe(
      ofAction(...changes),
      mergeMap(({payload: {id, updateImmediately, vehicleUuid}}) => {
        const part = selectParts(state$.value).find(one => one.id === id);
        return updateImmediately && vehicleUuid && part
          ? [log({items: [toReportItem(part)], vehicle_uuid: vehicleUuid})]
          : [];
      }),
    );

const changeUsedSparePartCountEpic = createCountChangeEpic(
  [actions.increaseUsage, actions.decreaseUsage],
  actions.logAvailableSparePart.request,
  selectSparePartsWithUsage,
);
const changeMissingCountEpic = createCountChangeEpic(
  [actions.increaseMissingCount, actions.decreaseMissingCount],
  actions.logMissingSparePart.request,
  selectMissingSparePartsWithMissingCount,
);

const logUsedSparePartEpic = createLogEpic(runningUsedLogs, actions.logAvailableSparePart, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.serviceUsedSparePartReportLog(payload),
);
const logMissingSparePartEpic = createLogEpic(
  runningMissingLogs,
  actions.logMissingSparePart,
  (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceMissingSparePartReportLog(payload),
  {
    andThen: reloadWhenLate(uuid =>
      vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), inBackground: true}),
    ),
  },
);

const logMissingSparePartValidationEpic = createRequestEpic(
  actions.logMissingSparePartValidation,
  (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceMissingSparePartReportLog({...payload, with_available_sp_validation: true}),
  {
    andThen: (_, payload, state, isLate) => {
      const log = actions.logMissingSparePart.request({...payload, with_available_sp_validation: false});
      if (!isLate) return [actions.dismissMissingSparePartValidation(), log];
      const isCardOpen = selectVehicleInFront(state) === payload.vehicle_uuid;
      return [isCardOpen ? log : makeLateRequest(log, actions.clearState)];
    },
  },
);

const loadEpics = [
  createRequestEpic(actions.loadAvailableSpareParts, (payload, {serverApi}) =>
    serverApi.rentalInventory.chargerInventoryGetAvailableList(payload),
  ),
  createRequestEpic(actions.getMissingSparePartsList, (payload, {serverApi}) =>
    serverApi.rentalInventory.chargerInventoryGetMissingSparePartList(payload),
  ),
  createRequestEpic(actions.loadOpenUsedReportList, (payload, {serverApi}) =>
    // The next count is sent as a total, so that one on top of an old total would lose a part.
    askAfterCalls(runningUsedLogs, payload.vehicle_uuid, () =>
      serverApi.rentalOrderCharger.serviceUsedSparePartReportGetOpen(payload),
    ),
  ),
];

const startBulkUpdateEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(actions.addOpenMissingReportsStart, actions.removeOpenMissingReports),
    map(action =>
      actions.updateOpenMissingReportList.request(
        actions.removeOpenMissingReports.match(action)
          ? {reports: selectSparePartsReportListForBulkRemove(state$.value)}
          : {reports: selectReportsToAdd(state$.value), with_available_sp_validation: false},
      ),
    ),
  );

/** A removal names its vehicles by their ids, which no worker knows. */
const findCodes = ({reports}: Pick<MissingReports, 'reports'>, state: RootState) =>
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
      about: findCodes,
      andThen: (_, {reports}, _state, isLate) => {
        const update = actions.updateOpenMissingReportList.request({reports, with_available_sp_validation: false});
        return isLate
          ? [makeLateRequest(update, actions.clearState)]
          : [actions.dismissAddOpenMissingReportsValidation(), actions.addOpenMissingReportsStart()];
      },
    },
  ),
  startBulkUpdateEpic,
  createRequestEpic(
    actions.updateOpenMissingReportList,
    (payload, {serverApi}) => serverApi.rentalOrderCharger.serviceMissingSparePartReportBulkUpdate(payload),
    {about: findCodes},
  ),
);

const sparePartTrackingEpics = combineEpics(
  createRequestEpic(parseTrackableSparePartScannedData, (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceSparePartTrackingParseScannedData(payload),
  ),
  createRequestEpic(logTrackableSparePartUsage, async (payload, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceSparePartTrackingLog(payload);
  }),
);

export const sparePartsEpic = combineEpics(
  ...loadEpics,
  changeUsedSparePartCountEpic,
  changeMissingCountEpic,
  logUsedSparePartEpic,
  logMissingSparePartEpic,
  logMissingSparePartValidationEpic,
  openMissingReportListEpic,
  sparePartTrackingEpics,
);
