import type {ComponentType} from 'react';

import {lazyComponent} from '../../utils/lazyComponent';

export type DrawerRouteName =
  | 'CollectionStack'
  | 'CheckInScreen'
  | 'CheckOutScreen'
  | 'DeployStack'
  | 'RepairStack'
  | 'BatteryInventoryStack'
  | 'BatteryMaintenanceStack'
  | 'StatisticsStack'
  | 'NewsStack'
  | 'AreasStatisticsStack'
  | 'ResponsibilityAreasStack'
  | 'OfficialsInspectionStack'
  | 'SettingsStack'
  | 'VehicleSearchDebugScreen';

interface DrawerRoute {
  name: DrawerRouteName;
  component: ComponentType;
}

/** The features that are built, in the order of the type above. A route without a line here shows no menu row. */
export const drawerRoutes: DrawerRoute[] = [
  {
    name: 'CollectionStack',
    component: lazyComponent(
      async () => (await import('../../screens/collection/CollectionNavigator')).CollectionNavigator,
    ),
  },
  {
    name: 'SettingsStack',
    component: lazyComponent(async () => (await import('../../screens/settings/SettingsNavigator')).SettingsNavigator),
  },
  {
    name: 'VehicleSearchDebugScreen',
    component: lazyComponent(
      async () => (await import('../../screens/vehicleSearchDebug/VehicleSearchDebugScreen')).VehicleSearchDebugScreen,
    ),
  },
];
