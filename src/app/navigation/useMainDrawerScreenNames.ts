import {shallowEqual, useSelector} from 'react-redux';

import {selectIsAreasStatisticsEnabled} from '../../rdx/charger/selectors';
import {
  isUserCityOfficial,
  isUserContractor,
  isUserElectronicTechnician,
  isUserManager,
  isUserManagerOrMechanic,
} from '../../rdx/profile/selectors';
import type {RootState} from '../../rdx/rootState';
import type {DrawerRouteName} from './AppParamList';

const contractorRoutes: DrawerRouteName[] = [
  'CollectionStack',
  'CheckInScreen',
  'CheckOutScreen',
  'DeployStack',
  'BatteryInventoryStack',
  'BatteryMaintenanceStack',
  'StatisticsStack',
  'NewsStack',
];

function selectMainDrawerScreenNames(state: RootState): DrawerRouteName[] {
  const areasStatisticsRoutes: DrawerRouteName[] = selectIsAreasStatisticsEnabled(state)
    ? ['AreasStatisticsStack']
    : [];
  const names: DrawerRouteName[] = [];
  if (isUserElectronicTechnician(state)) names.push('BatteryMaintenanceStack', 'NewsStack');
  if (isUserCityOfficial(state)) names.push('OfficialsInspectionStack');
  if (isUserContractor(state)) names.push(...contractorRoutes, ...areasStatisticsRoutes);
  if (isUserManagerOrMechanic(state)) names.push(...contractorRoutes, 'RepairStack', ...areasStatisticsRoutes);
  if (isUserManager(state)) names.push('ResponsibilityAreasStack');
  // Workers can have several roles that allow the same routes.
  return [...new Set(names)];
}

/** Returns the routes of the features that the worker's roles allow. The app opens the first one at startup. */
export const useMainDrawerScreenNames = (): DrawerRouteName[] => useSelector(selectMainDrawerScreenNames, shallowEqual);
