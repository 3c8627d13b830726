import {combineEpics} from 'redux-observable';
import {catchError, defer, EMPTY, map, of, switchMap, timer} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {AppStandardRequestStrategy} from '../api/AppStandardRequestStrategy';
import type {EpicDependencies} from '../epicDependencies';
import {createPollEpic} from '../helpers/createPollEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';
import {
  chargerLocationsAsync,
  chargerLocationsPollingStart,
  chargerLocationsPollingStop,
  startPeriodicallyStoreLocation,
  stopPeriodicallyStoreLocation,
} from './actions';
import {selectIsNotAuthorizedForChargerLocations} from './selectors';

const {storeLocationInterval, chargerLocationsPollingInterval} = appConfig;

/** Uploads the worker's position if it is known. Emits the delay until the next upload, in milliseconds. */
const uploadLocationAndGetNextDelay = (state: RootState, {serverApi}: EpicDependencies) =>
  defer(() =>
    // The standard parameters of a request contain the position.
    selectPositionDataValueBySensorData(state)
      ? serverApi.rentalOperationUser.chargerStoreLocation(
          AppStandardRequestStrategy.getParamsOfStandardRequestFromState({config: appConfig, state}),
        )
      : of(undefined),
  ).pipe(
    // Use the default interval if the server doesn't specify one or specifies 0. With an interval of 0, the app would
    // upload continuously.
    map(response =>
      response && response.next_update_in_seconds > 0 ? response.next_update_in_seconds * 1000 : storeLocationInterval,
    ),
    catchError(() => of(storeLocationInterval)),
  );

const peridocallyStoreLocationEpic: AppEpic = (action$, state$, dependencies) =>
  action$.pipe(
    ofAction(startPeriodicallyStoreLocation, stopPeriodicallyStoreLocation),
    switchMap(action =>
      startPeriodicallyStoreLocation.match(action)
        ? uploadLocationAndGetNextDelay(state$.value, dependencies).pipe(
            switchMap(wait => timer(wait)),
            map(() => startPeriodicallyStoreLocation()),
          )
        : EMPTY,
    ),
  );

const chargerLocationsEpic = createRequestEpic(chargerLocationsAsync, (_payload, {serverApi}) =>
  serverApi.rentalOperationUser.chargerGetChargerLocations(),
);

const chargerLocationsStartPollingEpic = createPollEpic(chargerLocationsAsync, {
  start: [chargerLocationsPollingStart],
  stop: [chargerLocationsPollingStop],
  periodMs: () => chargerLocationsPollingInterval,
  skipWhile: selectIsNotAuthorizedForChargerLocations,
});

export const chargersEpic = combineEpics(
  peridocallyStoreLocationEpic,
  chargerLocationsEpic,
  chargerLocationsStartPollingEpic,
);
