import {loadWithRetry} from '../../utils/loadWithRetry';
import {translationsEnUS} from './enUS/translationsEnUS';
import type {MessageCatalogue} from './MessageCatalogue';

/** English, and the other languages once one of them was asked for: they are a fifth of the app's code. */
export const builtInTranslations: Partial<Record<string, MessageCatalogue>> = {'en-US': translationsEnUS};

let areAllLoaded = false;

export const isTranslationLoaded = (locale: string): boolean => areAllLoaded || locale in builtInTranslations;

export async function loadTranslations(locale: string): Promise<void> {
  if (isTranslationLoaded(locale)) return;
  const {allTranslations} = await loadWithRetry(() => import('./allTranslations'));
  // Each language stays a getter, which reads its texts when they are first asked for.
  Object.defineProperties(builtInTranslations, Object.getOwnPropertyDescriptors(allTranslations));
  areAllLoaded = true;
}
