import {useIsFocused} from '@react-navigation/native';
import {useContext, useEffect, useMemo, useRef} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSelector} from 'react-redux';

import {navigationService} from '../../app/navigation/navigationService';
import type {ScannedCode} from '../../platform/camera/CameraView.types';
import {isCurrentAppStateActive} from '../../rdx/appState/selectors';
import {Config} from '../../rdx/camera/QrScannerConfig';
import {Colors} from '../../uikit';
import {useTimeoutFn} from '../../utils/hooks/useTimeoutFn';
import {BarCodeReader} from './BarCodeReader';
import {createCutout, isBoundsInsideCutout} from './createCutout';
import {QrScannerContext} from './QrScannerContext';
import {QrScannerMask} from './QrScannerMask';
import {useCodesInView} from './useCodesInView';

interface QrScannerProps {
  maskBackgroundColor?: string;
}

/**
 * Camera view that scans codes. Ignores codes that aren't completely inside the cutout. After reading a code, ignores
 * the same code for a few seconds.
 */
export function QrScanner({maskBackgroundColor}: QrScannerProps) {
  const {isScannerAvailable, isCameraNeeded, isFlashLightOn, zoom, setZoom, barcodeTypes, onQrCodeScanned} =
    useContext(QrScannerContext);
  const {width, height} = useWindowDimensions();
  const cutout = useMemo(() => createCutout(width, height), [width, height]);
  const isAppActive = useSelector(isCurrentAppStateActive);
  const isFocused = useIsFocused();
  const isRunning = isCameraNeeded && isAppActive && isFocused;
  const checkWasInView = useCodesInView(isScannerAvailable && isRunning);

  const lastText = useRef<string>(undefined);
  const [, cancelLastTextReset, scheduleLastTextReset] = useTimeoutFn(() => {
    lastText.current = undefined;
  }, Config.onBarCodeReadTimeout);
  useEffect(() => {
    // Stop the timer while scanning is paused or another screen covers the scanner. The last code is probably still in
    // front of the camera, and would be read again as soon as scanning resumes.
    if (isScannerAvailable && isRunning) scheduleLastTextReset();
    else cancelLastTextReset();
  }, [isScannerAvailable, isRunning, scheduleLastTextReset, cancelLastTextReset]);

  const onBarCodeRead = ({data, boundingBox}: ScannedCode) => {
    if (!isScannerAvailable || !isBoundsInsideCutout(boundingBox, cutout)) return;
    const wasInView = checkWasInView(data);
    // The camera keeps running behind the menu.
    if (data === lastText.current || navigationService.isMenuOpen()) return;
    lastText.current = data;
    scheduleLastTextReset();
    onQrCodeScanned(data, wasInView);
  };

  return (
    <View style={styles.scanner}>
      <BarCodeReader
        onBarCodeRead={onBarCodeRead}
        enabled={isRunning}
        isFlashLightOn={isRunning && isFlashLightOn}
        zoom={zoom}
        onZoomChange={setZoom}
        codeTypes={barcodeTypes}
      />
      {isScannerAvailable ? (
        <QrScannerMask cutout={cutout} maskBackgroundColor={maskBackgroundColor} />
      ) : (
        <View style={styles.pause} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scanner: {flex: 1, overflow: 'hidden', backgroundColor: Colors.black},
  pause: {...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: Colors.transparent800},
});
