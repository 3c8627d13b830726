import {Text} from 'react-native';

import {appConfig} from '../app/config/appConfig';
import {HttpClientZelvoServer} from '../http/HttpClientZelvoServer';
import {setStorageItem} from '../utils/asyncStorage/asyncStorage';
import {AsyncStorageKeys} from '../utils/asyncStorage/AsyncStorageKeys';
import {initializeTranslationsService} from './initializeTranslationsService';
import {TranslationApiClient} from './TranslationApiClient';
import {builtInTranslations} from './translations/builtInTranslations';

// Use a separate HTTP client, because the translation server must not receive the access token or the standard
// parameters.
const {baseUrl, localDevelopment} = appConfig;
const httpClient = new HttpClientZelvoServer({baseUrl, localDevelopment}).init({});

export const {translationsService, RemoteIntlProvider, setLocale} = initializeTranslationsService({
  fallbackLocale: appConfig.defaultLocale,
  fallbackTranslations: builtInTranslations,
  TextComponent: Text,
  apiClient: new TranslationApiClient(httpClient).translationNoAuth,
  project: appConfig.translations.projectName,
  folderName: appConfig.translations.folderName,
});

export async function setAppLocale(locale: string): Promise<void> {
  await setStorageItem(AsyncStorageKeys.LANGUAGE_LOCALE, locale);
  await setLocale(locale);
}
