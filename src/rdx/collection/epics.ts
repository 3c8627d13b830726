import {combineEpics} from 'redux-observable';
import {filter, map} from 'rxjs';

import {appStateChangedAction} from '../appState/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {netInfoStateChangedAction} from '../netInfo/actions';
import {
  dismissCollectableVehiclesListErrorAction,
  getCollectableVehiclesListAsyncAction,
  getVehiclesClusterAreasAsyncAction,
  pollCollectableVehiclesStopAction,
  resetLostVehicleDetectionDismissalAction,
} from './actions';
import {
  collectVehicleEpics,
  removeSelectedVehicleIfCollectionSuccessEpic,
  showUndoMessageIfCollectionSuccessEpic,
  updateCollectableVehiclesListOnCollectionSuccessEpic,
} from './collectVehicle/epics';
import {pollCollectableVehiclesEpic} from './pollCollectableVehiclesEpic';
import {
  getIsPollingCollectableVehiclesList,
  selectCollectableVehiclesRequest,
  selectNotFetchedClustersAreasIds,
} from './selectors';

const loadCollectableVehiclesListEpic = createRequestEpic(
  getCollectableVehiclesListAsyncAction,
  (_payload, {serverApi}, state) =>
    serverApi.rentalOpsSearch.chargerGetVehiclesByCity(selectCollectableVehiclesRequest(state)),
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
);

const collectionMapEpic = combineEpics(resetLostVehicleDismissalOnNewDataEpic);

/** One line for each feature of the collection; for every action they are served in this order. */
export const collectionEpic = combineEpics(
  collectableVehiclesListEpic,
  collectionMapEpic,
  collectVehicleEpics,
  updateCollectableVehiclesListOnCollectionSuccessEpic,
  pollCollectableVehiclesEpic,
  stopPollingCollectableVehiclesWhenAppIsNotActiveEpic,
  removeSelectedVehicleIfCollectionSuccessEpic,
  showUndoMessageIfCollectionSuccessEpic,
  clearPollingErrorOnNetworkStateChangeEpic,
);
