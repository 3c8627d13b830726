import {useMemo} from 'react';
import {useSelector} from 'react-redux';

import {selectIsAreasStatisticsEnabled} from '../../rdx/charger/selectors';
import {
  isUserCityOfficial,
  isUserContractor,
  isUserElectronicTechnician,
  isUserManager,
  isUserManagerOrMechanic,
} from '../../rdx/profile/selectors';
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

/** Returns the routes of the features that the worker's roles allow. The app opens the first one at startup. */
export function useMainDrawerScreenNames(): DrawerRouteName[] {
  const isElectronicTechnician = useSelector(isUserElectronicTechnician);
  const isCityOfficial = useSelector(isUserCityOfficial);
  const isContractor = useSelector(isUserContractor);
  const isManagerOrMechanic = useSelector(isUserManagerOrMechanic);
  const isManager = useSelector(isUserManager);
  const hasAreasStatistics = useSelector(selectIsAreasStatisticsEnabled);
  return useMemo(() => {
    const areasStatistics: DrawerRouteName[] = hasAreasStatistics ? ['AreasStatisticsStack'] : [];
    const names = new Set<DrawerRouteName>();
    const add = (isAllowed: boolean, ...routes: DrawerRouteName[]) =>
      isAllowed && routes.forEach(name => names.add(name));
    add(isElectronicTechnician, 'BatteryMaintenanceStack', 'NewsStack');
    add(isCityOfficial, 'OfficialsInspectionStack');
    add(isContractor, ...contractorRoutes, ...areasStatistics);
    add(isManagerOrMechanic, ...contractorRoutes, 'RepairStack', ...areasStatistics);
    add(isManager, 'ResponsibilityAreasStack');
    return [...names];
  }, [isElectronicTechnician, isCityOfficial, isContractor, isManagerOrMechanic, isManager, hasAreasStatistics]);
}
