import {type BarcodeType, type BarcodeScanningResult, CameraView as ExpoCameraView} from 'expo-camera';
import {useMemo} from 'react';
import {StyleSheet} from 'react-native';

import {type CameraViewProps, type CodeType, MAX_ZOOM_FACTOR, type ReadCode} from './CameraView.types';

const barcodeTypes: Record<CodeType, BarcodeType> = {qr: 'qr', 'code-128': 'code128', 'data-matrix': 'datamatrix'};

function toReadCode({data, raw, bounds: {origin, size}}: BarcodeScanningResult): ReadCode {
  return {
    // `data` is the text made pleasant to read, not always the one in the code.
    data: raw || data,
    boundingBox: {left: origin.x, right: origin.x + size.width, top: origin.y, bottom: origin.y + size.height},
  };
}

/** The library takes a share of the phone's greatest factor, which it does not tell; most phones reach 4 to 10. */
const getZoomShare = (zoom: number) => (zoom <= 1 ? 0 : Math.min(zoom / MAX_ZOOM_FACTOR, 1));

export function CameraView({isTorchOn = false, zoom = 1, codeTypes, onCodesRead, onError}: CameraViewProps) {
  const barcodeScannerSettings = useMemo(
    () => codeTypes && {barcodeTypes: codeTypes.map(type => barcodeTypes[type])},
    [codeTypes],
  );
  return (
    <ExpoCameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      enableTorch={isTorchOn}
      zoom={getZoomShare(zoom)}
      barcodeScannerSettings={barcodeScannerSettings}
      onBarcodeScanned={codeTypes && (result => onCodesRead?.([toReadCode(result)]))}
      onMountError={({message}) => onError?.(new Error(message))}
    />
  );
}
