import {CameraView} from 'expo-camera';
import {StyleSheet} from 'react-native';

import type {TorchLightProps} from './TorchLight.types';

/** The torch only works while a camera is running, so this renders an invisible camera view. */
export const TorchLight = ({onReady, onError}: TorchLightProps) => (
  <CameraView
    style={styles.hidden}
    facing="back"
    enableTorch
    onCameraReady={onReady}
    onMountError={({message}) => onError(new Error(message))}
  />
);

const styles = StyleSheet.create({hidden: {position: 'absolute', width: 1, height: 1, opacity: 0}});
