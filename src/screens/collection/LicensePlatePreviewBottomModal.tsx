import {useDispatch, useSelector, useStore} from 'react-redux';

import {LicensePlateReplaceModal} from '../../components/licensePlate/LicensePlateReplaceModal';
import {resetScannedLicensePlate, updateLicensePlate} from '../../rdx/collection/licensePlateReplacement/actions';
import {
  getScannedLicensePlate,
  isLicensePlateUpdateRequesting,
  selectScannedVehicleLicensePlate,
} from '../../rdx/collection/licensePlateReplacement/selectors';
import type {RootState} from '../../rdx/rootState';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {useUnmount} from '../../utils/hooks/useUnmount';

export function LicensePlatePreviewBottomModal() {
  const dispatch = useDispatch();
  const scannedPlate = useSelector(getScannedLicensePlate);
  const store = useStore<RootState>();
  const reset = () => void dispatch(resetScannedLicensePlate());
  useUnmount(reset);
  return (
    <LicensePlateReplaceModal
      isVisible={Boolean(scannedPlate)}
      vehicleUuid={useSelector(selectSelectedVehicleUuid) ?? ''}
      licensePlate={useSelector(selectScannedVehicleLicensePlate)}
      nextLicensePlate={scannedPlate}
      onConfirmPress={() => {
        // Read the latest state from the store. A second press can come before the next render, and it must not send
        // the request again.
        const state = store.getState();
        const licensePlate = getScannedLicensePlate(state);
        const vehicleUuid = selectSelectedVehicleUuid(state);
        if (licensePlate && vehicleUuid && !isLicensePlateUpdateRequesting(state))
          dispatch(updateLicensePlate.request({vehicleUuid, licensePlate}));
      }}
      onCancelPress={reset}
    />
  );
}
