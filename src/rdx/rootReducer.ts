import {combineReducers, type Reducer} from 'redux';

import {appStateReducer} from './appState/reducer';
import type {RootState} from './rootState';

/** One line per slice. */
export const rootReducer: Reducer<RootState> = combineReducers({
  appState: appStateReducer,
});
