import {AppState} from 'react-native';

import {createReducer, on} from '../helpers/reducers';
import {
  appStateChangedAction,
  appStateInitAction,
  disableAppAction,
  watchAppStateStartAction,
  watchAppStateStopAction,
} from './actions';

export interface AppStateSlice {
  isAppDisabled: boolean;
  currentState: string;
  /** True while the root component is mounted. */
  isStarted: boolean;
  /** Permissions are requested only once per app start. */
  arePermissionsRequested: boolean;
}

export const initialAppState: AppStateSlice = {
  isAppDisabled: false,
  currentState: AppState.currentState,
  isStarted: false,
  arePermissionsRequested: false,
};

export const appStateReducer = createReducer<AppStateSlice>(initialAppState, [
  on(appStateInitAction, state => ({...state, isStarted: true})),
  on(watchAppStateStartAction, state => ({...state, arePermissionsRequested: true})),
  on(watchAppStateStopAction, state => ({...state, isStarted: false})),
  on(appStateChangedAction, (state, currentState) => ({...state, currentState})),
  on(disableAppAction, state => ({...state, isAppDisabled: true})),
]);
