import {createApiClientClass} from '../didodoVazaz/createApiClientClass';
import {endpoints} from './endpoints';

const translationsGetTexts: typeof endpoints.translationsGetTexts = {...endpoints.translationsGetTexts, auth: 'JWT'};

/** The same operation for a logged-in user. */
export class ApiClient extends createApiClientClass('remote-translations', {translationsGetTexts}) {}
