import {type ReactNode, useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {QrScannerContext} from './QrScannerContext';
import {isInputQrMode, QrScannerMode} from './QrScannerMode';
import {TextInputScooterId} from './TextInputScooterId';

interface ButtonInputScooterIdProps {
  rightSide?: ReactNode;
  testID?: string;
}

/** Button that turns into a text field when pressed, so that the worker can type a code. */
export function ButtonInputScooterId({rightSide, testID}: ButtonInputScooterIdProps) {
  const {qrScannerMode, setQrScannerMode, isUUIDKeyboard, onQrCodeTyped} = useContext(QrScannerContext);
  const {enterUUIDHint, enterFrameVINHint} = $tk.views.ScooterScanner;
  const hintIntlId = isUUIDKeyboard ? enterUUIDHint : enterFrameVINHint;
  return (
    <View style={styles.row}>
      {isInputQrMode(qrScannerMode) ? (
        <View style={[styles.entry, styles.field]}>
          <TextInputScooterId
            hintIntlId={hintIntlId}
            isUUIDKeyboard={isUUIDKeyboard}
            onScooterIdInserted={onQrCodeTyped}
            onSubmitEditing={onQrCodeTyped}
            testID={testID}
          />
        </View>
      ) : (
        <TouchableArea
          style={[styles.entry, styles.button]}
          onPress={() => setQrScannerMode(QrScannerMode.INPUT_QR_CODE)}
          testID={testID}
        >
          <Text type="BodyMAccent" color={Colors.white} intlId={hintIntlId} />
        </TouchableArea>
      )}
      {rightSide}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flex: 1, marginBottom: 32, flexDirection: 'row'},
  entry: {flex: 1, height: 56, borderRadius: 28, justifyContent: 'center'},
  button: {alignItems: 'center', backgroundColor: Colors.white300},
  field: {backgroundColor: Colors.white},
});
