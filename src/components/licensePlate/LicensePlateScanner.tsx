import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {ScannableCodeType} from '../../platform/camera/CameraView.types';
import {SIZE_DEFAULT} from '../RoundIcon';
import {createCutout} from '../scanner/createCutout';
import {CONTROLS_MARGIN, QrScannerBase} from '../scanner/QrScannerBase';
import {LICENSE_PLATE_ILLUSTRATION_HEIGHT, LicensePlateIllustration} from './LicensePlateIllustration';

interface LicensePlateScannerProps {
  isScannerEnabled: boolean;
  onDataReceive: (text: string) => void;
}

const codeTypes: readonly ScannableCodeType[] = ['data-matrix', 'qr', 'code-128'];

/** Lets the worker scan the code on the label that comes with a license plate. */
export function LicensePlateScanner({isScannerEnabled, onDataReceive}: LicensePlateScannerProps) {
  const {width, height} = useWindowDimensions();
  // Distances from the bottom of the screen. The cutout is in the middle, so it's as far from the bottom as from the top.
  const cutoutBottom = createCutout(width, height).position.y;
  const flashlightTop = CONTROLS_MARGIN + SIZE_DEFAULT;
  // Center the illustration between the flashlight button and the cutout.
  const bottom = Math.floor((flashlightTop + cutoutBottom - LICENSE_PLATE_ILLUSTRATION_HEIGHT) / 2);
  return (
    <QrScannerBase
      scannerTextIntlId={$tk.views.LicensePlateQrScannerScreen.scanQrCode}
      barcodeTypes={codeTypes}
      isZoomAllowed={false}
      isInputAllowed={false}
      maskBackgroundColor="rgba(14,53,147,0.6)"
      isScannerEnabled={isScannerEnabled}
      onVehicleIdentifierDataReceived={({vehicleHandle}) => onDataReceive(vehicleHandle.value)}
    >
      <View style={[styles.illustration, {bottom}]}>
        <LicensePlateIllustration />
      </View>
    </QrScannerBase>
  );
}

const styles = StyleSheet.create({
  illustration: {position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
});
