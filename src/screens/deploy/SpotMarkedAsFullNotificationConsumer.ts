import {useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {useToast} from '../../components/notices/useToast';
import {selectLastSpotMarkedAsFull} from '../../rdx/deploy/spots/selectors';
import {noticeOptions} from './noticeOptions';

/** Tells each success, also of a spot whose card was left before. */
export function SpotMarkedAsFullNotificationConsumer() {
  const {showToast} = useToast();
  const lastMarked = useSelector(selectLastSpotMarkedAsFull);
  const told = useRef(lastMarked);
  useEffect(() => {
    if (lastMarked === told.current) return;
    told.current = lastMarked;
    showToast({...noticeOptions, messageIntlId: $tk.views.SpotDetails.spotMarkedAsFullMessage});
  }, [lastMarked, showToast]);
  return null;
}
