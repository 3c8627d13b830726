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
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';

const intlIds = $tk.views.CheckInScreen;

/** Shows a toast after each successful check-in, and when a vehicle has already been checked in. */
export function CheckInScreenNotifications() {
  const {formatMessage} = useIntl();
  const {showToast} = useToast();
  const vehicle = useSelector(selectCheckInLastScannedIdentifier);
  const result = useSelector(selectCheckInScanResult);
  const isCheckedIn = useSelector(selectCheckInScanIsSucceeded);
  const isAlreadyScanned = useSelector(selectCheckInVehicleIsAlreadyScanned);
  const show = (id: string) => showToast({message: formatMessage({id}, {vehicle}), topOffset: 128});

  useOnBecomingTrue(isCheckedIn, () => {
    const {vehicle_has_critical_error: hasCriticalError, check_in_error_code: code} = result ?? {};
    if (isCollectActionNotFoundCode(code)) show(intlIds.alreadyScannedMessage);
    else if (hasCriticalError) show(intlIds.successMessageWithIssues);
    else if (!code) show(intlIds.successMessage);
  });
  useOnBecomingTrue(isAlreadyScanned, () => show(intlIds.alreadyScannedMessage));
  return null;
}
