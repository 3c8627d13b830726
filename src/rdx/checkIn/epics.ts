import {combineEpics} from 'redux-observable';
import {catchError, defer, EMPTY, map, of} from 'rxjs';

import {getErrorCode, isCollectActionNotFoundCode} from '../api/ErrorResponse';
import {type AppEpic, runLatestRequest} from '../helpers/epics';
import {checkInScanActionAsync} from './actions';

const {success, failure} = checkInScanActionAsync;

const checkInScanEpic: AppEpic = (action$, state$, {serverApi}) =>
  runLatestRequest(
    checkInScanActionAsync,
    action$,
    state$,
    ({vehicle_handle, is_scanned}, getIsLate) =>
      defer(() => serverApi.rentalOrderCharger.checkInScan({vehicle_handle, is_scanned})).pipe(
        map(result => [success(result)]),
        catchError((error: Error) =>
          // This error means that the vehicle's collection task had already been closed, so there is nothing left to
          // do. Don't show a dialog for it after the worker has left the screen.
          getIsLate() && isCollectActionNotFoundCode(getErrorCode(error)) ? EMPTY : of([failure(error)]),
        ),
      ),
    {getTargetNames: ({vehicle_handle}) => [String(vehicle_handle.value)]},
  );

export const checkInEpics = combineEpics(checkInScanEpic);
