/** Lengths in points, times in milliseconds. */
export const Config = {
  cornerLength: 54,
  borderRadius: 27,
  cornerWidth: 2,
  /** How long a read code stays blocked. */
  onBarCodeReadTimeout: 3000,
} as const;
