import type {IconName} from '../../uikit';
import type {DrawerRouteName} from '../navigation/AppParamList';
import {useMainDrawerScreenNames} from '../navigation/useMainDrawerScreenNames';

export interface MenuItemData {
  id: DrawerRouteName;
  iconName: IconName;
  intlId: string;
  testID: string;
}

const ids = $tid.components.MenuView.items;
const intlIds = $tk.menu.action;

const allMenuItems: MenuItemData[] = [
  {id: 'CollectionStack', iconName: 'scooter-collect', intlId: intlIds.collection, testID: ids.collection},
  {id: 'CheckInScreen', iconName: 'arrow-right-filled', intlId: intlIds.checkIn, testID: ids.checkIn},
  {id: 'CheckOutScreen', iconName: 'arrow-left-filled', intlId: intlIds.checkOut, testID: ids.checkOut},
  {id: 'RepairStack', iconName: 'repair', intlId: intlIds.maintenance, testID: ids.repair},
  {id: 'DeployStack', iconName: 'scooter-deploy', intlId: intlIds.deployment, testID: ids.deployment},
  {id: 'BatteryInventoryStack', iconName: 'battery', intlId: intlIds.batteryInventory, testID: ids.batteryInventory},
  {
    id: 'BatteryMaintenanceStack',
    iconName: 'setting',
    intlId: intlIds.batteryMaintenance,
    testID: ids.batteryMaintenance,
  },
  {id: 'StatisticsStack', iconName: 'chart-up', intlId: intlIds.statistics, testID: ids.statistics},
  {id: 'AreasStatisticsStack', iconName: 'list', intlId: intlIds.areasStatistics, testID: ids.areasStatistics},
  {
    id: 'ResponsibilityAreasStack',
    iconName: 'scheduling',
    intlId: intlIds.responsibilityAreas,
    testID: ids.responsibilityAreas,
  },
  {
    id: 'OfficialsInspectionStack',
    iconName: 'search',
    intlId: intlIds.officialsInspection,
    testID: ids.officialsInspection,
  },
];

/** Returns the menu items for the features that the worker has access to. */
export function useMainDrawerMenuItems(): MenuItemData[] {
  const allowedRoutes = useMainDrawerScreenNames();
  return allMenuItems.filter(({id}) => allowedRoutes.includes(id));
}
