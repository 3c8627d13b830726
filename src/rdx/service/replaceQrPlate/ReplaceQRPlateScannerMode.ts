export const ReplaceQRPlateScannerMode = {
  /** Scan the old code to find the vehicle. */
  SCAN_PREVIOUS: 0,
  /** Scan the new plate. */
  SCAN_NEW: 1,
} as const;
export type ReplaceQRPlateScannerMode = (typeof ReplaceQRPlateScannerMode)[keyof typeof ReplaceQRPlateScannerMode];
