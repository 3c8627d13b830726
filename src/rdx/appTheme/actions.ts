import {createAction} from '../helpers/actions';
import type {Appearance} from './reducer';

export const setUserPreferredAppearanceAction = createAction<Appearance>('@appTheme/SET_USER_PREFERRED_APPEARANCE');
