import type {RootState} from '../rootState';

export const getSelectedMapsApp = (state: RootState) => state.externalMapsApp.selectedApp;
export const getAvailableMapsApps = (state: RootState) => state.externalMapsApp.availableApps;
