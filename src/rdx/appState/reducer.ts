import {AppState} from 'react-native';

import {createReducer, on} from '../helpers/reducers';
import {appStateChangedAction, disableAppAction} from './actions';

export interface AppStateSlice {
  isAppDisabled: boolean;
  currentState: string;
}

export const initialAppState: AppStateSlice = {isAppDisabled: false, currentState: AppState.currentState};

export const appStateReducer = createReducer<AppStateSlice>(initialAppState, [
  on(appStateChangedAction, (state, currentState) => ({...state, currentState})),
  on(disableAppAction, state => ({...state, isAppDisabled: true})),
]);
