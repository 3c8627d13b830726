import {isUserManager, isUserMechanic, isUserSingleRole} from '../../rdx/profile/selectors';
import type {RootState} from '../../rdx/rootState';

/** The statistics open with those of the worker's own field, or with a choice. */
export function selectStatisticsLandingRoute(state: RootState) {
  if (isUserManager(state)) return 'StatisticsStartScreen';
  if (!isUserMechanic(state)) return 'CityStatisticsScreen';
  return isUserSingleRole(state) ? 'RepairStatisticsScreen' : 'StatisticsStartScreen';
}
