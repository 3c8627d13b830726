/** Sets a value off from the text around it: after Arabic letters 123-456 would read 456-123. */
export const isolateBidiText = (value: string, locale: string): string =>
  /^(ar|fa)-/.test(locale) ? `\u2068${value}\u2069` : value;
