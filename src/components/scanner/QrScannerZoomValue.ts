/** Zoom factors that the worker can choose from. */
export const QrScannerZoomValue = {MIN: 1, MID: 2, MAX: 3} as const;
export type QrScannerZoomValue = (typeof QrScannerZoomValue)[keyof typeof QrScannerZoomValue];
