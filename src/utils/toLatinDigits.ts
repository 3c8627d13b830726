/** Converts Arabic and Persian digits. Keyboards for these languages enter them even in number fields. */
export const toLatinDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) % 16));
