/*
 * Seeds an empty translation table and serves one locale's texts without login; a locale with no
 * entry gets an empty object.
 */
import {endpoints} from '../../src/gen/remoteTranslations/endpoints';
import {type BackendFeature, createPublicEndpointHandler} from '../feature';

export const translations: BackendFeature = {
  seed: () => ({translations: {}}),
  handlers: [
    createPublicEndpointHandler(endpoints.translationsGetTexts, {
      handle: ({state, query}) => ({texts: state.translations[query.locale ?? ''] ?? {}}),
    }),
  ],
};
