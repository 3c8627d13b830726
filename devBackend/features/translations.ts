import {endpoints} from '../../src/gen/remoteTranslations/endpoints';
import {type BackendFeature, createPublicEndpointHandler} from '../feature';

declare module '../devState' {
  interface DevState {
    /** Translations that replace those in the app, keyed by locale and message ID. */
    translations: Record<string, Record<string, string>>;
  }
}

export const translations: BackendFeature = {
  seed: () => ({translations: {}}),
  handlers: [
    createPublicEndpointHandler(endpoints.translationsGetTexts, {
      handle: ({state, query}) => ({texts: state.translations[query.locale ?? ''] ?? {}}),
    }),
  ],
};
