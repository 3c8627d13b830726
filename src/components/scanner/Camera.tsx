import {useEffect, useState} from 'react';
import {AppState} from 'react-native';

import {CameraView} from '../../platform/camera/CameraView';
import type {CameraViewProps} from '../../platform/camera/CameraView.types';
import {openAppSettings} from '../../platform/openAppSettings';
import {permissions} from '../../platform/permissions';
import {PermissionStatus} from '../../platform/permissions.types';
import {crashReporter} from '../../utils/crashReporter';
import {useMount} from '../../utils/hooks/useMount';
import {NoCameraPlaceholder} from './NoCameraPlaceholder';

interface CameraProps extends Omit<CameraViewProps, 'onError'> {
  isActive: boolean;
}

/**
 * Use this for every camera view in the app. Requests the camera permission on mount. If the worker denies it, shows a
 * message until they allow the camera in the phone's settings.
 */
export function Camera({isActive, ...rest}: CameraProps) {
  /** Undefined until the worker has responded to the permission request. */
  const [status, setStatus] = useState<string>();
  const isDenied = status !== undefined && status !== PermissionStatus.GRANTED;
  const requestPermission = () => {
    permissions.requestCameraPermission().then(setStatus).catch(crashReporter.captureException);
  };
  useMount(requestPermission);
  useEffect(() => {
    if (!isDenied) return undefined;
    // Check the permission again when the worker returns from the settings. Don't request it here, because Android
    // pauses the app for each request, so this would never end. Don't use the app state in the store, because it isn't
    // updated until the server has responded to the start of the app.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') permissions.checkCameraPermission().then(setStatus).catch(crashReporter.captureException);
    });
    return () => subscription.remove();
  }, [isDenied]);

  const openSettings = () => {
    if (!openAppSettings()) requestPermission();
  };
  if (!isActive || status === undefined) return null;
  return isDenied ? (
    <NoCameraPlaceholder onOpenSettings={openSettings} />
  ) : (
    <CameraView {...rest} onError={crashReporter.captureException} />
  );
}
