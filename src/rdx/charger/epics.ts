import {combineEpics} from 'redux-observable';
import {filter, mergeMap} from 'rxjs';

import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {setActiveCityAction} from '../activeCity/actions';
import {rescheduleCollectableVehiclesPollingAction} from '../collection/actions';
import {getIsPollingCollectableVehiclesList} from '../collection/selectors';
import {createRetryEpic} from '../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic} from '../helpers/epics';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import {
  getChargerConfigurationAsync,
  getChargerSearchConfigurationAsync,
  getTasksNavigationConfigurationAsyncAction,
} from './actions';
import {selectIsClusterizationEnabled} from './selectors';

/**
 * Reloads the configuration after a login, when the first position is known, after a long move, and when a city is
 * selected.
 */
const reloadChargerConfigurationEpic: AppEpic = action$ =>
  action$.pipe(
    filter(
      action =>
        firstSensorPositionAction.match(action) ||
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
    // Clustering needs a different vehicle list, so reload the list immediately. Skip this if it isn't being polled,
    // for example because the map of a navigation covers it.
    andThen: (configuration, _payload, state) =>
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
