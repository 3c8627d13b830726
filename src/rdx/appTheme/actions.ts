import {createAction} from '../helpers/actions';
import type {AppearancePreference} from './reducer';

export const setUserPreferredAppearanceAction = createAction<AppearancePreference>(
  '@appTheme/SET_USER_PREFERRED_APPEARANCE',
);
