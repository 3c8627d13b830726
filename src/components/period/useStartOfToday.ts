import {startOfToday} from 'date-fns/startOfToday';
import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../rdx/appState/selectors';

const DAY_CHECK_INTERVAL_MS = 60_000;

/** When the current day began. Whoever draws "Today" is drawn anew with the next day. */
export function useStartOfToday(): number {
  const [today, setToday] = useState(() => startOfToday().getTime());
  // Timers stand still while a phone sleeps.
  const isActive = useSelector(isCurrentAppStateActive);
  useEffect(() => {
    const updateToday = () => setToday(startOfToday().getTime());
    updateToday();
    const timer = setInterval(updateToday, DAY_CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isActive]);
  return today;
}
