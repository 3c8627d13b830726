import {type ComponentProps, useCallback, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {permissions} from '../../platform/permissions';
import {PermissionStatus} from '../../platform/permissions.types';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useUnmount} from '../../utils/hooks/useUnmount';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';
import {randomUuid} from '../../utils/randomUuid';
import {usePortal} from '../dialogs/PortalContext';
import {useModalLayer} from '../layers/useModalLayer';
import {PhotoCamera} from './PhotoCamera';

interface LaunchCameraOptions {
  getFileName?: () => string;
}

interface LaunchCameraResult {
  /** Contains one photo, or none if the worker closed the camera or if it was already open. */
  assets: PhotoAsset[];
}

function CameraLayer(props: ComponentProps<typeof PhotoCamera>) {
  const layer = useModalLayer(true, props.onBackPress);
  return (
    <View ref={layer} style={styles.layer}>
      <PhotoCamera {...props} />
    </View>
  );
}

const createFileName = () => `${randomUuid()}.jpg`;

/** Returns a function that opens the camera on top of the current screen and resolves with the photo. */
export function useLaunchCamera({getFileName = createFileName}: LaunchCameraOptions = {}) {
  const portal = usePortal();
  const latestGetFileName = useLatestRef(getFileName);
  const cancelLaunch = useRef<() => void>(undefined);

  const launchCamera = useCallback(async (): Promise<LaunchCameraResult> => {
    // The worker may press the button again before the camera covers it.
    if (cancelLaunch.current) return {assets: []};
    let closeCamera = () => {};
    const result = new Promise<LaunchCameraResult>((resolve, reject) => {
      const cancel = () => resolve({assets: []});
      cancelLaunch.current = cancel;

      const openCamera = async () => {
        const status = await permissions.requestCameraPermission();
        if (status !== PermissionStatus.GRANTED) throw new Error('Permission denied');
        // Don't open the camera if the caller unmounted while the worker was asked for permission.
        if (cancelLaunch.current !== cancel) return;
        const layer = (
          <CameraLayer
            key={`camera-${randomUuid()}`}
            onBackPress={cancel}
            onTakePicture={uri => resolve({assets: [{uri, fileName: latestGetFileName.current()}]})}
            onTakePictureError={reject}
          />
        );
        closeCamera = () => portal.remove(layer);
        portal.set(layer);
      };
      openCamera().catch(reject);
    });
    return result.finally(() => {
      cancelLaunch.current = undefined;
      closeCamera();
    });
  }, [portal, latestGetFileName]);

  useUnmount(() => cancelLaunch.current?.());
  return {launchCamera};
}

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, zIndex: 100, elevation: 100}});
