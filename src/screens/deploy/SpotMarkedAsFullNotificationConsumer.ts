import {useEffect} from 'react';

import {useToast} from '../../components/notices/useToast';
import {useLatest} from '../../utils/hooks/useLatest';
import {noticeOptions} from './noticeOptions';

interface SpotMarkedAsFullNotificationConsumerProps {
  isShown: boolean;
  /** The notice was pressed or has gone by itself. */
  onClose: () => void;
}

export function SpotMarkedAsFullNotificationConsumer({isShown, onClose}: SpotMarkedAsFullNotificationConsumerProps) {
  const {showToast} = useToast();
  const latestOnClose = useLatest(onClose);
  useEffect(() => {
    if (!isShown) return;
    const close = () => latestOnClose.current();
    showToast({
      ...noticeOptions,
      messageIntlId: $tk.views.SpotDetails.spotMarkedAsFullMessage,
      onPress: close,
      onHide: close,
    });
  }, [isShown, latestOnClose, showToast]);
  return null;
}
