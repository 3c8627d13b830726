import {combineEpics} from 'redux-observable';
import {map, mergeMap} from 'rxjs';

import type {ActionCreator} from '../../helpers/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {
  type CountChange,
  logTrackableSparePartUsage,
  parseTrackableSparePartScannedData,
  sparePartsActions as actions,
  type SparePartsLog,
} from './actions';
import {createLogEpic} from './createLogEpic';
import {
  selectMissingSparePartsWithMissingCount,
  selectReportsToAdd,
  selectSparePartsReportListForBulkRemove,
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

const logUsedSparePartEpic = createLogEpic(actions.logAvailableSparePart, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.serviceUsedSparePartReportLog(payload),
);
const logMissingSparePartEpic = createLogEpic(actions.logMissingSparePart, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.serviceMissingSparePartReportLog(payload),
);

const logMissingSparePartValidationEpic = createRequestEpic(
  actions.logMissingSparePartValidation,
  (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceMissingSparePartReportLog({...payload, with_available_sp_validation: true}),
  {
    andThen: (_, payload) => [
      actions.dismissMissingSparePartValidation(),
      actions.logMissingSparePart.request({...payload, with_available_sp_validation: false}),
    ],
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
    serverApi.rentalOrderCharger.serviceUsedSparePartReportGetOpen(payload),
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
    {andThen: () => [actions.dismissAddOpenMissingReportsValidation(), actions.addOpenMissingReportsStart()]},
  ),
  startBulkUpdateEpic,
  createRequestEpic(actions.updateOpenMissingReportList, (payload, {serverApi}) =>
    serverApi.rentalOrderCharger.serviceMissingSparePartReportBulkUpdate(payload),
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
