import type {ComponentType} from 'react';

import {createLazyScreen} from '../../components/screen/createLazyScreen';
import type {DrawerRouteName} from './AppParamList';

const screens: Record<DrawerRouteName, ComponentType> = {
  CollectionStack: createLazyScreen(
    async () => (await import('../../screens/collection/CollectionNavigator')).CollectionNavigator,
  ),
  CheckInScreen: createLazyScreen(async () => (await import('../../screens/checkIn/CheckInScreen')).CheckInScreen),
  CheckOutScreen: createLazyScreen(async () => (await import('../../screens/checkOut/CheckOutScreen')).CheckOutScreen),
  DeployStack: createLazyScreen(async () => (await import('../../screens/deploy/DeployNavigator')).DeployNavigator),
  RepairStack: createLazyScreen(async () => (await import('../../screens/repair/RepairNavigator')).RepairNavigator),
  BatteryInventoryStack: createLazyScreen(
    async () => (await import('../../screens/batteryInventory/BatteryReportsNavigator')).BatteryReportsNavigator,
  ),
  BatteryMaintenanceStack: createLazyScreen(
    async () =>
      (await import('../../screens/batteryMaintenance/BatteryMaintenanceNavigator')).BatteryMaintenanceNavigator,
  ),
  StatisticsStack: createLazyScreen(
    async () => (await import('../../screens/statistics/StatisticsNavigator')).StatisticsNavigator,
  ),
  NewsStack: createLazyScreen(async () => (await import('../../screens/news/NewsStackNavigator')).NewsStackNavigator),
  AreasStatisticsStack: createLazyScreen(
    async () => (await import('../../screens/areasStatistics/AreasStatisticNavigator')).AreasStatisticNavigator,
  ),
  ResponsibilityAreasStack: createLazyScreen(
    async () =>
      (await import('../../screens/responsibilityAreas/ResponsibilityAreasNavigator')).ResponsibilityAreasNavigator,
  ),
  OfficialsInspectionStack: createLazyScreen(
    async () =>
      (await import('../../screens/officialsInspection/OfficialsInspectionNavigator')).OfficialsInspectionNavigator,
  ),
  SettingsStack: createLazyScreen(
    async () => (await import('../../screens/settings/SettingsNavigator')).SettingsNavigator,
  ),
  VehicleSearchDebugScreen: createLazyScreen(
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
