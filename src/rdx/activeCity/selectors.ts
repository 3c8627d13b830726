import type {RootState} from '../rootState';

interface ActiveCityRootState {
  activeCity?: {selected: number | null};
}

/** The id of the active city; null and 0 both mean none. */
export const getSelectedActiveCity = (state: RootState & ActiveCityRootState): number | null =>
  state.activeCity?.selected ?? null;
