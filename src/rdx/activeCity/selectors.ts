import type {RootState} from '../rootState';

/** Returns the ID of the active city. Null and 0 both mean that no city is selected. */
export const getSelectedActiveCity = (state: RootState) => state.activeCity.selected;
