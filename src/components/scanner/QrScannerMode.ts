export const QrScannerMode = {
  SCANNER: 'SCANNER',
  /** The worker is typing a code, and the camera is off. */
  INPUT_QR_CODE: 'QRCODEINPUT',
} as const;
export type QrScannerMode = (typeof QrScannerMode)[keyof typeof QrScannerMode];

export const isScannerMode = (mode: QrScannerMode): boolean => mode === QrScannerMode.SCANNER;
export const isInputQrMode = (mode: QrScannerMode): boolean => mode === QrScannerMode.INPUT_QR_CODE;
