import {useContext} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {ButtonIconKeyboardType} from './ButtonIconKeyboardType';
import {ButtonInputScooterId} from './ButtonInputScooterId';
import {QrScannerContext} from './QrScannerContext';
import {QrScannerFlashLight} from './QrScannerFlashLight';
import {isInputQrMode} from './QrScannerMode';

const SIDE_MARGIN = 56;
const BUTTON_WIDTH = 64;
const FIELD_PADDING = 24;
const SHORT_CODE_TEXT_WIDTH = 64;
const FRAME_NUMBER_TEXT_WIDTH = 176;

export function QrScannerControls() {
  const {isInputAllowed, isFrameVINAllowed, isUUIDKeyboard, toggleKeyboardMode, qrScannerMode} =
    useContext(QrScannerContext);
  const {width} = useWindowDimensions();
  const buttonsWidth = (isFrameVINAllowed ? 2 : 1) * BUTTON_WIDTH;
  const textWidth = isUUIDKeyboard ? SHORT_CODE_TEXT_WIDTH : FRAME_NUMBER_TEXT_WIDTH;
  const availableWidth = width - 2 * (SIDE_MARGIN + FIELD_PADDING) - buttonsWidth;
  const isTextCut = isInputQrMode(qrScannerMode) && availableWidth < textWidth;
  const ids = $tid.components.QrScannerBase;
  if (!isInputAllowed) {
    return (
      <View style={styles.torchAlone}>
        <QrScannerFlashLight />
      </View>
    );
  }
  return (
    <View style={[styles.controls, isTextCut && styles.wide]}>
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
            {/* If the text needs the space, hide this button. The flashlight is off anyway while the worker types. */}
            {!isTextCut && <QrScannerFlashLight />}
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  controls: {flex: 1, paddingHorizontal: SIDE_MARGIN, pointerEvents: 'box-none'},
  wide: {paddingHorizontal: 12},
  torchAlone: {flex: 1, flexDirection: 'row', justifyContent: 'center'},
  keyboardType: {marginLeft: 8},
});
