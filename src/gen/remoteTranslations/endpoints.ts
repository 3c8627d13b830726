import {defineEndpoint} from '../didodoVazaz/endpoint';

export const endpoints = {
  translationsGetTexts: defineEndpoint<{
    query: {project: string; folder: string; locale: string};
    reply: {texts: Record<string, string>};
  }>('GET', '/translations/getTexts', 'none', 'query'),
};
