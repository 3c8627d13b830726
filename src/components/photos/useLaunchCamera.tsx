import {type ComponentProps, type ReactElement, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {permissions} from '../../platform/permissions';
import {PermissionStatus} from '../../platform/permissions.types';
import {useUnmount} from '../../utils/hooks/useUnmount';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';
import {randomUuid} from '../../utils/randomUuid';
import {useRenderInPortal} from '../dialogs/useRenderInPortal';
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
  // The camera also disappears if the component that launched it unmounts.
  useUnmount(props.onBackPress);
  return (
    <View ref={layer} style={styles.layer}>
      <PhotoCamera {...props} />
    </View>
  );
}

const createFileName = () => `${randomUuid()}.jpg`;

/** Returns a function that opens the camera on top of the current screen and resolves with the photo. */
export function useLaunchCamera({getFileName = createFileName}: LaunchCameraOptions = {}) {
  const [camera, setCamera] = useState<ReactElement | null>(null);
  useRenderInPortal(camera);
  const isLaunched = useRef(false);
  const isUnmounted = useRef(false);
  useUnmount(() => {
    isUnmounted.current = true;
  });

  const launchCamera = async (): Promise<LaunchCameraResult> => {
    // The worker may press the button again before the camera covers it.
    if (isLaunched.current) return {assets: []};
    isLaunched.current = true;
    try {
      const status = await permissions.requestCameraPermission();
      if (status !== PermissionStatus.GRANTED) throw new Error('Permission denied');
      // The worker may have left the screen in the meantime.
      if (isUnmounted.current) return {assets: []};
      const uri = await new Promise<string | undefined>((resolve, reject) => {
        setCamera(
          <CameraLayer
            key={`camera-${randomUuid()}`}
            onBackPress={() => resolve(undefined)}
            onTakePicture={resolve}
            onTakePictureError={reject}
          />,
        );
      });
      return {assets: uri === undefined ? [] : [{uri, fileName: getFileName()}]};
    } finally {
      isLaunched.current = false;
      setCamera(null);
    }
  };
  return {launchCamera};
}

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, zIndex: 100, elevation: 100}});
