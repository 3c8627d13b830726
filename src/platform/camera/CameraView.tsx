import {type BarcodeScanningResult, type BarcodeType, CameraView as ExpoCameraView} from 'expo-camera';
import {useImperativeHandle, useMemo, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';

import {useTimeoutFn} from '../../utils/hooks/useTimeoutFn';
import {
  type CameraControls,
  type CameraViewProps,
  MAX_ZOOM_FACTOR,
  type ScannableCodeType,
  type ScannedCode,
} from './CameraView.types';

const barcodeTypes: Record<ScannableCodeType, BarcodeType> = {
  qr: 'qr',
  'code-128': 'code128',
  'data-matrix': 'datamatrix',
};

function toScannedCode({data, raw, bounds: {origin, size}}: BarcodeScanningResult): ScannedCode {
  // While the phone is held sideways, expo-camera reports codes as 4/3 of their size. It doesn't report how the phone is
  // held, so always ignore an eighth of the size on each side. Otherwise, a code that fills the scanner's frame would
  // seem to stick out of it.
  const [marginX, marginY] = [size.width / 8, size.height / 8];
  return {
    // `data` can be reformatted for display. `raw` is the code's actual text.
    data: raw || data,
    boundingBox: {
      left: origin.x + marginX,
      right: origin.x + size.width - marginX,
      top: origin.y + marginY,
      bottom: origin.y + size.height - marginY,
    },
  };
}

/**
 * expo-camera expects the zoom as a fraction of the camera's maximum, but doesn't expose that maximum (4 to 10 on most
 * phones). So this uses `MAX_ZOOM_FACTOR` instead.
 */
const getZoomFraction = (zoom: number) => (zoom <= 1 ? 0 : Math.min(zoom / MAX_ZOOM_FACTOR, 1));

/** Detailed enough for a report, but small enough to upload over a slow connection. */
const PHOTO_RESOLUTION = '2000x2000';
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
  // When a camera view unmounts, expo-camera stops all cameras, even one that has just been mounted. So wait until the
  // previous view is gone.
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
      pictureSize={codeTypes ? undefined : PHOTO_RESOLUTION}
      enableTorch={isTorchOn}
      zoom={getZoomFraction(zoom)}
      barcodeScannerSettings={barcodeScannerSettings}
      onBarcodeScanned={codeTypes && (result => onCodesRead?.([toScannedCode(result)]))}
      onCameraReady={() => setIsReady(true)}
      onMountError={({message}) => onError?.(new Error(message))}
    />
  );
}
