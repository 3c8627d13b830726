import {useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {useToast} from '../../components/notices/useToast';
import {selectLastSpotMarkedAsFull} from '../../rdx/deploy/spots/selectors';
import {spotToastOptions} from './spotToastOptions';

/** Shows a toast whenever a spot has been marked as full, even if its card is already closed. */
export function SpotMarkedAsFullNotificationConsumer() {
  const {showToast} = useToast();
  const lastMarked = useSelector(selectLastSpotMarkedAsFull);
  const lastShown = useRef(lastMarked);
  useEffect(() => {
    if (lastMarked === lastShown.current) return;
    lastShown.current = lastMarked;
    showToast({...spotToastOptions, messageIntlId: $tk.views.SpotDetails.spotMarkedAsFullMessage});
  }, [lastMarked, showToast]);
  return null;
}
