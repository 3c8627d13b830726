import {combineEpics} from 'redux-observable';
import {filter, merge, mergeMap} from 'rxjs';

import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {setActiveCityAction} from '../activeCity/actions';
import {getSelectedActiveCity} from '../activeCity/selectors';
import {rescheduleCollectableVehiclesPollingAction} from '../collection/actions';
import {getIsPollingCollectableVehiclesList} from '../collection/selectors';
import {createRetryEpic} from '../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import {
  getChargerConfigurationAsync,
  getChargerSearchConfigurationAsync,
  getTasksNavigationConfigurationAsyncAction,
} from './actions';
import {selectIsChargerConfigurationRequested, selectIsClusterizationEnabled} from './selectors';

const {authenticateAsync, restoreSessionAsync} = CredentialsAuthActions;

/**
 * Loads the configuration at startup and after a login. Reloads it when the worker has moved roughly 11 km, and when
 * they select a city or "by my location".
 */
const reloadChargerConfigurationEpic: AppEpic = (action$, state$) => {
  const isCitySelected = () => Boolean(getSelectedActiveCity(state$.value));
  const isRequested = () => selectIsChargerConfigurationRequested(state$.value);
  return merge(
    // If a city is selected, load the configuration once: when the session is restored or when the first position is
    // known, whichever comes first. Otherwise, the configuration depends on the position, so wait for the first one.
    action$.pipe(
      ofAction(restoreSessionAsync.success),
      filter(() => isCitySelected() && !isRequested()),
    ),
    action$.pipe(
      ofAction(firstSensorPositionAction),
      filter(() => !isCitySelected() || !isRequested()),
    ),
    action$.pipe(ofAction(authenticateAsync.success, nextPositionBySensorSignificantlyChangedAction)),
    action$.pipe(
      ofAction(setActiveCityAction),
      filter(({payload: city}) => city !== null),
    ),
  ).pipe(
    mergeMap(() => [
      getChargerConfigurationAsync.request(),
      getChargerSearchConfigurationAsync.request(),
      getTasksNavigationConfigurationAsyncAction.request(),
    ]),
  );
};

const getChargerConfigurationEpic = createRequestEpic(getChargerConfigurationAsync, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.chargerConfiguration(),
);

const getChargerSearchConfigurationEpic = createRequestEpic(
  getChargerSearchConfigurationAsync,
  (_payload, {serverApi}) => serverApi.rentalOpsSearch.chargerSearchConfiguration(),
  {
    // The server returns a different vehicle list if clustering is on. When this setting changes, reload the list
    // immediately, but only if it is being polled. Polling is off while the worker uses another map, for example.
    andThen: (_payload, state, {response: configuration}) => {
      const wasClusteringEnabled = selectIsClusterizationEnabled(state);
      const isClusteringEnabled = Boolean(configuration?.is_cra_clusterization_enabled);
      return isClusteringEnabled !== wasClusteringEnabled && getIsPollingCollectableVehiclesList(state)
        ? [rescheduleCollectableVehiclesPollingAction({startImmediately: true})]
        : [];
    },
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
