import type {LocaleServices} from './localeServices.types';

// All supported browsers have every Intl service.
export const localeServices: LocaleServices = {load: () => {}, loadLocale: () => {}};
