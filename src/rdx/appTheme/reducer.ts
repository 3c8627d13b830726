import {createReducer, on} from '../helpers/reducers';
import {setUserPreferredAppearanceAction} from './actions';

export type AppearancePreference = 'system' | 'light' | 'dark';

export interface AppThemeState {
  /** Null until the user has selected an appearance. */
  userPreferredAppearance: AppearancePreference | null;
}

export const appThemeReducer = createReducer<AppThemeState>({userPreferredAppearance: null}, [
  on(setUserPreferredAppearanceAction, (_state, userPreferredAppearance) => ({userPreferredAppearance})),
]);
