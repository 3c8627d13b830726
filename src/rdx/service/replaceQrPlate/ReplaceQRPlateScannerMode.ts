export const ReplaceQRPlateScannerMode = {
  /** Finds the vehicle by its old code. */
  SCAN_PREVIOUS: 0,
  /** Reads the new plate. */
  SCAN_NEW: 1,
} as const;
export type ReplaceQRPlateScannerMode = (typeof ReplaceQRPlateScannerMode)[keyof typeof ReplaceQRPlateScannerMode];
