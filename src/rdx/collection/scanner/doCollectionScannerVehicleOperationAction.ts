import {navigationService} from '../../../app/navigation/navigationService';
import {VehicleHandleType} from '../../../gen/didodoVazaz/enums/VehicleHandleType';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../../gen/didodoVazaz/records/VehicleHandle';
import {Config} from '../../camera/QrScannerConfig';
import type {AppThunk} from '../../helpers/appThunk';
import {selectPositionDataValueBySensorData} from '../../position/selectors';
import type {RootState} from '../../rootState';
import {
  selectIsVehicleHasMissingSparePartsReport,
  selectReportedVehicle,
} from '../../service/vehicleAndReports/selectors';
import {
  getVehicleParkingPhotoAction,
  getVehicleRecentTrackAction,
  setSelectedVehicleAction,
} from '../../vehicle/actions';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {selectIsUUIDTheSameAsSelected, selectSelectedVehicleId} from '../../vehicle/selectors';
import {centerMapOnLocationAction} from '../actions';
import {collectVehicleAsyncAction, shouldScanBeforeCollectAction} from '../collectVehicle/actions';
import {
  scannedVehicleOperationDoneAction,
  scannedVehicleOperationFailureAction,
  scannedVehicleOperationStartAction,
  scannedVehicleSetUuidAction,
} from './actions';
import {
  getIsCollectionScannerOperationInProgress,
  selectIsCodeLookupInProgress,
  selectLookedUpVehicleHandle,
} from './selectors';

interface ScannerOperationOptions {
  vehicleHandle: VehicleHandle;
  /** True if the code was scanned with the camera. */
  byScanner?: boolean;
  /** True if the vehicle was found by its Bluetooth beacon. */
  byBluetooth?: boolean;
  /** True to collect the vehicle, false to select it. */
  shouldCollect: boolean;
}

/**
 * Returns the position on which to center the map. After a camera scan, that's the worker's position, because the
 * worker must be next to the vehicle. Otherwise, it's the vehicle's position, or the worker's if the vehicle's is
 * unknown.
 */
function getMapCenterAfterLookup(state: RootState, {lat, lng}: VehicleDetailsRecord, byScanner: boolean) {
  return !byScanner && lat && lng ? {lat, lng} : selectPositionDataValueBySensorData(state);
}

/**
 * True if the vehicle waits for spare parts. Collecting it would close the report on its missing parts, so the worker
 * has to confirm this. The "Collect" button on the vehicle's card asks them.
 */
const isWaitingForSpareParts = (state: RootState, {uuid}: VehicleDetailsRecord) =>
  selectReportedVehicle(state)?.uuid === uuid && selectIsVehicleHasMissingSparePartsReport(state);

/** Looks up a scanned, typed or nearby vehicle, then selects or collects it. */
export const doCollectionScannerVehicleOperationAction =
  ({
    vehicleHandle,
    shouldCollect,
    byScanner = false,
    byBluetooth = false,
  }: ScannerOperationOptions): AppThunk<Promise<void>> =>
  async (dispatch, getState, serverApi) => {
    // Another code can arrive before the scanner re-renders and is disabled. Handle only the first one. A code may
    // replace a lookup by Bluetooth, but not the other way round.
    const selectIsBusy = byBluetooth ? getIsCollectionScannerOperationInProgress : selectIsCodeLookupInProgress;
    if (selectIsBusy(getState())) return;
    // Copy the handle, so that this lookup can be distinguished from a later one of the same vehicle.
    const ownHandle = {...vehicleHandle};
    dispatch(scannedVehicleOperationStartAction({vehicleHandle: ownHandle, byScanner, byBluetooth}));
    const stateBeforeLookup = getState();
    /** True if the worker has left the scanner, or if another lookup has started since. */
    const isAbandoned = () => selectLookedUpVehicleHandle(getState()) !== ownHandle;

    const collect = ({uuid}: VehicleDetailsRecord) => {
      const {type, value} = vehicleHandle;
      const requestedUuid = type === VehicleHandleType.UUID && typeof value === 'string' ? value : undefined;
      if (requestedUuid !== undefined && !selectIsUUIDTheSameAsSelected(stateBeforeLookup, requestedUuid)) {
        throw new Error('vehicleAnotherUUID');
      }
      if (!uuid) throw new Error('emptyUUID');
      dispatch(collectVehicleAsyncAction.request(uuid));
    };

    const select = (details: VehicleDetailsRecord) => {
      const {vehicle_id: id} = details;
      dispatch(shouldScanBeforeCollectAction(false));
      dispatch(setSelectedVehicleAction(id));
      dispatch(getVehicleRecentTrackAction(id));
      dispatch(getVehicleParkingPhotoAction(id));
      dispatch(getVehicleDetailsAsyncAction.success({details, vehicleHandle}));
      const center = getMapCenterAfterLookup(getState(), details, byScanner);
      if (center) dispatch(centerMapOnLocationAction({lat: center.lat, lng: center.lng}));
    };

    try {
      const details = (await serverApi.rentalOrderCharger.vehicleGetDetailsByIdentifier({
        vehicle_handle: vehicleHandle,
        is_scanned: byScanner,
        is_scanned_by_bluetooth: byBluetooth,
      })) as VehicleDetailsRecord | null | undefined;
      if (isAbandoned()) return;
      if (!details?.vehicle_id) throw new Error('VEHICLE_NOT_FOUND');
      if (byBluetooth && selectSelectedVehicleId(getState()) !== details.vehicle_id) {
        // The worker has selected another vehicle in the meantime, so only store the details.
        dispatch(getVehicleDetailsAsyncAction.success({details, vehicleHandle}));
      } else {
        if (details.uuid) dispatch(scannedVehicleSetUuidAction(details.uuid));
        if (shouldCollect && !isWaitingForSpareParts(getState(), details)) collect(details);
        else select(details);
        if (navigationService.getCurrentRoute() === 'CollectionQrScannerScreen') navigationService.goBack();
      }
      await new Promise(resolve => setTimeout(resolve, Config.onBarCodeReadTimeout));
      if (!isAbandoned()) dispatch(scannedVehicleOperationDoneAction());
    } catch (error) {
      if (isAbandoned()) return;
      // Don't store the error if the worker has selected another vehicle in the meantime. It would keep that vehicle from
      // being identified.
      const isOutdated = byBluetooth && selectSelectedVehicleId(getState()) !== vehicleHandle.value;
      dispatch(isOutdated ? scannedVehicleOperationDoneAction() : scannedVehicleOperationFailureAction(error as Error));
    }
  };
