/** The locale whose built-in texts can be read. The phone has those of every language. */
export const useLoadedLocale = (locale: string): string | undefined => locale;
