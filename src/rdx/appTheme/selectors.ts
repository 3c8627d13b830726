import type {RootState} from '../rootState';

export const selectAppColorTheme = (state: RootState) => state.appTheme.userPreferredAppearance ?? 'light';

/** None follows the device. */
export const selectUserPreferredAppearance = (state: RootState) => {
  const appearance = selectAppColorTheme(state);
  return appearance === 'system' ? undefined : appearance;
};
