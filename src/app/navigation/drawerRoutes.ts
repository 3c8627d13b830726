import type {ComponentType} from 'react';

import {lazyScreen} from '../../components/screen/lazyScreen';
import type {DrawerRouteName} from './AppParamList';

interface DrawerRoute {
  name: DrawerRouteName;
  component: ComponentType;
}

/** The features that are built, in the order of `DrawerRouteName`. A route without a line here shows no menu row. */
export const drawerRoutes: DrawerRoute[] = [
  {
    name: 'CollectionStack',
    component: lazyScreen(
      async () => (await import('../../screens/collection/CollectionNavigator')).CollectionNavigator,
    ),
  },
  {
    name: 'CheckInScreen',
    component: lazyScreen(async () => (await import('../../screens/checkIn/CheckInScreen')).CheckInScreen),
  },
  {
    name: 'CheckOutScreen',
    component: lazyScreen(async () => (await import('../../screens/checkOut/CheckOutScreen')).CheckOutScreen),
  },
  {
    name: 'DeployStack',
    component: lazyScreen(async () => (await import('../../screens/deploy/DeployNavigator')).DeployNavigator),
  },
  {
    name: 'RepairStack',
    component: lazyScreen(async () => (await import('../../screens/repair/RepairNavigator')).RepairNavigator),
  },
  {
    name: 'BatteryInventoryStack',
    component: lazyScreen(
      async () => (await import('../../screens/batteryInventory/BatteryReportsNavigator')).BatteryReportsNavigator,
    ),
  },
  {
    name: 'BatteryMaintenanceStack',
    component: lazyScreen(
      async () =>
        (await import('../../screens/batteryMaintenance/BatteryMaintenanceNavigator')).BatteryMaintenanceNavigator,
    ),
  },
  {
    name: 'StatisticsStack',
    component: lazyScreen(
      async () => (await import('../../screens/statistics/StatisticsNavigator')).StatisticsNavigator,
    ),
  },
  {
    name: 'NewsStack',
    component: lazyScreen(async () => (await import('../../screens/news/NewsStackNavigator')).NewsStackNavigator),
  },
  {
    name: 'AreasStatisticsStack',
    component: lazyScreen(
      async () => (await import('../../screens/areasStatistics/AreasStatisticNavigator')).AreasStatisticNavigator,
    ),
  },
  {
    name: 'ResponsibilityAreasStack',
    component: lazyScreen(
      async () =>
        (await import('../../screens/responsibilityAreas/ResponsibilityAreasNavigator')).ResponsibilityAreasNavigator,
    ),
  },
  {
    name: 'OfficialsInspectionStack',
    component: lazyScreen(
      async () =>
        (await import('../../screens/officialsInspection/OfficialsInspectionNavigator')).OfficialsInspectionNavigator,
    ),
  },
  {
    name: 'SettingsStack',
    component: lazyScreen(async () => (await import('../../screens/settings/SettingsNavigator')).SettingsNavigator),
  },
  {
    name: 'VehicleSearchDebugScreen',
    component: lazyScreen(
      async () => (await import('../../screens/vehicleSearchDebug/VehicleSearchDebugScreen')).VehicleSearchDebugScreen,
    ),
  },
];
