import {useEffect, useRef, useState} from 'react';

import {useUnmount} from '../../utils/hooks/useUnmount';

const SUCCESS_MARK_DURATION_MS = 1000;

/** Returns true for a second each time the flag changes to true. A flag that is true from the start doesn't count. */
export function useBooleanToggle(flag = false): boolean {
  const [isOn, setIsOn] = useState(false);
  const previous = useRef(flag);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (flag && !previous.current) {
      setIsOn(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setIsOn(false), SUCCESS_MARK_DURATION_MS);
    }
    previous.current = flag;
  }, [flag]);
  useUnmount(() => clearTimeout(timer.current));
  return isOn;
}
