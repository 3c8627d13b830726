import type {LocaleServices} from './localeServices.types';

// All supported browsers have every Intl service that the app needs.
export const localeServices: LocaleServices = {load: () => {}, loadLocale: () => {}};
