import {useContext} from 'react';
import {StyleSheet} from 'react-native';

import {Colors, Text, type TextProps} from '../../uikit';
import {QrScannerContext} from './QrScannerContext';
import {isScannerMode} from './QrScannerMode';

/** Tells the worker what to scan. Hidden while the worker types a code. */
export function QrScannerInstructions({intlId, intlValues}: Pick<TextProps, 'intlId' | 'intlValues'>) {
  const {qrScannerMode} = useContext(QrScannerContext);
  if (!intlId || !isScannerMode(qrScannerMode)) return null;
  return (
    <Text type="BodyMRegular" color={Colors.white} style={styles.prompt} intlId={intlId} intlValues={intlValues} />
  );
}

const styles = StyleSheet.create({
  prompt: {position: 'absolute', top: '10%', left: 24, right: 24, textAlign: 'center'},
});
