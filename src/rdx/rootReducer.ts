import {combineReducers, type Reducer} from 'redux';

import {appMeasurementSystemReducer} from './appMeasurementSystem/reducer';
import {appStateReducer} from './appState/reducer';
import type {RootState} from './rootState';
import {sessionReducer} from './session/reducer';

/** One line per slice. */
export const rootReducer: Reducer<RootState> = combineReducers({
  session: sessionReducer,
  appState: appStateReducer,
  appMeasurementSystem: appMeasurementSystemReducer,
});
