export interface AvailableLanguage {
  /** Two-letter language code. */
  code: string;
  locale: string;
  /** Name of the language, written in that language. */
  name: string;
}

// Workers are used to these names, so keep them even if they contain mistakes.
const availableLanguages: readonly AvailableLanguage[] = [
  {code: 'ar', locale: 'ar-EG', name: 'العَرَبِيَّة'},
  {code: 'ar', locale: 'ar-IQ', name: 'الْعَرَبِيَّةُ الْعِرَاقََ'},
  {code: 'ar', locale: 'ar-SA', name: 'العربية المملكة العربية السعودية'},
  {code: 'az', locale: 'az-AZ', name: 'Azərbaycanca'},
  {code: 'be', locale: 'be-BY', name: 'Беларуская'},
  {code: 'cs', locale: 'cs-CZ', name: 'Čeština'},
  {code: 'da', locale: 'da-DK', name: 'Dansk'},
  {code: 'de', locale: 'de-DE', name: 'Deutsch'},
  {code: 'en', locale: 'en-US', name: 'English'},
  {code: 'es', locale: 'es-ES', name: 'Español'},
  {code: 'et', locale: 'et-EE', name: 'Eesti'},
  {code: 'fr', locale: 'fr-FR', name: 'Français'},
  {code: 'hr', locale: 'hr-HR', name: 'Hrvatski'},
  {code: 'it', locale: 'it-IT', name: 'Italiano'},
  {code: 'ka', locale: 'ka-GE', name: 'ქართული'},
  {code: 'kk', locale: 'kk-KZ', name: 'Қазақ'},
  {code: 'lv', locale: 'lv-LV', name: 'Latviešu'},
  {code: 'lt', locale: 'lt-LT', name: 'Lietuvių'},
  {code: 'hu', locale: 'hu-HU', name: 'Magyar'},
  {code: 'nl', locale: 'nl-NL', name: 'Nederlands'},
  {code: 'no', locale: 'no-NO', name: 'Norsk'},
  {code: 'fa', locale: 'fa-IR', name: 'الْعَرَبِيَّةُ'},
  {code: 'pl', locale: 'pl-PL', name: 'Polski'},
  {code: 'pt', locale: 'pt-PT', name: 'Português'},
  {code: 'ru', locale: 'ru-RU', name: 'Pусский'},
  {code: 'ro', locale: 'ro-RO', name: 'Română'},
  {code: 'sk', locale: 'sk-SK', name: 'Slovenčina'},
  {code: 'sr', locale: 'sr-CS', name: 'Srpski'},
  {code: 'fi', locale: 'fi-FI', name: 'Suomi'},
  {code: 'sv', locale: 'sv-SE', name: 'Svenska'},
  {code: 'sw', locale: 'sw-TZ', name: 'Swahili'},
  {code: 'uk', locale: 'uk-UA', name: 'Українська'},
];

/** Returns the languages that a worker can select, in display order. */
export const getAvailableLanguages = () => availableLanguages;
