import {combineEpics} from 'redux-observable';
import {filter, ignoreElements, mergeMap, tap} from 'rxjs';

import {navigationService} from '../../../app/navigation/navigationService';
import {showFailureAction} from '../../failures/actions';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import type {RootState} from '../../rootState';
import {createSelectedVehicleReloadActions} from '../../vehicle/details/createSelectedVehicleReloadActions';
import {selectIsUUIDTheSameAsSelected, selectSelectedVehicleUuid} from '../../vehicle/selectors';
import {requestLicensePlate, updateLicensePlate, updateLicensePlateDismissError} from './actions';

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
  async ({vehicleUuid, licensePlate}, {serverApi}) => {
    await serverApi.rentalOrderCharger.vehicleReplaceLicencePlate({
      licence_plate: licensePlate,
      vehicle_uuid: vehicleUuid,
    });
    return {vehicleUuid};
  },
  {
    toFailure: (error, {vehicleUuid}) => ({vehicleUuid, error}),
    andThen: ({vehicleUuid}, state) => createSelectedVehicleReloadActions(vehicleUuid, state),
  },
);

/**
 * True if the license plate scanner is open for this vehicle. Checking the screen isn't enough, because the worker may
 * have reopened the scanner for a different vehicle.
 */
const isPlateScannerOpenForVehicle = (vehicleUuid: string, state: RootState) =>
  navigationService.getCurrentRoute() === 'LicensePlateQrScannerScreen' &&
  selectIsUUIDTheSameAsSelected(state, vehicleUuid);

const closePlateScannerEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(updateLicensePlate.success),
    filter(({payload: {vehicleUuid}}) => isPlateScannerOpenForVehicle(vehicleUuid, state$.value)),
    tap(() => navigationService.goBack()),
    ignoreElements(),
  );

const moveLicensePlateErrorToGlobalDialogEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(updateLicensePlate.failure),
    filter(({payload: {vehicleUuid}}) => !isPlateScannerOpenForVehicle(vehicleUuid, state$.value)),
    mergeMap(({payload: {vehicleUuid, error}}) => [
      updateLicensePlateDismissError(),
      showFailureAction({titleIntlId: $tk.screenTitles.licensePlateReplacement, names: [vehicleUuid], error}),
    ]),
  );

export const licensePlateReplacementEpic = combineEpics(
  requestLicensePlateDetailsEpic,
  updateLicensePlateEpic,
  closePlateScannerEpic,
  moveLicensePlateErrorToGlobalDialogEpic,
);
