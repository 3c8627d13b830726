/** Returns the locale whose built-in translations are loaded. On Android, all of them are available immediately. */
export const useLoadedLocale = (locale: string): string | undefined => locale;
