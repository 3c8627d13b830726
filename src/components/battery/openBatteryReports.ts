import {navigationService} from '../../app/navigation/navigationService';
import {ReportType} from '../../rdx/batteryInventory/reports/types';

const openBatteryInventory = (params: object) =>
  navigationService.navigate('MainStack', {screen: 'BatteryInventoryStack', params});

export const openBatteryReportList = () => openBatteryInventory({screen: 'BatteryInventoryReportsListScreen'});

/** Opens the form for picking up batteries. Going back returns to the collection map. */
export const openPickupReportForm = () =>
  openBatteryInventory({screen: 'BatteryInventoryCreateReportScreen', params: {reportType: ReportType.PICKUP}});
