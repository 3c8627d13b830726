import {createSelector} from 'reselect';

import {getUserProfileId} from '../profile/selectors';
import type {RootState} from '../rootState';

export const selectChargerLocations = (state: RootState) => state.chargers.chargerPositions;

export const selectOtherChargerLocations = createSelector(
  [selectChargerLocations, getUserProfileId],
  (locations, ownId) => locations.filter(({charger_id}) => charger_id !== ownId),
);

export const selectChargerPositionsError = (state: RootState) => state.chargers.chargerPositionsError;
export const selectIsNotAuthorizedForChargerLocations = (state: RootState) =>
  selectChargerPositionsError(state)?.message === 'NOT_AUTHORIZED';
