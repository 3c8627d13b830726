import {useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {useToast} from '../../components/notices/useToast';
import {selectLastSpotMarkedAsFull} from '../../rdx/deploy/spots/selectors';
import {spotToastOptions} from './spotToastOptions';

/** Tells each success, also of a spot whose card was left before. */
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
