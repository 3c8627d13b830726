/** Lengths are in points, times in milliseconds. */
export const Config = {
  cornerLength: 54,
  borderRadius: 27,
  cornerWidth: 2,
  /** How long the scanner ignores a code after reading it. */
  onBarCodeReadTimeout: 3000,
} as const;
