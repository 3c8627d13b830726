/**
 * Prevents a value from being reordered in right-to-left text. Otherwise, "123-456" would be displayed as "456-123"
 * after Arabic letters.
 */
export const isolateBidiText = (value: string, locale: string): string =>
  /^(ar|fa)-/.test(locale) ? `\u2068${value}\u2069` : value;
