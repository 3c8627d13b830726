import type {ComponentType} from 'react';

import {lazyScreen} from '../../components/screen/lazyScreen';
import type {DrawerRouteName} from './AppParamList';

const screens: Record<DrawerRouteName, ComponentType> = {
  CollectionStack: lazyScreen(
    async () => (await import('../../screens/collection/CollectionNavigator')).CollectionNavigator,
  ),
  CheckInScreen: lazyScreen(async () => (await import('../../screens/checkIn/CheckInScreen')).CheckInScreen),
  CheckOutScreen: lazyScreen(async () => (await import('../../screens/checkOut/CheckOutScreen')).CheckOutScreen),
  DeployStack: lazyScreen(async () => (await import('../../screens/deploy/DeployNavigator')).DeployNavigator),
  RepairStack: lazyScreen(async () => (await import('../../screens/repair/RepairNavigator')).RepairNavigator),
  BatteryInventoryStack: lazyScreen(
    async () => (await import('../../screens/batteryInventory/BatteryReportsNavigator')).BatteryReportsNavigator,
  ),
  BatteryMaintenanceStack: lazyScreen(
    async () =>
      (await import('../../screens/batteryMaintenance/BatteryMaintenanceNavigator')).BatteryMaintenanceNavigator,
  ),
  StatisticsStack: lazyScreen(
    async () => (await import('../../screens/statistics/StatisticsNavigator')).StatisticsNavigator,
  ),
  NewsStack: lazyScreen(async () => (await import('../../screens/news/NewsStackNavigator')).NewsStackNavigator),
  AreasStatisticsStack: lazyScreen(
    async () => (await import('../../screens/areasStatistics/AreasStatisticNavigator')).AreasStatisticNavigator,
  ),
  ResponsibilityAreasStack: lazyScreen(
    async () =>
      (await import('../../screens/responsibilityAreas/ResponsibilityAreasNavigator')).ResponsibilityAreasNavigator,
  ),
  OfficialsInspectionStack: lazyScreen(
    async () =>
      (await import('../../screens/officialsInspection/OfficialsInspectionNavigator')).OfficialsInspectionNavigator,
  ),
  SettingsStack: lazyScreen(async () => (await import('../../screens/settings/SettingsNavigator')).SettingsNavigator),
  VehicleSearchDebugScreen: lazyScreen(
    async () => (await import('../../screens/vehicleSearchDebug/VehicleSearchDebugScreen')).VehicleSearchDebugScreen,
  ),
};

/**
 * Routes of all features in the menu. The order only matters for workers without a role: the app opens the first route
 * that is available to everybody.
 */
export const drawerRoutes = Object.entries(screens).map(([name, component]) => ({
  name: name as DrawerRouteName,
  component,
}));
