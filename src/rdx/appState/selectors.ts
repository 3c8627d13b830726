import type {RootState} from '../rootState';

export const getCurrentAppState = (state: RootState) => state.appState.currentState;
export const isCurrentAppStateActive = (state: RootState) => getCurrentAppState(state) === 'active';
export const isCurrentAppStateBackground = (state: RootState) => getCurrentAppState(state) === 'background';
export const isCurrentAppStateInactive = (state: RootState) => getCurrentAppState(state) === 'inactive';
export const selectIsAppDisabled = (state: RootState) => state.appState.isAppDisabled;
/**
 * True once the app has started (see `isStarted`), unless it has been disabled because the server no longer supports
 * its version.
 */
export const selectIsAppStarted = (state: RootState) => state.appState.isStarted && !selectIsAppDisabled(state);
export const selectArePermissionRequestsFinished = (state: RootState) => state.appState.arePermissionRequestsFinished;
