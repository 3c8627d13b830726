import type {ComponentType, ReactNode} from 'react';

import {createRemoteIntlProvider} from './createRemoteIntlProvider';
import {TranslationStore, type TranslationStoreOptions} from './TranslationStore';

interface TranslationsServiceOptions extends TranslationStoreOptions {
  TextComponent: ComponentType<{children?: ReactNode}>;
}

export function initializeTranslationsService({TextComponent, ...options}: TranslationsServiceOptions) {
  const translationsService = new TranslationStore(options);
  return {
    translationsService,
    RemoteIntlProvider: createRemoteIntlProvider(translationsService, TextComponent),
    setLocale: (locale: string) => translationsService.setLocale(locale),
  };
}
