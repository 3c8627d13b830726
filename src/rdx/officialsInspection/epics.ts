import {catchError, defer, map, of} from 'rxjs';

import {navigationService} from '../../app/navigation/navigationService';
import {type AppEpic, runLatestRequest} from '../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {officialsInspectionScanAction} from './actions';

/** Doesn't use `createRequestEpic`, because the vehicle details must be stored before the scan counts as successful. */
export const officialsInspectionEpic: AppEpic = (action$, state$, {serverApi}) =>
  runLatestRequest(officialsInspectionScanAction, action$, state$, ({vehicleHandle, isScanned}) =>
    defer(() =>
      serverApi.rentalOrderCharger.vehicleGetDetailsByIdentifier({
        vehicle_handle: vehicleHandle,
        is_scanned: isScanned,
      }),
    ).pipe(
      map(details => {
        navigationService.navigate('OfficialsInspectionScreen');
        return [
          getVehicleDetailsAsyncAction.success({vehicleHandle, details}),
          officialsInspectionScanAction.success({uuid: details.uuid || null}),
        ];
      }),
      catchError((error: Error) => of([officialsInspectionScanAction.failure(error)])),
    ),
  );
