/**
 * Returns the selected locale, because all built-in translations are part of the Android app. The web version has to
 * load them first.
 */
export const useLoadedLocale = (locale: string): string | undefined => locale;
