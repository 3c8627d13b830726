/* eslint-disable @typescript-eslint/no-require-imports -- loads each language only when it is first used */
import {translationsEnUS} from './enUS/translationsEnUS';
import type {MessageCatalogue} from './MessageCatalogue';

/**
 * Built-in translations, keyed by locale. Only English is loaded at startup. The other languages are getters that load
 * their translations synchronously when needed.
 *
 * Don't iterate over the values outside of tests, because that would load all languages.
 */
export const allTranslations: Readonly<Partial<Record<string, MessageCatalogue>>> = {
  get 'ar-IQ'() {
    return require('./arIQ').translationsArIQ;
  },
  get 'ar-SA'() {
    return require('./olderEnglish').olderEnglish;
  },
  get 'az-AZ'() {
    return require('./azAZ').translationsAzAZ;
  },
  get 'cs-CZ'() {
    return require('./csCZ').translationsCsCZ;
  },
  get 'da-DK'() {
    return require('./daDK').translationsDaDK;
  },
  get 'de-DE'() {
    return require('./deDE').translationsDeDE;
  },
  get 'en-GB'() {
    return require('./olderEnglish').olderEnglish;
  },
  'en-US': translationsEnUS,
  get 'es-ES'() {
    return require('./esES').translationsEsES;
  },
  get 'es-MX'() {
    return require('./esMX').translationsEsMX;
  },
  get 'et-EE'() {
    return require('./etEE').translationsEtEE;
  },
  get 'fi-FI'() {
    return require('./fiFI').translationsFiFI;
  },
  get 'fr-FR'() {
    return require('./frFR').translationsFrFR;
  },
  get 'hr-HR'() {
    return require('./hrHR').translationsHrHR;
  },
  get 'hu-HU'() {
    return require('./huHU').translationsHuHU;
  },
  get 'ka-GE'() {
    return require('./kaGE').translationsKaGE;
  },
  get 'lt-LT'() {
    return require('./ltLT').translationsLtLT;
  },
  get 'lv-LV'() {
    return require('./lvLV').translationsLvLV;
  },
  get 'nl-NL'() {
    return require('./nlNL').translationsNlNL;
  },
  get 'pl-PL'() {
    return require('./plPL').translationsPlPL;
  },
  get 'pt-PT'() {
    return require('./ptPT').translationsPtPT;
  },
  get 'ro-RO'() {
    return require('./roRO').translationsRoRO;
  },
  get 'ru-RU'() {
    return require('./ruRU').translationsRuRU;
  },
  get 'sk-SK'() {
    return require('./skSK').translationsSkSK;
  },
  get 'sv-SE'() {
    return require('./svSE').translationsSvSE;
  },
  get 'tr-TR'() {
    return require('./olderEnglish').olderEnglish;
  },
  get 'uk-UA'() {
    return require('./ukUA').translationsUkUA;
  },
  get 'no-NO'() {
    return require('./noNO').translationsNoNO;
  },
};
