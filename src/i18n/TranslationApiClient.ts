import type {GeneratedApiClientParams} from '../gen/didodoVazaz/GeneratedApiClient';
import * as TranslationNoAuthService from '../gen/remoteTranslations/TranslationNoAuthService';
import * as TranslationService from '../gen/remoteTranslations/TranslationService';

export class TranslationApiClient {
  readonly translation: TranslationService.ApiClient;
  readonly translationNoAuth: TranslationNoAuthService.ApiClient;

  constructor(
    readonly httpClient: GeneratedApiClientParams['httpClient'],
    readonly apiClientOptions?: GeneratedApiClientParams['apiClientOptions'],
  ) {
    this.translation = new TranslationService.ApiClient({httpClient, apiClientOptions});
    this.translationNoAuth = new TranslationNoAuthService.ApiClient({httpClient, apiClientOptions});
  }
}
