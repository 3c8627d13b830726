import {useEffect} from 'react';
import {useIntl} from 'react-intl';

import {useLatest} from '../../utils/hooks/useLatest';
import {useToast} from './useToast';

interface MultiScanNotificationConsumerProps {
  /** The public code of a vehicle that was scanned again. */
  alreadyScannedIdentifier?: string | null;
  /** Clears the identifier, so that the next repeated scan is told anew. */
  onClose: () => void;
}

/** Tells in a toast that a vehicle is already in the list of scanned ones. */
export function MultiScanNotificationConsumer({alreadyScannedIdentifier, onClose}: MultiScanNotificationConsumerProps) {
  const latest = useLatest({...useToast(), ...useIntl(), onClose});
  useEffect(() => {
    if (!alreadyScannedIdentifier) return;
    const {showToast, formatMessage, onClose} = latest.current;
    onClose();
    showToast({
      message: formatMessage(
        {id: $tk.views.QrScannerMultiScanOverlay.alreadyScannedVehicle},
        {vehicle: alreadyScannedIdentifier},
      ),
      topOffset: 200,
      onPress: () => latest.current.onClose(),
    });
  }, [alreadyScannedIdentifier, latest]);
  return null;
}
