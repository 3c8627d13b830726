import type {SessionState} from '../session/sessionState';
import type {AppStateSlice} from './appState/reducer';
import type {AppThemeState} from './appTheme/reducer';
import type {AppFlags} from './flags/flagsService';
import type {PasswordResetSlice} from './passwordReset/reducer';
import type {PositionSlice} from './position/reducer';
import type {ProfileSlice} from './profile/reducer';

/** One line per slice, in the order of the root reducer. An interface, or the features' types run in circles. */
export interface RootState {
  position: PositionSlice;
  appTheme: AppThemeState;
  session: SessionState;
  profile: ProfileSlice;
  appState: AppStateSlice;
  flags: AppFlags;
  passwordReset: PasswordResetSlice;
}
