import {useEffect, useState} from 'react';

import {hasBackCamera} from '../../platform/camera/hasBackCamera';
import {crashReporter} from '../../utils/crashReporter';

/** True until the device has denied it. */
export function useHasBackCamera(): boolean {
  const [hasCamera, setHasCamera] = useState(true);
  useEffect(() => {
    hasBackCamera().then(setHasCamera).catch(crashReporter.captureException);
  }, []);
  return hasCamera;
}
