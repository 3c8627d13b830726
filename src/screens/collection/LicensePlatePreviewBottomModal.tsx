import {useDispatch, useSelector} from 'react-redux';

import {LicensePlateReplaceModal} from '../../components/licensePlate/LicensePlateReplaceModal';
import {resetScannedLicensePlate, updateLicensePlate} from '../../rdx/collection/licensePlateReplacement/actions';
import {
  getScannedLicensePlate,
  isLicensePlateUpdateRequesting,
  selectScannedVehicleLicensePlate,
} from '../../rdx/collection/licensePlateReplacement/selectors';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {useUnmount} from '../../utils/hooks/useUnmount';

export function LicensePlatePreviewBottomModal() {
  const dispatch = useDispatch();
  const scannedPlate = useSelector(getScannedLicensePlate);
  const currentPlate = useSelector(selectScannedVehicleLicensePlate);
  const vehicleUuid = useSelector(selectSelectedVehicleUuid);
  const isReplacing = useSelector(isLicensePlateUpdateRequesting);
  const replace = () => {
    if (!scannedPlate || !vehicleUuid || isReplacing) return;
    dispatch(updateLicensePlate.request({vehicleUuid, licensePlate: scannedPlate}));
  };
  const reset = () => void dispatch(resetScannedLicensePlate());
  useUnmount(reset);
  return (
    <LicensePlateReplaceModal
      isVisible={Boolean(scannedPlate)}
      vehicleUuid={vehicleUuid ?? ''}
      licensePlate={currentPlate}
      nextLicensePlate={scannedPlate}
      onConfirmPress={replace}
      onCancelPress={reset}
    />
  );
}
