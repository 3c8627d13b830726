/**
 * Brands that the app distinguishes, identified by lowercase strings.
 */
export const BrandEnum = {
  ZELVO: 'zelvo',
  ORREL: 'orrel',
} as const;
export type BrandEnum = (typeof BrandEnum)[keyof typeof BrandEnum];
