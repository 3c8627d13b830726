import {useEffect, useState} from 'react';

import {CameraView} from '../../platform/camera/CameraView';
import type {CameraViewProps} from '../../platform/camera/CameraView.types';
import {permissions} from '../../platform/permissions';
import {PermissionStatus} from '../../platform/permissions.types';
import {crashReporter} from '../../utils/crashReporter';

interface CameraProps extends Omit<CameraViewProps, 'onError'> {
  isActive: boolean;
}

/**
 * Use this for every camera view in the app. Requests the camera permission on mount, and renders nothing until it is
 * granted.
 */
export function Camera({isActive, ...rest}: CameraProps) {
  const [isPermitted, setIsPermitted] = useState(false);
  useEffect(() => {
    permissions
      .requestCameraPermission()
      .then(status => setIsPermitted(status === PermissionStatus.GRANTED))
      .catch(crashReporter.captureException);
  }, []);
  return isPermitted && isActive && <CameraView {...rest} onError={crashReporter.captureException} />;
}
