import {createReducer, on} from '../helpers/reducers';
import {setActiveCityAction} from './actions';

export interface ActiveCitySlice {
  /** Null and 0 both mean that no city is selected. */
  selected: number | null;
}

export const activeCityReducer = createReducer<ActiveCitySlice>({selected: null}, [
  on(setActiveCityAction, (state, selected) => (selected === state.selected ? state : {...state, selected})),
]);
