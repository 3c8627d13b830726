import {combineEpics} from 'redux-observable';
import {catchError, defer, EMPTY, map, of, tap} from 'rxjs';

import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {isResponseLost} from '../../http/isResponseLost';
import {getErrorCode, isCollectActionNotFoundCode} from '../api/ErrorResponse';
import {type AppEpic, runLatestRequest} from '../helpers/epics';
import {checkInScanActionAsync} from './actions';
import {selectCheckedInIdentifiers} from './selectors';

const {success, failure} = checkInScanActionAsync;

const checkInScanEpic: AppEpic = (action$, state$, {serverApi}) => {
  /** Codes of the vehicles whose last response was lost. The server may have checked them in. */
  const codesWithLostResponse = new Set<VehicleHandle['value']>();
  return runLatestRequest(
    checkInScanActionAsync,
    action$,
    state$,
    ({vehicle_handle, is_scanned}, getIsLate) =>
      defer(() => serverApi.rentalOrderCharger.checkInScan({vehicle_handle, is_scanned})).pipe(
        tap(() => codesWithLostResponse.delete(vehicle_handle.value)),
        map(result => [success(result)]),
        catchError((error: Error) => {
          // Skip vehicles that have already been checked in. Otherwise, the next scan would count them again.
          const isCheckedIn = selectCheckedInIdentifiers(state$.value).includes(String(vehicle_handle.value));
          if (isResponseLost(error) && !isCheckedIn) codesWithLostResponse.add(vehicle_handle.value);
          const isAlreadyClosed = isCollectActionNotFoundCode(getErrorCode(error));
          if (isAlreadyClosed && codesWithLostResponse.delete(vehicle_handle.value)) {
            return of([success({vehicle_has_critical_error: false})]);
          }
          // If the vehicle's collection task had already been closed, there is nothing left to do. Don't show a dialog
          // for it after the worker has left the screen.
          return getIsLate() && isAlreadyClosed ? EMPTY : of([failure(error)]);
        }),
      ),
    {getTargetNames: ({vehicle_handle}) => [String(vehicle_handle.value)]},
  );
};

export const checkInEpics = combineEpics(checkInScanEpic);
