import {useIsFocused} from '@react-navigation/native';
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import type {CameraControls} from '../../platform/camera/CameraView.types';
import {isCurrentAppStateActive} from '../../rdx/appState/selectors';
import {Colors, useIntlMessage} from '../../uikit';
import {crashReporter} from '../../utils/crashReporter';
import {TouchableArea} from '../buttons/TouchableArea';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {Camera} from '../scanner/Camera';
import {NoCameraPlaceholder} from '../scanner/NoCameraPlaceholder';
import {useHasBackCamera} from '../scanner/useHasBackCamera';
import {Accent} from '../screen/Accent';
import {AppBarTransparent} from '../screen/AppBarTransparent';
import {StatusBar} from '../screen/StatusBar';
import {ButtonFlash} from './ButtonFlash';

interface PhotoCameraProps {
  onBackPress: () => void;
  headerRight?: ReactNode;
  onTakePicture: (path: string) => void;
  onTakePictureError: (error: unknown) => void;
}

export function PhotoCamera({onBackPress, headerRight, onTakePicture, onTakePictureError}: PhotoCameraProps) {
  const shutterLabel = useIntlMessage($tk.iconButtons.takePhoto);
  const insets = useSafeAreaInsets();
  const hasBackCamera = useHasBackCamera();
  const isAppActive = useSelector(isCurrentAppStateActive);
  // The camera pauses while another screen covers it. If `useLaunchCamera` opened the camera, it's on top of all
  // screens, so this is always true.
  const isFocused = useIsFocused();
  const [camera, setCamera] = useState<CameraControls | null>(null);
  const [isFlashOn, setIsFlashOn] = useState(false);
  const [isCapturing, setIsCapturing] = useState(false);

  const takePicture = async () => {
    if (!camera) return;
    setIsCapturing(true);
    try {
      onTakePicture(await camera.takePhoto());
    } catch (error) {
      crashReporter.captureException(error);
      onTakePictureError(error);
    } finally {
      setIsCapturing(false);
    }
  };

  return (
    <View collapsable={false} style={styles.screen}>
      <StatusBar themeBehaviour="always-light" />
      {hasBackCamera ? (
        <Camera ref={setCamera} isActive={isAppActive && isFocused} isFlashOn={isFlashOn} />
      ) : (
        <NoCameraPlaceholder />
      )}
      <View style={[styles.top, {paddingTop: insets.top}]}>
        <AppBarTransparent accent={Accent.LIGHT} actionButtonIcon="arrow-left" onActionButtonPress={onBackPress}>
          {headerRight}
        </AppBarTransparent>
      </View>
      <View style={[styles.bottom, {paddingBottom: insets.bottom + 8}]}>
        <View style={styles.cell} />
        <View style={styles.cell}>
          <TouchableArea
            isEnabled={camera !== null && !isCapturing}
            accessibilityLabel={shutterLabel}
            onPress={takePicture}
            style={styles.ring}
            testID={$tid.components.Camera.shutterButton}
          >
            <View style={styles.disc} />
          </TouchableArea>
        </View>
        <View style={styles.cell}>
          <ButtonFlash isEnabled={isFlashOn} onPress={() => setIsFlashOn(!isFlashOn)} />
        </View>
      </View>
      {isCapturing && <LoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'space-between', backgroundColor: Colors.black},
  top: {minHeight: 76, backgroundColor: Colors.transparent800},
  bottom: {flexDirection: 'row', padding: 24, backgroundColor: Colors.transparent800},
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  ring: {
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {width: 60, height: 60, borderRadius: 30, backgroundColor: Colors.white},
});
