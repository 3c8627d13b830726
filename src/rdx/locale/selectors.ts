import type {RootState} from '../rootState';

export const selectAppLocale = (state: RootState) => state.locale.locale;
export const selectAppTranslations = (state: RootState) => state.locale.translations;
