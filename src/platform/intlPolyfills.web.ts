import type {IntlPolyfills} from './intlPolyfills.types';

// All supported browsers have every Intl service that the app needs.
export const intlPolyfills: IntlPolyfills = {load: () => {}, loadLocale: () => {}};
