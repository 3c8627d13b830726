/**
 * Converts Arabic and Persian digits to 0–9. Keyboards for these languages enter their own digits even in number
 * fields.
 */
export const toLatinDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) % 16));
