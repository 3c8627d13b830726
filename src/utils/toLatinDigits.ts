/** Arabic and Persian keyboards type digits of their own, in number fields too. */
export const toLatinDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) % 16));
