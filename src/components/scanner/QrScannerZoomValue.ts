/** Zoom factors that have a button. By pinching, the worker can set any other. */
export const QrScannerZoomValue = {MIN: 1, MID: 2, MAX: 3} as const;
