import {catchError, defer, filter, finalize, map, merge, mergeMap, startWith, take, takeWhile, timer} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {preventReload} from '../../../utils/preventReload';
import {showFailureAction} from '../../failures/actions';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {selectFocusedVehicleCode, setFocusedVehicleAction} from '../../helpers/focusedVehicle';
import {removeSelectedVehicleAction} from '../actions';
import {isMapScannerOpen} from '../watchFocusedVehicleEpic';
import {ringVehicleRequestAsyncAction, startRingVehicleAction, stopRingVehicleAction} from './actions';
import {selectIsVehicleRinging, selectVehicleRingingEndTime, selectVehicleUuidToRing} from './selectors';

const {vehicleRingingInterval: period, vehicleRingingMaxDuration: duration} = appConfig;
const {request, success, failure} = ringVehicleRequestAsyncAction;

/**
 * Rings the vehicle until the time is up, the worker stops it or a request fails. The error is shown even if the worker
 * has left the vehicle's card.
 */
export const vehicleRingingEpic: AppEpic = (action$, state$, {serverApi}) =>
  action$.pipe(
    ofAction(startRingVehicleAction),
    mergeMap(({payload: vehicle}) => {
      const focusedVehicle = selectFocusedVehicleCode(state$.value);
      const endTime = selectVehicleRingingEndTime(state$.value);
      const isRinging = () => selectVehicleRingingEndTime(state$.value) === endTime;
      const stop = () => (isRinging() ? [stopRingVehicleAction()] : []);
      const ringOnce = () =>
        defer(() => serverApi.rentalOrderCharger.vehicleRing(vehicle)).pipe(
          map(() => success()),
          startWith(request()),
        );
      // Timers stop while the phone is locked, so a tick can come long after the end time.
      const ringOrStop = () => (Date.now() < endTime! * 1000 ? ringOnce() : stop());
      // Stop when another vehicle's card opens, because ringing can only be stopped on the vehicle's own card. Keep
      // ringing while a map scanner is open: the worker may be looking for this vehicle.
      const left$ = action$.pipe(
        ofAction(setFocusedVehicleAction),
        filter(({payload}) => payload !== selectVehicleUuidToRing(state$.value, vehicle) && !isMapScannerOpen()),
      );
      const createErrorAction = (error: Error) =>
        selectFocusedVehicleCode(state$.value) === focusedVehicle
          ? failure(error)
          : showFailureAction({
              titleIntlId: $tk.actions.ring,
              names: [selectVehicleUuidToRing(state$.value, vehicle) ?? ''],
              error,
            });
      const allowReload = preventReload();
      return merge(
        timer(0, period).pipe(take(duration / period), takeWhile(isRinging), mergeMap(ringOrStop)),
        merge(timer(duration), left$).pipe(take(1), mergeMap(stop)),
      ).pipe(
        catchError((error: Error) => [createErrorAction(error), ...stop()]),
        finalize(allowReload),
      );
    }),
  );

export const stopRingingVehicleEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(removeSelectedVehicleAction),
    filter(() => selectIsVehicleRinging(state$.value)),
    map(() => stopRingVehicleAction()),
  );
