import {translationsEnUS} from './enUS/translationsEnUS';
import type {MessageCatalogue} from './MessageCatalogue';

/**
 * The built-in catalogues by locale code. English alone is loaded at start; every other entry is a
 * getter that requires its catalogue when it is first read, so that reading stays synchronous.
 */
export const allTranslations: Readonly<Partial<Record<string, MessageCatalogue>>> = {
  'en-US': translationsEnUS,
};
