import type {GeneratedApiClientParams} from '../gen/didodoVazaz/GeneratedApiClient';
import {ApiClient as TranslationNoAuthApiClient} from '../gen/remoteTranslations/ApiClient';

/** The road to the texts that are kept on the server. */
export class TranslationApiClient {
  readonly translationNoAuth: TranslationNoAuthApiClient;

  constructor(
    readonly httpClient: GeneratedApiClientParams['httpClient'],
    readonly apiClientOptions?: GeneratedApiClientParams['apiClientOptions'],
  ) {
    this.translationNoAuth = new TranslationNoAuthApiClient({httpClient, apiClientOptions});
  }
}
