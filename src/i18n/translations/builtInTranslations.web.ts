import {loadModuleWithRetry} from '../../utils/loadModuleWithRetry';
import {translationsEnUS} from './enUS/translationsEnUS';
import type {MessageCatalogue} from './MessageCatalogue';

/**
 * Contains only English at first. The other languages make up a fifth of the app's code, so they aren't loaded until
 * one of them is needed.
 */
export const builtInTranslations: Partial<Record<string, MessageCatalogue>> = {'en-US': translationsEnUS};

let areAllLoaded = false;

export const isTranslationLoaded = (locale: string): boolean => areAllLoaded || locale in builtInTranslations;

export async function loadTranslations(locale: string): Promise<void> {
  if (isTranslationLoaded(locale)) return;
  const {allTranslations} = await loadModuleWithRetry(() => import('./allTranslations'));
  // Copy the getters, not their values, so that each language is still only loaded when needed.
  Object.defineProperties(builtInTranslations, Object.getOwnPropertyDescriptors(allTranslations));
  areAllLoaded = true;
}
