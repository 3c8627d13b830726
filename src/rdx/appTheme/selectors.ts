import type {RootState} from '../rootState';

export const selectAppColorTheme = (state: RootState) => state.appTheme.userPreferredAppearance ?? 'light';

/** Undefined means that the app uses the device's setting. */
export const selectUserPreferredAppearance = (state: RootState) => {
  const appearance = selectAppColorTheme(state);
  return appearance === 'system' ? undefined : appearance;
};
