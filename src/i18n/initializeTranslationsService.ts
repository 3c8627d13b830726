import type {ComponentType, ReactNode} from 'react';

import {createRemoteIntlProvider} from './createRemoteIntlProvider';
import {LocaleTexts, type LocaleTextsOptions} from './LocaleTexts';

interface Options extends LocaleTextsOptions {
  TextComponent: ComponentType<{children?: ReactNode}>;
}

export function initializeTranslationsService({TextComponent, ...options}: Options) {
  const translationsService = new LocaleTexts(options);
  return {
    translationsService,
    RemoteIntlProvider: createRemoteIntlProvider(translationsService, TextComponent),
    setLocale: (locale: string) => translationsService.setLocale(locale),
  };
}
