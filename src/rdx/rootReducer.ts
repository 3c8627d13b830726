import {combineReducers, type Reducer} from 'redux';

import {AsyncStorageKeys} from '../utils/asyncStorage/AsyncStorageKeys';
import {appStateReducer} from './appState/reducer';
import {appThemeReducer} from './appTheme/reducer';
import {flagsReducer} from './flags/flagsService';
import {passwordResetReducer} from './passwordReset/reducer';
import {positionReducer} from './position/reducer';
import {profileReducer} from './profile/reducer';
import type {RootState} from './rootState';
import {sessionReducer} from './session/reducer';
import {persistSlice} from './store/persistSlice';

/** One line per slice. */
export const rootReducer: Reducer<RootState> = combineReducers({
  position: positionReducer,
  appTheme: persistSlice(AsyncStorageKeys.APP_THEME, appThemeReducer, ['userPreferredAppearance']),
  session: sessionReducer,
  profile: persistSlice(AsyncStorageKeys.PROFILE, profileReducer, ['userProfile']),
  appState: appStateReducer,
  flags: flagsReducer,
  passwordReset: passwordResetReducer,
});
