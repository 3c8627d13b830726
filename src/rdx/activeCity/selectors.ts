import type {RootState} from '../rootState';

/** The id of the active city; null and 0 both mean none. */
export const getSelectedActiveCity = (state: RootState) => state.activeCity.selected;
