import {useEffect, useState} from 'react';

import {hasBackCamera} from '../../platform/camera/hasBackCamera';
import {crashReporter} from '../../utils/crashReporter';

/** Returns true until the check shows that the device has no back camera. */
export function useHasBackCamera(): boolean {
  const [hasCamera, setHasCamera] = useState(true);
  useEffect(() => {
    hasBackCamera().then(setHasCamera).catch(crashReporter.captureException);
  }, []);
  return hasCamera;
}
