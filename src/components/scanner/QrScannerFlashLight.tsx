import {useContext} from 'react';
import {StyleSheet} from 'react-native';

import {ButtonTorch} from './ButtonTorch';
import {QrScannerContext} from './QrScannerContext';

export function QrScannerFlashLight() {
  const {isFlashLightOn, toggleFlashLight} = useContext(QrScannerContext);
  return <ButtonTorch isEnabled={isFlashLightOn} onPress={toggleFlashLight} style={styles.button} />;
}

const styles = StyleSheet.create({button: {marginLeft: 8}});
