import type {ComponentType} from 'react';

import {lazyComponent} from '../../utils/lazyComponent';
import type {DrawerRouteName} from './AppParamList';

interface DrawerRoute {
  name: DrawerRouteName;
  component: ComponentType;
}

/** The features that are built, in the order of `DrawerRouteName`. A route without a line here shows no menu row. */
export const drawerRoutes: DrawerRoute[] = [
  {
    name: 'CollectionStack',
    component: lazyComponent(
      async () => (await import('../../screens/collection/CollectionNavigator')).CollectionNavigator,
    ),
  },
  {
    name: 'CheckInScreen',
    component: lazyComponent(async () => (await import('../../screens/checkIn/CheckInScreen')).CheckInScreen),
  },
  {
    name: 'CheckOutScreen',
    component: lazyComponent(async () => (await import('../../screens/checkOut/CheckOutScreen')).CheckOutScreen),
  },
  {
    name: 'DeployStack',
    component: lazyComponent(async () => (await import('../../screens/deploy/DeployNavigator')).DeployNavigator),
  },
  {
    name: 'RepairStack',
    component: lazyComponent(async () => (await import('../../screens/repair/RepairNavigator')).RepairNavigator),
  },
  {
    name: 'BatteryInventoryStack',
    component: lazyComponent(
      async () => (await import('../../screens/batteryInventory/BatteryReportsNavigator')).BatteryReportsNavigator,
    ),
  },
  {
    name: 'BatteryMaintenanceStack',
    component: lazyComponent(
      async () =>
        (await import('../../screens/batteryMaintenance/BatteryMaintenanceNavigator')).BatteryMaintenanceNavigator,
    ),
  },
  {
    name: 'StatisticsStack',
    component: lazyComponent(
      async () => (await import('../../screens/statistics/StatisticsNavigator')).StatisticsNavigator,
    ),
  },
  {
    name: 'NewsStack',
    component: lazyComponent(async () => (await import('../../screens/news/NewsStackNavigator')).NewsStackNavigator),
  },
  {
    name: 'AreasStatisticsStack',
    component: lazyComponent(
      async () => (await import('../../screens/areasStatistics/AreasStatisticNavigator')).AreasStatisticNavigator,
    ),
  },
  {
    name: 'ResponsibilityAreasStack',
    component: lazyComponent(
      async () =>
        (await import('../../screens/responsibilityAreas/ResponsibilityAreasNavigator')).ResponsibilityAreasNavigator,
    ),
  },
  {
    name: 'OfficialsInspectionStack',
    component: lazyComponent(
      async () =>
        (await import('../../screens/officialsInspection/OfficialsInspectionNavigator')).OfficialsInspectionNavigator,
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
