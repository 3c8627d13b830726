import {useEffect, useState} from 'react';

import {hasBackCamera} from '../../platform/camera/hasBackCamera';
import {crashReporter} from '../../utils/crashReporter';

/** Returns true if the device has a back camera, or if the check hasn't finished yet. */
export function useHasBackCamera(): boolean {
  const [hasCamera, setHasCamera] = useState(true);
  useEffect(() => {
    hasBackCamera().then(setHasCamera).catch(crashReporter.captureException);
  }, []);
  return hasCamera;
}
