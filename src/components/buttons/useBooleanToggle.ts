import {useState} from 'react';

import {useDebouncedCallback} from '../../utils/hooks/useDebouncedCallback';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';

const SUCCESS_MARK_DURATION_MS = 1000;

/** Returns true for a second each time the flag changes to true. A flag that is true from the start doesn't count. */
export function useBooleanToggle(flag = false): boolean {
  const [isOn, setIsOn] = useState(false);
  const turnOffLater = useDebouncedCallback(() => setIsOn(false), SUCCESS_MARK_DURATION_MS);
  useOnBecomingTrue(flag, () => {
    setIsOn(true);
    turnOffLater();
  });
  return isOn;
}
