import {createApiClientClass} from '../didodoVazaz/createApiClientClass';
import {endpoints} from './endpoints';

const translationsGetTexts: typeof endpoints.translationsGetTexts = {...endpoints.translationsGetTexts, auth: 'JWT'};

/** Like the client in `TranslationNoAuthService`, but sends the access token. */
export class ApiClient extends createApiClientClass('remote-translations', {translationsGetTexts}) {}
