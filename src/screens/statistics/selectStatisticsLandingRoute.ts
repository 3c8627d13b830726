import {isUserManager, isUserMechanic, isUserSingleRole} from '../../rdx/profile/selectors';
import type {RootState} from '../../rdx/rootState';

/**
 * Returns the screen that opens first: the statistics for the worker's role, or a menu if several kinds are available
 * to them.
 */
export function selectStatisticsLandingRoute(state: RootState) {
  if (isUserManager(state)) return 'StatisticsStartScreen';
  if (!isUserMechanic(state)) return 'CityStatisticsScreen';
  return isUserSingleRole(state) ? 'RepairStatisticsScreen' : 'StatisticsStartScreen';
}
