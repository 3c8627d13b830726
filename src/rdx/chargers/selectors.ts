import {createSelector} from 'reselect';

import {HttpResponseErrorZelvoServer} from '../../http/HttpResponseErrorZelvoServer';
import {getUserProfileId} from '../profile/selectors';
import type {RootState} from '../rootState';

export const selectChargerLocations = (state: RootState) => state.chargers.chargerPositions;

export const selectOtherChargerLocations = createSelector(
  [selectChargerLocations, getUserProfileId],
  (locations, ownId) => locations.filter(({charger_id}) => charger_id !== ownId),
);

export const selectChargerPositionsError = (state: RootState) => state.chargers.chargerPositionsError;
/**
 * True if the worker isn't allowed to see the positions of co-workers. An expired access token causes the same error
 * message, but that error doesn't count, because the next token renewal may succeed.
 */
export const selectIsNotAuthorizedForChargerLocations = (state: RootState) => {
  const error = selectChargerPositionsError(state);
  return error?.message === 'NOT_AUTHORIZED' && !(error instanceof HttpResponseErrorZelvoServer.AuthTokenExpiredError);
};
