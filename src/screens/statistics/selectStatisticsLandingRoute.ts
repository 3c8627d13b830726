import {isUserManager, isUserMechanic, isUserSingleRole} from '../../rdx/profile/selectors';
import type {RootState} from '../../rdx/rootState';

/** Returns the screen that opens first: the worker's own kind of statistics, or a menu if there are several. */
export function selectStatisticsLandingRoute(state: RootState) {
  if (isUserManager(state)) return 'StatisticsStartScreen';
  if (!isUserMechanic(state)) return 'CityStatisticsScreen';
  return isUserSingleRole(state) ? 'RepairStatisticsScreen' : 'StatisticsStartScreen';
}
