import {useDispatch, useSelector} from 'react-redux';

import {LicensePlateScannerLayout} from '../../components/licensePlate/LicensePlateScannerLayout';
import {
  requestLicensePlate,
  scanLicensePlateDismissError,
  updateLicensePlateDismissError,
} from '../../rdx/collection/licensePlateReplacement/actions';
import {
  getLicensePlateReplacementError,
  getScannedLicensePlate,
  isLicensePlateDataRequesting,
  isLicensePlateUpdateRequesting,
  selectLicensePlateScannerError,
} from '../../rdx/collection/licensePlateReplacement/selectors';
import {LicensePlatePreviewBottomModal} from './LicensePlatePreviewBottomModal';

/** Replaces the license plate of the selected vehicle. Repairs use `ReplaceLicensePlateScannerScreen` instead. */
export function LicensePlateQrScannerScreen() {
  const dispatch = useDispatch();
  const isParsing = useSelector(isLicensePlateDataRequesting);
  const isUpdating = useSelector(isLicensePlateUpdateRequesting);
  const scannedPlate = useSelector(getScannedLicensePlate);
  const parseError = useSelector(selectLicensePlateScannerError);
  const updateError = useSelector(getLicensePlateReplacementError);
  return (
    <LicensePlateScannerLayout
      isBusy={isParsing || isUpdating}
      isAwaitingConfirmation={Boolean(scannedPlate)}
      onDataReceive={licensePlate => dispatch(requestLicensePlate.request({licensePlate}))}
      parseError={{error: parseError, onDismiss: () => dispatch(scanLicensePlateDismissError())}}
      replaceError={{error: updateError, onDismiss: () => dispatch(updateLicensePlateDismissError())}}
      testID={$tid.screens.LicensePlateQrScannerScreen.view}
    >
      <LicensePlatePreviewBottomModal />
    </LicensePlateScannerLayout>
  );
}
