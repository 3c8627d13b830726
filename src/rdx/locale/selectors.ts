import type {RootState} from '../rootState';

interface LocaleRootState {
  locale?: {locale: string};
}

export const selectAppLocale = (state: RootState & LocaleRootState): string => state.locale?.locale ?? 'en-US';
