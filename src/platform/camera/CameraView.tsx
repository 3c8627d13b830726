import {type BarcodeScanningResult, type BarcodeType, CameraView as ExpoCameraView} from 'expo-camera';
import {useImperativeHandle, useMemo, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';

import {useTimeoutFn} from '../../utils/hooks/useTimeoutFn';
import {
  type CameraControls,
  type CameraViewProps,
  type CodeType,
  MAX_ZOOM_FACTOR,
  type ScannedCode,
} from './CameraView.types';

const barcodeTypes: Record<CodeType, BarcodeType> = {qr: 'qr', 'code-128': 'code128', 'data-matrix': 'datamatrix'};

function toScannedCode({data, raw, bounds: {origin, size}}: BarcodeScanningResult): ScannedCode {
  return {
    // `data` is the text made pleasant to read, not always the one in the code.
    data: raw || data,
    boundingBox: {left: origin.x, right: origin.x + size.width, top: origin.y, bottom: origin.y + size.height},
  };
}

/** The library takes a share of the phone's greatest factor, which it does not tell; most phones reach 4 to 10. */
const getZoomFraction = (zoom: number) => (zoom <= 1 ? 0 : Math.min(zoom / MAX_ZOOM_FACTOR, 1));

/** Sharp enough for a report, and small enough for a bad connection. */
const PHOTO_SIZE = '2000x2000';
const PHOTO_QUALITY = 0.8;

export function CameraView({
  ref,
  isFlashOn = false,
  isTorchOn = false,
  zoom = 1,
  codeTypes,
  onCodesRead,
  onError,
}: CameraViewProps) {
  const camera = useRef<ExpoCameraView>(null);
  const [isReady, setIsReady] = useState(false);
  // The library stops every camera with the one that goes. So the next one waits until that is gone.
  const [isCameraFree, setIsCameraFree] = useState(false);
  useTimeoutFn(() => setIsCameraFree(true));
  useImperativeHandle<CameraControls | null, CameraControls | null>(
    ref,
    () =>
      isReady
        ? {
            async takePhoto() {
              const photo = await camera.current?.takePictureAsync({quality: PHOTO_QUALITY, shutterSound: false});
              if (!photo) throw new Error('The camera has closed');
              return photo.uri.replace(/^file:\/\//, '');
            },
          }
        : null,
    [isReady],
  );
  const barcodeScannerSettings = useMemo(
    () => codeTypes && {barcodeTypes: codeTypes.map(type => barcodeTypes[type])},
    [codeTypes],
  );
  if (!isCameraFree) return null;
  return (
    <ExpoCameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing="back"
      flash={isFlashOn ? 'on' : 'off'}
      pictureSize={codeTypes ? undefined : PHOTO_SIZE}
      enableTorch={isTorchOn}
      zoom={getZoomFraction(zoom)}
      barcodeScannerSettings={barcodeScannerSettings}
      onBarcodeScanned={codeTypes && (result => onCodesRead?.([toScannedCode(result)]))}
      onCameraReady={() => setIsReady(true)}
      onMountError={({message}) => onError?.(new Error(message))}
    />
  );
}
