import {translationsEnUS} from './enUS/translationsEnUS';
import type {MessageCatalogue} from './MessageCatalogue';

/**
 * The built-in catalogues by locale code. English alone is loaded at start. Every other entry is a
 * getter that requires its catalogue, so that it is loaded when it is first read and reading stays synchronous:
 * `get 'de-DE'() { return require('./deDE/translationsDeDE').translationsDeDE; }`
 */
export const allTranslations: Readonly<Partial<Record<string, MessageCatalogue>>> = {
  'en-US': translationsEnUS,
};
