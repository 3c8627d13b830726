import type {UnknownAction} from 'redux';
import {filter, map, merge, switchMap, take, takeUntil, timer} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {setVehicleInFrontAction} from '../../helpers/vehicleInFront';
import {removeSelectedVehicleAction} from '../actions';
import {
  ringVehicleAction,
  ringVehicleRequestAsyncAction,
  startRingVehicleAction,
  stopRingVehicleAction,
} from './actions';
import {selectIsVehicleRinging} from './selectors';

const {vehicleRingingInterval: period, vehicleRingingMaxDuration: duration} = appConfig;

export const vehicleRingingEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(startRingVehicleAction),
    switchMap(({payload}) =>
      merge(
        timer(0, period).pipe(
          take(duration / period),
          // The store runs it.
          map(() => ringVehicleAction(payload) as unknown as UnknownAction),
        ),
        merge(
          timer(duration),
          action$.pipe(ofAction(ringVehicleRequestAsyncAction.failure)),
          // Its sound can be stopped only on its own card.
          action$.pipe(ofAction(setVehicleInFrontAction)),
        ).pipe(map(() => stopRingVehicleAction())),
      ).pipe(takeUntil(action$.pipe(ofAction(stopRingVehicleAction)))),
    ),
  );

export const stopRingingVehicleEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(removeSelectedVehicleAction),
    filter(() => selectIsVehicleRinging(state$.value)),
    map(() => stopRingVehicleAction()),
  );
