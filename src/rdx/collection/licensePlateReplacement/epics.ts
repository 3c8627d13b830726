import {combineEpics} from 'redux-observable';
import {filter, ignoreElements, tap} from 'rxjs';

import {navigationService} from '../../../app/navigation/navigationService';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {selectIsUUIDTheSameAsSelected, selectSelectedVehicleUuid} from '../../vehicle/selectors';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {requestLicensePlate, updateLicensePlate} from './actions';
import {getScannedLicensePlate} from './selectors';

const requestLicensePlateDetailsEpic = createRequestEpic(
  requestLicensePlate,
  async ({licensePlate}, {serverApi}, state) => {
    const {licence_plate} = await serverApi.rentalOrderCharger.vehicleParseLicencePlate({
      licence_plate: licensePlate,
      vehicle_uuid: selectSelectedVehicleUuid(state) ?? '',
    });
    return licence_plate;
  },
);

const updateLicensePlateEpic = createRequestEpic(
  updateLicensePlate,
  async (_payload, {serverApi}, state) => {
    const vehicleUuid = selectSelectedVehicleUuid(state) ?? '';
    await serverApi.rentalOrderCharger.vehicleReplaceLicencePlate({
      licence_plate: getScannedLicensePlate(state) ?? '',
      vehicle_uuid: vehicleUuid,
    });
    return {vehicleUuid};
  },
  {
    // A request for a vehicle that is no longer shown would take the place of the one that is awaited.
    andThen: ({vehicleUuid}, _payload, state) =>
      selectIsUUIDTheSameAsSelected(state, vehicleUuid)
        ? [getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForUuid(vehicleUuid)})]
        : [],
  },
);

/** The worker may have left the scanner meanwhile, or be there again with another vehicle. */
const leaveScannerEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(updateLicensePlate.success),
    filter(
      ({payload: {vehicleUuid}}) =>
        navigationService.getCurrentRoute() === 'LicensePlateQrScannerScreen' &&
        selectIsUUIDTheSameAsSelected(state$.value, vehicleUuid),
    ),
    tap(() => navigationService.goBack()),
    ignoreElements(),
  );

export const licensePlateReplacementEpic = combineEpics(
  requestLicensePlateDetailsEpic,
  updateLicensePlateEpic,
  leaveScannerEpic,
);
