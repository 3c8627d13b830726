import {useEffect} from 'react';
import {useIntl} from 'react-intl';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useToast} from './useToast';

interface MultiScanNotificationConsumerProps {
  /** Code of a vehicle that was scanned again. */
  alreadyScannedIdentifier?: string | null;
  /** Must reset `alreadyScannedIdentifier`, so that the next repeated scan shows a toast as well. */
  onClose: () => void;
}

export function MultiScanNotificationConsumer({alreadyScannedIdentifier, onClose}: MultiScanNotificationConsumerProps) {
  const {formatMessage} = useIntl();
  const {showToast} = useToast();
  const latestOnClose = useLatestRef(onClose);
  useEffect(() => {
    if (!alreadyScannedIdentifier) return;
    latestOnClose.current();
    showToast({
      message: formatMessage(
        {id: $tk.views.QrScannerMultiScanOverlay.alreadyScannedVehicle},
        {vehicle: alreadyScannedIdentifier},
      ),
      topOffset: 200,
      onPress: () => latestOnClose.current(),
    });
  }, [alreadyScannedIdentifier, formatMessage, showToast, latestOnClose]);
  return null;
}
