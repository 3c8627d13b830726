import {combineEpics} from 'redux-observable';
import {catchError, defer, filter, mergeMap, of, switchMap} from 'rxjs';

import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {setActiveCityAction} from '../activeCity/actions';
import {rescheduleCollectableVehiclesPollingAction} from '../collection/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import {
  getChargerConfigurationAsync,
  getChargerSearchConfigurationAsync,
  getTasksNavigationConfigurationAsyncAction,
} from './actions';
import {selectIsClusterizationEnabled} from './selectors';

/** The worker is new here: another person, another place or another city. */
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

const getChargerSearchConfigurationEpic: AppEpic = (action$, state$, {serverApi}) =>
  action$.pipe(
    ofAction(getChargerSearchConfigurationAsync.request),
    switchMap(() =>
      defer(() => serverApi.rentalOpsSearch.chargerSearchConfiguration()).pipe(
        mergeMap(configuration => {
          // Compared before the answer is stored: clusters need another vehicle list at once.
          const hasChanged =
            Boolean(configuration?.is_cra_clusterization_enabled) !== selectIsClusterizationEnabled(state$.value);
          return [
            getChargerSearchConfigurationAsync.success(configuration),
            ...(hasChanged ? [rescheduleCollectableVehiclesPollingAction({startImmediately: true})] : []),
          ];
        }),
        catchError((error: Error) => of(getChargerSearchConfigurationAsync.failure(error))),
      ),
    ),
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
);
