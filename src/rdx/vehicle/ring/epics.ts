import {catchError, defer, filter, finalize, map, merge, mergeMap, startWith, takeWhile, timer} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {preventReload} from '../../../utils/preventReload';
import {showFailureAction} from '../../failures/actions';
import {type AppEpic, ofAction} from '../../helpers/epics';
import {selectFocusedVehicleCode, setFocusedVehicleAction} from '../../helpers/focusedVehicle';
import {removeSelectedVehicleAction} from '../actions';
import {isMapScannerOpen} from '../watchFocusedVehicleEpic';
import {ringVehicleRequestAsyncAction, startRingVehicleAction, stopRingVehicleAction} from './actions';
import {selectIsVehicleRinging, selectVehicleRingingEndTime, selectVehicleUuidToRing} from './selectors';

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
      const endTime = selectVehicleRingingEndTime(state$.value)!;
      const isRinging = () => selectVehicleRingingEndTime(state$.value) === endTime;
      const ringOnce = () =>
        defer(() => serverApi.rentalOrderCharger.vehicleRing(vehicle)).pipe(
          map(() => success()),
          startWith(request()),
        );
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
      /** Emits true for each ring, and false when the ringing must stop. */
      const shouldRing$ = merge(
        // Compare the clock instead of counting rings, because timers stop while the phone is locked.
        timer(0, appConfig.vehicleRingingInterval).pipe(map(() => Date.now() / 1000 < endTime)),
        left$.pipe(map(() => false)),
      );
      const allowReload = preventReload();
      return shouldRing$.pipe(
        takeWhile(isRinging),
        mergeMap(shouldRing => (shouldRing ? ringOnce() : [stopRingVehicleAction()])),
        catchError((error: Error) => [createErrorAction(error), ...(isRinging() ? [stopRingVehicleAction()] : [])]),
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
