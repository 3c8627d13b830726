import type {RootState} from '../rootState';
import {setUserPreferredAppearanceAction} from './actions';
import {type AppearancePreference, appThemeReducer} from './reducer';
import {selectAppColorTheme, selectUserPreferredAppearance} from './selectors';

it.each<[AppearancePreference | undefined, string, string | undefined]>([
  [undefined, 'light', 'light'],
  ['light', 'light', 'light'],
  ['dark', 'dark', 'dark'],
  ['system', 'system', undefined],
])('with appearance %s, selects option %s and renders %s', (choice, highlighted, drawn) => {
  const action = choice ? setUserPreferredAppearanceAction(choice) : {type: 'none'};
  const state = {appTheme: appThemeReducer(undefined, action)} as RootState;
  expect(selectAppColorTheme(state)).toBe(highlighted);
  expect(selectUserPreferredAppearance(state)).toBe(drawn);
});
