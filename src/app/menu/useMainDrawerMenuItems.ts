import {useMemo} from 'react';

import type {IconName} from '../../uikit';
import type {DrawerRouteName} from '../navigation/AppParamList';
import {useMainDrawerScreenNames} from '../navigation/useMainDrawerScreenNames';

export interface MenuRow {
  id: DrawerRouteName;
  iconName: IconName;
  intlId: string;
  testID: string;
}

const ids = $tid.components.MenuView.items;
const texts = $tk.menu.action;

const menuRows: MenuRow[] = [
  {id: 'CollectionStack', iconName: 'scooter-collect', intlId: texts.collection, testID: ids.collection},
  {id: 'CheckInScreen', iconName: 'arrow-right-filled', intlId: texts.checkIn, testID: ids.checkIn},
  {id: 'CheckOutScreen', iconName: 'arrow-left-filled', intlId: texts.checkOut, testID: ids.checkOut},
  {id: 'RepairStack', iconName: 'repair', intlId: texts.maintenance, testID: ids.repair},
  {id: 'DeployStack', iconName: 'scooter-deploy', intlId: texts.deployment, testID: ids.deployment},
  {id: 'BatteryInventoryStack', iconName: 'battery', intlId: texts.batteryInventory, testID: ids.batteryInventory},
  {
    id: 'BatteryMaintenanceStack',
    iconName: 'setting',
    intlId: texts.batteryMaintenance,
    testID: ids.batteryMaintenance,
  },
  {id: 'StatisticsStack', iconName: 'chart-up', intlId: texts.statistics, testID: ids.statistics},
  {id: 'AreasStatisticsStack', iconName: 'list', intlId: texts.areasStatistics, testID: ids.areasStatistics},
  {
    id: 'ResponsibilityAreasStack',
    iconName: 'scheduling',
    intlId: texts.responsibilityAreas,
    testID: ids.responsibilityAreas,
  },
  {
    id: 'OfficialsInspectionStack',
    iconName: 'search',
    intlId: texts.officialsInspection,
    testID: ids.officialsInspection,
  },
];

/** The rows of the features that the worker may use. */
export function useMainDrawerMenuItems(): MenuRow[] {
  const allowed = useMainDrawerScreenNames();
  return useMemo(() => menuRows.filter(({id}) => allowed.includes(id)), [allowed]);
}
