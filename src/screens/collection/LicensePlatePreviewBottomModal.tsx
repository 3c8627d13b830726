import {useDispatch, useSelector} from 'react-redux';

import {LicensePlateReplaceModal} from '../../components/licensePlate/LicensePlateReplaceModal';
import {resetScannedLicensePlate, updateLicensePlate} from '../../rdx/collection/licensePlateReplacement/actions';
import {
  getScannedLicensePlate,
  isLicensePlateUpdateRequesting,
  selectScannedVehicleLicensePlate,
} from '../../rdx/collection/licensePlateReplacement/selectors';
import {selectSelectedVehicleUuid} from '../../rdx/vehicle/selectors';
import {useOneRequestAtATime} from '../../utils/hooks/useOneRequestAtATime';
import {useUnmount} from '../../utils/hooks/useUnmount';

export function LicensePlatePreviewBottomModal() {
  const dispatch = useDispatch();
  const scannedPlate = useSelector(getScannedLicensePlate);
  const replace = useOneRequestAtATime(isLicensePlateUpdateRequesting, state => {
    const licensePlate = getScannedLicensePlate(state);
    const vehicleUuid = selectSelectedVehicleUuid(state);
    if (licensePlate && vehicleUuid) dispatch(updateLicensePlate.request({vehicleUuid, licensePlate}));
  });
  const reset = () => void dispatch(resetScannedLicensePlate());
  useUnmount(reset);
  return (
    <LicensePlateReplaceModal
      isVisible={Boolean(scannedPlate)}
      vehicleUuid={useSelector(selectSelectedVehicleUuid) ?? ''}
      licensePlate={useSelector(selectScannedVehicleLicensePlate)}
      nextLicensePlate={scannedPlate}
      onConfirmPress={replace}
      onCancelPress={reset}
    />
  );
}
