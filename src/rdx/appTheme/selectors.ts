import type {RootState} from '../rootState';

export const selectAppColorTheme = (state: RootState) => state.appTheme.userPreferredAppearance ?? 'light';

/** Returns undefined if the app follows the device's setting. */
export const selectUserPreferredAppearance = (state: RootState) => {
  const appearance = selectAppColorTheme(state);
  return appearance === 'system' ? undefined : appearance;
};
