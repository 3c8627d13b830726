import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {useToast} from '../../components/notices/useToast';
import {isCollectActionNotFoundCode} from '../../rdx/api/ErrorResponse';
import {
  selectCheckInLastScannedIdentifier,
  selectCheckInScanIsSucceeded,
  selectCheckInScanResult,
  selectCheckInVehicleIsAlreadyScanned,
} from '../../rdx/checkIn/selectors';
import {useOnceTrue} from '../../utils/hooks/useOnceTrue';

const texts = $tk.views.CheckInScreen;

/** Tells what has become of each scanned vehicle. */
export function CheckInScreenNotifications() {
  const {formatMessage} = useIntl();
  const {showToast} = useToast();
  const vehicle = useSelector(selectCheckInLastScannedIdentifier);
  const result = useSelector(selectCheckInScanResult);
  const show = (id: string) => showToast({message: formatMessage({id}, {vehicle}), topOffset: 128});

  useOnceTrue(useSelector(selectCheckInScanIsSucceeded), () => {
    const {vehicle_has_critical_error: hasCriticalError, check_in_error_code: code} = result ?? {};
    if (isCollectActionNotFoundCode(code)) show(texts.alreadyScannedMessage);
    else if (hasCriticalError) show(texts.successMessageWithIssues);
    else if (!code) show(texts.successMessage);
  });
  useOnceTrue(useSelector(selectCheckInVehicleIsAlreadyScanned), () => show(texts.alreadyScannedMessage));
  return null;
}
