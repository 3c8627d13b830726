/** The camera's zoom factors. */
export const QrScannerZoomValue = {MIN: 1, MID: 2, MAX: 3} as const;
export type QrScannerZoomValue = (typeof QrScannerZoomValue)[keyof typeof QrScannerZoomValue];
