import type {LocaleServices} from './localeServices.types';

// Every browser that runs the app has all Intl services.
export const localeServices: LocaleServices = {load: () => {}, loadLocale: () => {}};
