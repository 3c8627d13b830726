export const QrScannerMode = {
  SCANNER: 'SCANNER',
  /** A code is being typed, and the camera does not read. */
  INPUT_QR_CODE: 'QRCODEINPUT',
} as const;
export type QrScannerMode = (typeof QrScannerMode)[keyof typeof QrScannerMode];

export const isScannerMode = (mode: QrScannerMode): boolean => mode === QrScannerMode.SCANNER;
export const isInputQrMode = (mode: QrScannerMode): boolean => mode === QrScannerMode.INPUT_QR_CODE;
