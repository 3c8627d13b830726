import {combineEpics} from 'redux-observable';
import {filter, map, mergeMap} from 'rxjs';

import {appStateChangedAction} from '../appState/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {netInfoStateChangedAction} from '../netInfo/actions';
import {startReportIssuesEpic} from '../reportIssues/epics';
import {
  getVehicleParkingPhotoAction,
  getVehicleRecentTrackAction,
  removeSelectedVehicleAction,
  setSelectedVehicleAction,
} from '../vehicle/actions';
import {
  changeScootersListVisibilityAction,
  dismissCollectableVehiclesListErrorAction,
  getCollectableVehiclesListAsyncAction,
  getVehiclesClusterAreasAsyncAction,
  handleMarkerClickAction,
  pollCollectableVehiclesStopAction,
  resetLostVehicleDetectionDismissalAction,
} from './actions';
import {createCollectableVehiclesRequestBody} from './collectableVehiclesRequest';
import {shouldScanBeforeCollectAction} from './collectVehicle/actions';
import {
  collectVehicleEpics,
  removeSelectedVehicleIfCollectionSuccessEpic,
  showUndoMessageIfCollectionSuccessEpic,
  updateCollectableVehiclesListOnCollectionSuccessEpic,
} from './collectVehicle/epics';
import {filtersEpic} from './filters/epics';
import {inspectionMenuEpic} from './inspectionMenu/epics';
import {licensePlateReplacementEpic} from './licensePlateReplacement/epics';
import {collectionUnlockForTestEpic} from './lock/epics';
import {onStreetRepairEpic} from './onStreetRepair/epics';
import {pollCollectableVehiclesEpic} from './pollCollectableVehiclesEpic';
import {getIsPollingCollectableVehiclesList, selectNotFetchedClustersAreasIds} from './selectors';
import {swapBatteryEpic} from './swapBattery/epics';

const loadCollectableVehiclesListEpic = createRequestEpic(
  getCollectableVehiclesListAsyncAction,
  async (_payload, {serverApi}, state) => {
    const response = await serverApi.rentalOpsSearch.chargerGetVehiclesByCity(
      createCollectableVehiclesRequestBody(state),
    );
    // Parsing thousands of vehicles has just blocked the JS thread, and comparing them is about to block it again.
    // Pause in between so that touches can be handled.
    await new Promise(resolve => setTimeout(resolve));
    return response;
  },
);

const loadVehiclesClusterAreasEpic = createRequestEpic(getVehiclesClusterAreasAsyncAction, (filters, {serverApi}) =>
  serverApi.rentalCityArea.chargerCityAreaGetListV2({filters}),
);

const fetchClustersAreasEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getCollectableVehiclesListAsyncAction.success),
    map(() => selectNotFetchedClustersAreasIds(state$.value)),
    filter(ids => ids.length > 0),
    map(ids => getVehiclesClusterAreasAsyncAction.request({ids})),
  );

/**
 * Closes the vehicle's card when the vehicle list opens, because only one of them is shown at a time. Conversely, the
 * reducer closes the list when a vehicle is selected.
 */
const hideVehicleDetailsWhenScooterListVisibleEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(changeScootersListVisibilityAction),
    filter(({payload: isVisible}) => isVisible),
    map(() => removeSelectedVehicleAction()),
  );

const handleMarkerClickEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(handleMarkerClickAction),
    mergeMap(({payload: id}) => [
      setSelectedVehicleAction(id),
      getVehicleRecentTrackAction(id),
      getVehicleParkingPhotoAction(id),
      shouldScanBeforeCollectAction(true),
    ]),
  );

const resetLostVehicleDismissalOnNewDataEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(getCollectableVehiclesListAsyncAction.success),
    map(() => resetLostVehicleDetectionDismissalAction()),
  );

const stopPollingCollectableVehiclesWhenAppIsNotActiveEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(appStateChangedAction),
    filter(({payload}) => payload !== 'active' && getIsPollingCollectableVehiclesList(state$.value)),
    map(() => pollCollectableVehiclesStopAction()),
  );

const clearPollingErrorOnNetworkStateChangeEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(netInfoStateChangedAction),
    map(() => dismissCollectableVehiclesListErrorAction()),
  );

const collectableVehiclesListEpic = combineEpics(
  loadCollectableVehiclesListEpic,
  loadVehiclesClusterAreasEpic,
  fetchClustersAreasEpic,
  hideVehicleDetailsWhenScooterListVisibleEpic,
);

const collectionMapEpic = combineEpics(handleMarkerClickEpic, resetLostVehicleDismissalOnNewDataEpic);

/**
 * Keep this order. Each action passes through the epics one after another, so reordering them would also reorder the
 * actions that they dispatch.
 */
export const collectionEpic = combineEpics(
  collectableVehiclesListEpic,
  collectionMapEpic,
  collectVehicleEpics,
  filtersEpic,
  swapBatteryEpic,
  updateCollectableVehiclesListOnCollectionSuccessEpic,
  pollCollectableVehiclesEpic,
  stopPollingCollectableVehiclesWhenAppIsNotActiveEpic,
  removeSelectedVehicleIfCollectionSuccessEpic,
  showUndoMessageIfCollectionSuccessEpic,
  clearPollingErrorOnNetworkStateChangeEpic,
  startReportIssuesEpic,
  onStreetRepairEpic,
  collectionUnlockForTestEpic,
  licensePlateReplacementEpic,
  inspectionMenuEpic,
);
