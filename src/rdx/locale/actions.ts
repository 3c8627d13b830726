import type {MessageCatalogue} from '../../i18n/translations/MessageCatalogue';
import {createAction} from '../helpers/actions';

export const setLocaleAction = createAction<string>('@locale/SET_LOCALE');
export const setTranslationsAction = createAction<MessageCatalogue>('@locale/SET_TRANSLATIONS');
