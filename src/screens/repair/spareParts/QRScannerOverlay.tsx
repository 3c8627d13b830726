import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {useModalLayer} from '../../../components/layers/useModalLayer';
import {QrScanner} from '../../../components/scanner/QrScanner';
import {QrScannerFlashLight} from '../../../components/scanner/QrScannerFlashLight';
import {QrScannerProvider, type QrScannerProviderProps} from '../../../components/scanner/QrScannerProvider';
import {Accent} from '../../../components/screen/Accent';
import {AppBarTransparent} from '../../../components/screen/AppBarTransparent';
import {Colors, Text} from '../../../uikit';

export interface CodeScanOptions extends Pick<QrScannerProviderProps, 'barcodeTypes' | 'ignoredCode'> {
  scannerTextIntlId?: string;
}

interface QRScannerOverlayProps extends CodeScanOptions {
  onQrCodeScanned: (text: string) => void;
  onGoBackPress: () => void;
}

/**
 * Full-screen scanner for one spare part. Returns the scanned text unchanged, because the text must match a spare part
 * ID exactly.
 */
export function QRScannerOverlay({
  scannerTextIntlId,
  onQrCodeScanned,
  onGoBackPress,
  ...providerProps
}: QRScannerOverlayProps) {
  const layer = useModalLayer(true, onGoBackPress);
  return (
    <View ref={layer} style={styles.layer}>
      <QrScannerProvider
        {...providerProps}
        isMaybeURL={false}
        onIdentifierDataReceived={({vehicleHandle}) => onQrCodeScanned(vehicleHandle.value)}
      >
        <QrScanner />
        <SafeAreaView style={styles.controls}>
          <AppBarTransparent accent={Accent.LIGHT} actionButtonIcon="arrow-left" onActionButtonPress={onGoBackPress} />
          {scannerTextIntlId && (
            <Text type="BodyLRegular" color={Colors.white} intlId={scannerTextIntlId} style={styles.prompt} />
          )}
          <View style={styles.torch}>
            <QrScannerFlashLight />
          </View>
        </SafeAreaView>
      </QrScannerProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 100, elevation: 100, backgroundColor: Colors.black},
  controls: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  prompt: {marginTop: 4, marginHorizontal: 24, textAlign: 'center'},
  torch: {position: 'absolute', bottom: 36, left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none'},
});
