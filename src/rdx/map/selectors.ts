import type {RootState} from '../rootState';

export const selectMapType = (state: RootState) => state.map.mapType;
export const selectMapSettingsPanelVisibility = (state: RootState) => state.map.isMapSettingsPanelVisible;
