import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {filter, mergeMap} from 'rxjs';

import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {setActiveCityAction} from '../activeCity/actions';
import {getSelectedActiveCity} from '../activeCity/selectors';
import {rescheduleCollectableVehiclesPollingAction} from '../collection/actions';
import {getIsPollingCollectableVehiclesList} from '../collection/selectors';
import {createRetryEpic} from '../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic} from '../helpers/epics';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import type {RootState} from '../rootState';
import {
  getChargerConfigurationAsync,
  getChargerSearchConfigurationAsync,
  getTasksNavigationConfigurationAsyncAction,
} from './actions';
import {selectIsChargerConfigurationRequested, selectIsClusterizationEnabled} from './selectors';

/**
 * True if the action should load the configuration at startup. If no city is selected, the configuration depends on the
 * position, so it's loaded when the first position is known. If a city is selected, it's loaded once: when the session
 * is restored or the first position is known, whichever comes first.
 */
function isFirstLoad(action: UnknownAction, state: RootState): boolean {
  const isPositionKnown = firstSensorPositionAction.match(action);
  if (!getSelectedActiveCity(state)) return isPositionKnown;
  const isRequested = selectIsChargerConfigurationRequested(state);
  return !isRequested && (isPositionKnown || CredentialsAuthActions.restoreSessionAsync.success.match(action));
}

/**
 * Loads the configuration at startup and after a login. Reloads it when the worker has moved roughly 11 km, and when
 * they select a city or "by my location".
 */
const reloadChargerConfigurationEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(
      action =>
        isFirstLoad(action, state$.value) ||
        nextPositionBySensorSignificantlyChangedAction.match(action) ||
        CredentialsAuthActions.authenticateAsync.success.match(action) ||
        (setActiveCityAction.match(action) && action.payload !== null),
    ),
    mergeMap(() => [
      getChargerConfigurationAsync.request(),
      getChargerSearchConfigurationAsync.request(),
      getTasksNavigationConfigurationAsyncAction.request(),
    ]),
  );

const getChargerConfigurationEpic = createRequestEpic(getChargerConfigurationAsync, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.chargerConfiguration(),
);

const getChargerSearchConfigurationEpic = createRequestEpic(
  getChargerSearchConfigurationAsync,
  (_payload, {serverApi}) => serverApi.rentalOpsSearch.chargerSearchConfiguration(),
  {
    // The server returns a different vehicle list if clustering is on. When this setting changes, reload the list
    // immediately, but only if it is being polled. Polling is off while the worker uses another map, for example.
    andThen: (_payload, state, {response: configuration}) =>
      Boolean(configuration?.is_cra_clusterization_enabled) !== selectIsClusterizationEnabled(state) &&
      getIsPollingCollectableVehiclesList(state)
        ? [rescheduleCollectableVehiclesPollingAction({startImmediately: true})]
        : [],
  },
);

const getNavigationConfigurationEpic = createRequestEpic(
  getTasksNavigationConfigurationAsyncAction,
  (_payload, {serverApi}) => serverApi.rentalOpsNavigation.chargerNavigationConfiguration(),
);

export const chargerEpic = combineEpics(
  reloadChargerConfigurationEpic,
  getChargerConfigurationEpic,
  getChargerSearchConfigurationEpic,
  getNavigationConfigurationEpic,
  createRetryEpic(getChargerConfigurationAsync),
  createRetryEpic(getChargerSearchConfigurationAsync),
  createRetryEpic(getTasksNavigationConfigurationAsyncAction),
);
