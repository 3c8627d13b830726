import {type ReactNode, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import type {ScannableCodeType} from '../../platform/camera/CameraView.types';
import {toggleFlashLightAction} from '../../rdx/camera/actions';
import {selectIsFlashLightOn} from '../../rdx/camera/selectors';
import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import {isSupposedScooterUUID, parseScooterId} from '../../rdx/vehicle/parseScooterId';
import {vibrate} from '../../uikit/helpers/vibrate';
import {useToggleBoolean} from '../../utils/hooks/useToggleBoolean';
import {DEFAULT_BARCODE_TYPES, QrScannerContext} from './QrScannerContext';
import {isScannerMode, QrScannerMode} from './QrScannerMode';
import {QrScannerZoomValue} from './QrScannerZoomValue';

export interface QrScannerProviderProps {
  onIdentifierDataReceived: (data: VehicleIdentifierData) => void;
  /** Set this to false to pause scanning, for example while the last code is being processed. */
  isScannerEnabled?: boolean;
  /**
   * Set this while something covers the camera view. The camera is then turned off, because phones can only run one
   * camera view at a time, and the component on top may have its own.
   */
  isCovered?: boolean;
  /**
   * Return true for a code that the worker has finished with. The scanner then ignores it until it has been out of view
   * for a few seconds, so that the worker only scans it again on purpose.
   */
  isCodeFinished?: (code: string) => boolean;
  /** Code that this scanner never reports. */
  ignoredCode?: string;
  /**
   * If true, a scanned link is reduced to its last path segment, which contains the code. If false, the scanned text is
   * used unchanged.
   */
  isMaybeURL?: boolean;
  isFrameVINAllowed?: boolean;
  isInputAllowed?: boolean;
  isZoomAllowed?: boolean;
  barcodeTypes?: readonly ScannableCodeType[];
  children?: ReactNode;
}

const extractCodeFromText = (text: string) =>
  (text.includes('http') ? text.slice(text.lastIndexOf('/') + 1) : text).trim();

export function QrScannerProvider({
  onIdentifierDataReceived,
  isScannerEnabled = true,
  isCovered = false,
  isCodeFinished = () => false,
  ignoredCode,
  isMaybeURL = true,
  isFrameVINAllowed = true,
  isInputAllowed = true,
  isZoomAllowed = true,
  barcodeTypes = DEFAULT_BARCODE_TYPES,
  children,
}: QrScannerProviderProps) {
  const dispatch = useDispatch();
  const isFlashLightOn = useSelector(selectIsFlashLightOn);
  const [zoom, setZoom] = useState<number>(QrScannerZoomValue.MIN);
  const [qrScannerMode, setQrScannerMode] = useState<QrScannerMode>(QrScannerMode.SCANNER);
  const {isTrue: isErrorVisible, toggle: toggleErrorVisibility} = useToggleBoolean(false);
  const {isTrue: isUUIDKeyboard, toggle: toggleKeyboardMode} = useToggleBoolean(true);
  const isCameraNeeded = !isCovered && isScannerMode(qrScannerMode);
  const isScannerAvailable = isCameraNeeded && isScannerEnabled && !isErrorVisible;

  const report = (value: string, byScanner: boolean) => {
    // The keyboard only determines the kind of typed codes. The worker can scan either kind.
    const isShortCode = !isFrameVINAllowed || (!byScanner && isUUIDKeyboard) || isSupposedScooterUUID(value);
    const type = isShortCode ? VehicleHandleType.UUID : VehicleHandleType.FRAME_VIN;
    onIdentifierDataReceived({byScanner, vehicleHandle: {type, value}});
  };
  const onQrCodeScanned = (text: string, wasInView: boolean) => {
    const identifier = isMaybeURL ? extractCodeFromText(text) : text;
    if (!isScannerAvailable || !identifier || identifier === ignoredCode) return;
    if (wasInView && isCodeFinished(identifier)) return;
    vibrate();
    report(identifier, true);
  };
  const onQrCodeTyped = (text: string) => {
    setQrScannerMode(QrScannerMode.SCANNER);
    report(parseScooterId(text), false);
  };

  return (
    <QrScannerContext
      value={{
        isFlashLightOn,
        toggleFlashLight: () => dispatch(toggleFlashLightAction()),
        zoom,
        setZoom,
        isErrorVisible,
        toggleErrorVisibility,
        qrScannerMode,
        setQrScannerMode,
        onQrCodeScanned,
        onQrCodeTyped,
        isFrameVINAllowed,
        isInputAllowed,
        isScannerAvailable,
        isCameraNeeded,
        isUUIDKeyboard,
        toggleKeyboardMode,
        barcodeTypes,
        isZoomAllowed,
      }}
    >
      {children}
    </QrScannerContext>
  );
}
