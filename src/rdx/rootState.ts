import type {SessionState} from '../session/sessionState';
import type {AppMeasurementSystemState} from './appMeasurementSystem/reducer';
import type {AppStateSlice} from './appState/reducer';

/** One line per slice, in the order of the root reducer. An interface, or the features' types run in circles. */
export interface RootState {
  session: SessionState;
  appState: AppStateSlice;
  appMeasurementSystem: AppMeasurementSystemState;
}
