import {createContext} from 'react';

import type {ScannableCodeType} from '../../platform/camera/CameraView.types';
import {QrScannerMode} from './QrScannerMode';
import {QrScannerZoomValue} from './QrScannerZoomValue';

export const DEFAULT_BARCODE_TYPES: readonly ScannableCodeType[] = ['qr', 'code-128'];

/** State shared by all components of a scanner. */
export interface QrScannerContextValue {
  isFlashLightOn: boolean;
  toggleFlashLight: () => void;
  zoom: number;
  setZoom: (zoom: number) => void;
  isErrorVisible: boolean;
  toggleErrorVisibility: () => void;
  qrScannerMode: QrScannerMode;
  setQrScannerMode: (mode: QrScannerMode) => void;
  /** `wasInView` is true if the code has stayed in front of the camera since it was last read. */
  onQrCodeScanned: (text: string, wasInView: boolean) => void;
  onQrCodeTyped: (text: string) => void;
  isFrameVINAllowed: boolean;
  isInputAllowed: boolean;
  isScannerAvailable: boolean;
  /**
   * True while the camera should run. Stays true while scanning is paused, because restarting the camera would take a
   * moment.
   */
  isCameraNeeded: boolean;
  /** True while the keyboard is set to short vehicle codes, false while it is set to frame VINs. */
  isUUIDKeyboard: boolean;
  toggleKeyboardMode: () => void;
  barcodeTypes: readonly ScannableCodeType[];
  isZoomAllowed: boolean;
}

const doNothing = () => undefined;

export const QrScannerContext = createContext<QrScannerContextValue>({
  isFlashLightOn: false,
  toggleFlashLight: doNothing,
  zoom: QrScannerZoomValue.MIN,
  setZoom: doNothing,
  isErrorVisible: false,
  toggleErrorVisibility: doNothing,
  qrScannerMode: QrScannerMode.SCANNER,
  setQrScannerMode: doNothing,
  onQrCodeScanned: doNothing,
  onQrCodeTyped: doNothing,
  isFrameVINAllowed: false,
  isInputAllowed: true,
  isScannerAvailable: true,
  isCameraNeeded: true,
  isUUIDKeyboard: false,
  toggleKeyboardMode: doNothing,
  barcodeTypes: DEFAULT_BARCODE_TYPES,
  isZoomAllowed: true,
});
