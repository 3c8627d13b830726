import {startOfToday} from 'date-fns/startOfToday';
import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../rdx/appState/selectors';

const DAY_CHECK_INTERVAL_MS = 60_000;

/**
 * Returns the time at which the current day started. Re-renders the component when the next day starts, so that labels
 * such as "Today" stay correct.
 */
export function useStartOfToday(): number {
  const [today, setToday] = useState(() => startOfToday().getTime());
  // Update when the app becomes active again, because timers stop while the phone sleeps.
  const isActive = useSelector(isCurrentAppStateActive);
  useEffect(() => {
    const updateToday = () => setToday(startOfToday().getTime());
    updateToday();
    const timer = setInterval(updateToday, DAY_CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isActive]);
  return today;
}
