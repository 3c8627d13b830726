import {combineEpics} from 'redux-observable';
import {catchError, defer, mergeMap, of, switchMap} from 'rxjs';

import {navigationService} from '../../app/navigation/navigationService';
import {type AppEpic, ofAction} from '../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {officialsInspectionScanAction} from './actions';

/** By hand, since the details must be known before the scan counts as successful. */
const officialsInspectionScanEpic: AppEpic = (action$, _state$, {serverApi}) =>
  action$.pipe(
    ofAction(officialsInspectionScanAction.request),
    switchMap(({payload: {vehicleHandle, isScanned}}) =>
      defer(() =>
        serverApi.rentalOrderCharger.vehicleGetDetailsByIdentifier({
          vehicle_handle: vehicleHandle,
          is_scanned: isScanned,
        }),
      ).pipe(
        mergeMap(details => {
          navigationService.navigate('OfficialsInspectionScreen');
          return [
            getVehicleDetailsAsyncAction.success({vehicleHandle, details}),
            officialsInspectionScanAction.success({uuid: details.uuid || null}),
          ];
        }),
        catchError((error: Error) => of(officialsInspectionScanAction.failure(error))),
      ),
    ),
  );

export const officialsInspectionEpic = combineEpics(officialsInspectionScanEpic);
