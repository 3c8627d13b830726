import {startOfToday} from 'date-fns/startOfToday';
import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../rdx/appState/selectors';

const PERIOD = 60_000;

/** When the current day began. Whoever draws "Today" is drawn anew with the next day. */
export function useToday(): number {
  const [today, setToday] = useState(() => startOfToday().getTime());
  // Timers stand still while a phone sleeps.
  const isActive = useSelector(isCurrentAppStateActive);
  useEffect(() => {
    const look = () => setToday(startOfToday().getTime());
    look();
    const timer = setInterval(look, PERIOD);
    return () => clearInterval(timer);
  }, [isActive]);
  return today;
}
