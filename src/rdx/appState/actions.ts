import {createAction} from '../helpers/actions';

export const appStateInitAction = createAction('@appState/APP_STATE_INIT');
/** Payload: "active", "inactive" or "background". */
export const appStateChangedAction = createAction<string>('@appState/APP_STATE_CHANGED');
export const disableAppAction = createAction('@appState/DISABLE');
export const watchAppStateStartAction = createAction('@appState/WATCH_APP_STATE_START');
export const watchAppStateStopAction = createAction('@appState/WATCH_APP_STATE_STOP');
