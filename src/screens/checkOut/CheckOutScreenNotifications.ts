import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {useToast} from '../../components/notices/useToast';
import {
  selectCheckOutIsSucceeded,
  selectCheckOutResponse,
  selectCheckOutVehicleUuid,
} from '../../rdx/deploy/deploySession/selectors';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';

/** Shows a toast with the charge level of each checked-out vehicle and how long it stays unlocked. */
export function CheckOutScreenNotifications() {
  const {formatMessage} = useIntl();
  const {showToast} = useToast();
  const vehicleUuid = useSelector(selectCheckOutVehicleUuid);
  const response = useSelector(selectCheckOutResponse);
  const isCheckedOut = useSelector(selectCheckOutIsSucceeded);
  useOnBecomingTrue(isCheckedOut, () => {
    const values = {
      vehicleUuid,
      chargeLevel: response?.vehicle_charge,
      unlockTimeout: Math.ceil((response?.unlocked_for_sec ?? 0) / 60),
    };
    showToast({
      message: formatMessage({id: $tk.views.CheckOutScreen.successMessageWithChargeLevel}, values),
      topOffset: 128,
    });
  });
  return null;
}
