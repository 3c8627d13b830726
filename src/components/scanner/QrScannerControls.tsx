import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonIconKeyboardType} from './ButtonIconKeyboardType';
import {ButtonInputScooterId} from './ButtonInputScooterId';
import {QrScannerContext} from './QrScannerContext';
import {QrScannerFlashLight} from './QrScannerFlashLight';

export function QrScannerControls() {
  const {isInputAllowed, isFrameVINAllowed, isUUIDKeyboard, toggleKeyboardMode} = useContext(QrScannerContext);
  const ids = $tid.components.QrScannerBase;
  if (!isInputAllowed) {
    return (
      <View style={styles.torchAlone}>
        <QrScannerFlashLight />
      </View>
    );
  }
  return (
    <View style={styles.controls}>
      <ButtonInputScooterId
        testID={ids.vehicleIdentifierInputButton}
        rightSide={
          <>
            {isFrameVINAllowed && (
              <View style={styles.keyboardType}>
                <ButtonIconKeyboardType
                  isUUIDKeyboard={isUUIDKeyboard}
                  onPress={toggleKeyboardMode}
                  testID={ids.swtichModeButton}
                />
              </View>
            )}
            <QrScannerFlashLight />
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  controls: {flex: 1},
  torchAlone: {flex: 1, flexDirection: 'row', justifyContent: 'center'},
  keyboardType: {marginLeft: 8},
});
