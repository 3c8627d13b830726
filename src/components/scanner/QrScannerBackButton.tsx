import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {BackToScannerPicture} from './BackToScannerPicture';
import {QrScannerContext} from './QrScannerContext';
import {isInputQrMode, QrScannerMode} from './QrScannerMode';

/** Leads from typing back to the camera. */
export function QrScannerBackButton() {
  const {qrScannerMode, setQrScannerMode} = useContext(QrScannerContext);
  if (!isInputQrMode(qrScannerMode)) return null;
  return (
    <TouchableArea style={styles.button} onPress={() => setQrScannerMode(QrScannerMode.SCANNER)}>
      <View style={styles.picture}>
        <BackToScannerPicture />
      </View>
      <Text type="BodySAccent" color={Colors.white700} intlId={$tk.views.VehicleScannerScreen.returnToScannerButton} />
    </TouchableArea>
  );
}

const MARGIN = 48;

const styles = StyleSheet.create({
  // The area around the text takes touches as well, and the text keeps its place.
  button: {
    position: 'absolute',
    top: '26%',
    marginTop: -MARGIN,
    alignSelf: 'center',
    paddingVertical: MARGIN,
    paddingHorizontal: 24,
  },
  picture: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
