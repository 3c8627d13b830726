/** Lengths are in points, times in milliseconds. */
export const Config = {
  cornerLength: 54,
  borderRadius: 27,
  cornerWidth: 2,
  /** After a code has been read, it is ignored for this time. */
  onBarCodeReadTimeout: 3000,
} as const;
