export const ReplaceQRPlateScannerMode = {
  /** Scan the old code to find the vehicle. */
  SCAN_PREVIOUS: 0,
  SCAN_NEW: 1,
} as const;
export type ReplaceQRPlateScannerMode = (typeof ReplaceQRPlateScannerMode)[keyof typeof ReplaceQRPlateScannerMode];
