import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {useDismissOnBackPress} from '../screen/useDismissOnBackPress';
import {BackToScannerIcon} from './BackToScannerIcon';
import {QrScannerContext} from './QrScannerContext';
import {isInputQrMode, QrScannerMode} from './QrScannerMode';

/** Button that switches from typing a code back to scanning. */
export function QrScannerBackButton() {
  const {qrScannerMode, setQrScannerMode} = useContext(QrScannerContext);
  const isTyping = isInputQrMode(qrScannerMode);
  const returnToScanner = () => setQrScannerMode(QrScannerMode.SCANNER);
  useDismissOnBackPress(isTyping && returnToScanner);
  if (!isTyping) return null;
  return (
    <TouchableArea style={styles.button} onPress={returnToScanner}>
      <View style={styles.picture}>
        <BackToScannerIcon />
      </View>
      <Text type="BodySAccent" color={Colors.white700} intlId={$tk.views.VehicleScannerScreen.returnToScannerButton} />
    </TouchableArea>
  );
}

const TOUCH_AREA_PADDING = 48;

const styles = StyleSheet.create({
  // The padding makes the area around the text pressable. The negative margin keeps the text in the same place.
  button: {
    position: 'absolute',
    top: '26%',
    marginTop: -TOUCH_AREA_PADDING,
    alignSelf: 'center',
    paddingVertical: TOUCH_AREA_PADDING,
    paddingHorizontal: 24,
  },
  picture: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
