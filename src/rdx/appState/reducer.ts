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
  /**
   * True from the start of the app until the root component unmounts. The app normally starts when the server has
   * accepted its version. It starts without that if the request fails or takes longer than 5 seconds, or if the app is
   * reopened in the same process.
   */
  isStarted: boolean;
  /** True once the permission requests at startup have finished. They aren't repeated until the next app start. */
  arePermissionRequestsFinished: boolean;
}

export const initialAppState: AppStateSlice = {
  isAppDisabled: false,
  currentState: AppState.currentState,
  isStarted: false,
  arePermissionRequestsFinished: false,
};

export const appStateReducer = createReducer<AppStateSlice>(initialAppState, [
  on(appStateInitAction, state => ({...state, isStarted: true})),
  on(watchAppStateStartAction, state => ({...state, arePermissionRequestsFinished: true})),
  on(watchAppStateStopAction, state => ({...state, isStarted: false})),
  on(appStateChangedAction, (state, currentState) => ({...state, currentState})),
  on(disableAppAction, state => ({...state, isAppDisabled: true})),
]);
