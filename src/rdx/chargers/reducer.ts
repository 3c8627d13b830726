import type {ChargerLocation} from '../../gen/didodoVazaz/records/ChargerLocation';
import {createReducer, keepPreviousIfEqual, on} from '../helpers/reducers';
import {chargerLocationsAsync, chargerLocationsDismissError} from './actions';

export interface ChargersSlice {
  chargerPositions: ChargerLocation[];
  /** Kept until the worker dismisses the error, even if a later request succeeds. */
  chargerPositionsError: Error | null;
}

const initialState: ChargersSlice = {chargerPositions: [], chargerPositionsError: null};

export const chagersReducer = createReducer(initialState, [
  on(chargerLocationsAsync.success, (state, {locations}) => {
    const chargerPositions = keepPreviousIfEqual(state.chargerPositions, locations);
    return chargerPositions === state.chargerPositions ? state : {...state, chargerPositions};
  }),
  on(chargerLocationsAsync.failure, (state, chargerPositionsError) => ({...state, chargerPositionsError})),
  on(chargerLocationsDismissError, state => ({...state, chargerPositionsError: null})),
]);
