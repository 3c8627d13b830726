import {ChargerType} from '../../gen/didodoVazaz/enums/ChargerType';
import type {RootState} from '../../rdx/rootState';
import {selectStatisticsLandingRoute} from './selectStatisticsLandingRoute';

const {MECHANIC, ADMIN, WAREHOUSE_MANAGER, CONTRACTOR} = ChargerType;

it.each([
  ['RepairStatisticsScreen', [MECHANIC]],
  ['StatisticsStartScreen', [MECHANIC, CONTRACTOR]],
  ['StatisticsStartScreen', [ADMIN]],
  ['StatisticsStartScreen', [CONTRACTOR, WAREHOUSE_MANAGER]],
  ['CityStatisticsScreen', [CONTRACTOR]],
  ['CityStatisticsScreen', []],
])('opens %s for the roles %j', (route, roles) => {
  expect(selectStatisticsLandingRoute({profile: {userProfile: {roles}}} as unknown as RootState)).toBe(route);
});
