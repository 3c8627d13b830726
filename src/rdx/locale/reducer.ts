import {appConfig} from '../../app/config/appConfig';
import {translationsEnUS} from '../../i18n/translations/enUS/translationsEnUS';
import type {MessageCatalogue} from '../../i18n/translations/MessageCatalogue';
import {createReducer, on} from '../helpers/reducers';
import {setLocaleAction, setTranslationsAction} from './actions';

export interface LocaleState {
  locale: string;
  /** Always the English translations, regardless of the locale. Used for the news, and for alerts that epics show. */
  translations: MessageCatalogue;
}

const initialState: LocaleState = {locale: appConfig.defaultLocale, translations: translationsEnUS};

export const localeReducer = createReducer(initialState, [
  on(setLocaleAction, (state, locale) => ({...state, locale})),
  on(setTranslationsAction, (state, translations) => ({...state, translations})),
]);
